namespace Merovane.Engine;

/// <summary>Gives one release of Escape to one taker: the topmost one that wants it.</summary>
public sealed class BackKey(World world)
{
    public bool Release() => world.OfferBackKey();
}
