namespace Merovane.Engine;

public sealed partial class World
{
    /// <summary>The topmost active taker at a stage point: the canvases from above, then the scenes from the front.</summary>
    internal Component? PointerTargetAt(Vector2 point)
    {
        SortCanvases();
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (TargetBelow(canvases[i].Object, point) is { } target)
                return target;
        return SceneTargetAt(point);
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

    private static Component? TargetBelow(SceneObject at, Vector2 point)
    {
        if (!at.IsActiveInHierarchy || at.Group is { Alpha: <= 0 } or { Opacity.IsLeaving: true })
            return null;
        var own = at.FromStage(point);
        if (at.Mask is { } mask && !mask.Box.Contains(own))
            return null;
        for (var i = at.Children.Count - 1; i >= 0; i--)
            if (!at.Children[i].IsCanvas && TargetBelow(at.Children[i], point) is { } target)
                return target;
        return OwnTarget(at, own);
    }

    private Component? SceneTargetAt(Vector2 point)
    {
        CollectLooks();
        for (var i = looks.Count - 1; i >= 0; i--)
            if (looks[i].Alpha > 0 && !IsLeaving(looks[i].Look) && OwnTarget(looks[i].Look.Object, looks[i].Look.Object.FromStage(point)) is { } target)
                return target;
        return null;
    }

    private static bool IsLeaving(Renderer look)
    {
        for (var at = look.Object; at is not null; at = at.Parent)
            if (at.Group is { Opacity.IsLeaving: true })
                return true;
        return look.Opacity.IsLeaving;
    }

    private static Component? OwnTarget(SceneObject at, Vector2 point)
    {
        for (var i = at.Components.Count - 1; i >= 0; i--)
            if (at.Components[i] is IPointerTarget target && target.Contains(point, at.LocalBox))
                return at.Components[i];
        return null;
    }
}
