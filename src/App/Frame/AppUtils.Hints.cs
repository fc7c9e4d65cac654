namespace Merovane.App;

public static partial class AppUtils
{
    public static void ShowCheckTheCodeHint() => GameController.Instance.ShowCheckTheCodeHint();
}
