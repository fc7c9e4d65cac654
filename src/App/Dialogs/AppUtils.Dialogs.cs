namespace Merovane.App;

public static partial class AppUtils
{
    /// <summary>Whether anything of this kind is active anywhere.</summary>
    public static bool IsVisible<T>() where T : Component => World.Current.Root.Find<T>() is not null;

    public static bool IsAnyDialogVisible() => IsVisible<BaseDialog>();
}
