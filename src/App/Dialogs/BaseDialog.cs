namespace Merovane.App;

/// <summary>An overlay of which only one is open at a time.</summary>
public abstract class BaseDialog : Overlay
{
    public static bool IsAnyVisible => World.Current.Root.Find<BaseDialog>() is not null;

    /// <summary>Opens the dialog unless any is open, itself included; false when it stayed closed.</summary>
    protected bool TryOpen()
    {
        if (IsAnyVisible)
            return false;
        Open();
        return true;
    }
}
