namespace Merovane.App;

public static partial class AppUtils
{
    private static HintPanel HintPanel => GameController.Instance.HintPanel;

    public static void ShowCheckTheCodeHint() => GameController.Instance.ShowCheckTheCodeHint();

    /// <summary>Shows a hint for so many seconds, unless there is one already.</summary>
    public static void ShowTimedHint(string text, float seconds) => HintPanel.ShowHint(text, seconds);

    public static void HideHintIfVisible() => HintPanel.HideHint();
}
