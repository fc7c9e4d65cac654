namespace Merovane.Engine;

/// <summary>
/// Gives one release of Escape to one taker: the topmost one that wants it.
/// Who hits it twice to close something does not mean to close what lies below, too.
/// </summary>
public sealed class BackKey(World world)
{
    private const float DoublePressTime = 0.5f;

    private Routine? taken;

    public bool Release()
    {
        if (taken is { IsRunning: true })
            return true;
        if (!world.OfferBackKey())
            return false;
        taken = world.Routines.Start(null, Wait.AndCall(DoublePressTime, static () => { }));
        return true;
    }
}
