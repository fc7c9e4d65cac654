namespace Merovane.Engine;

/// <summary>
/// Gives one release of Escape to one taker: the topmost one that wants it.
/// Who hits it twice to close something does not mean to close what lies below, too.
/// </summary>
public sealed class BackKey(World world)
{
    private const float DoublePressTime = 0.5f;

    private Routine? taken;

    public void Release()
    {
        if (taken is not { IsRunning: true } && Offer())
            taken = world.Routines.Start(null, Wait.AndCall(DoublePressTime, static () => { }));
    }

    /// <summary>Offers the release to the canvases from above, then to the scenes, until somebody takes it.</summary>
    private bool Offer() => world.Sight.Canvases.Reverse().Any(static canvas => OfferTo(canvas.Object)) || OfferTo(world.Root);

    private static bool OfferTo(SceneObject at) => at.IsActiveInHierarchy
        && (at.Children.Reverse().Any(static child => !child.IsCanvas && OfferTo(child))
            || at.Components.Any(static component => component is IBackKeyTaker taker && taker.TakeBackKey()));
}
