namespace Merovane.Engine;

public sealed partial class World
{
    /// <summary>The topmost thing that takes the pointer at a stage point.</summary>
    internal Component? PointerTargetAt(Vector2 point)
    {
        var things = LookAround();
        for (var i = things.Length - 1; i >= 0; i--)
            if (!things[i].IsLeaving && things[i].Clip.Contains(point) && TargetOn(things[i].Object, point) is { } target)
                return target;
        return null;
    }

    /// <summary>Offers a release of the back key to the canvases from above, then to the scenes, until somebody takes it.</summary>
    internal bool OfferBackKey()
    {
        SortCanvases();
        return Enumerable.Reverse(canvases).Any(static canvas => OfferBackKey(canvas.Object)) || OfferBackKey(Root);
    }

    private static bool OfferBackKey(SceneObject at) => at.IsActiveInHierarchy
        && (at.Children.Reverse().Any(static child => !child.IsCanvas && OfferBackKey(child))
            || at.Components.Any(static component => component is IBackKeyTaker taker && taker.TakeBackKey()));

    private static Component? TargetOn(SceneObject at, Vector2 point)
    {
        for (var i = at.Components.Count - 1; i >= 0; i--)
            if (at.Components[i] is IPointerTarget target and not Renderer { IsSeen: false } and not Renderer { Opacity.IsLeaving: true }
                && target.Contains(at.FromStage(point), at.LocalBox))
                return at.Components[i];
        return null;
    }
}
