using System.Runtime.InteropServices;

namespace Merovane.Engine;

/// <summary>Decides what is seen, once for all: for whoever draws it, looks for changes in it or points at it.</summary>
internal sealed class Sight(SceneObject root)
{
    public static readonly Box Everywhere = new Box(0, 0, Stage.Width, Stage.Height).Grown(Stage.Surroundings);

    private readonly List<SeenObject> seen = [];
    private readonly List<Canvas> canvases = [];
    private readonly List<Backdrop> backdrops = [];
    private bool hasChanged = true;

    /// <summary>From the back to the front.</summary>
    public IReadOnlyList<Canvas> Canvases => canvases;

    public Color Background => backdrops.Count > 0 ? backdrops[^1].Color : Color.White;

    /// <summary>All that is seen now, from the back to the front: what stands on scenes by its depth, then the canvases by their order.</summary>
    public ReadOnlySpan<SeenObject> LookAround()
    {
        // The pointer and the picture after it mostly ask for the same.
        if (hasChanged)
        {
            hasChanged = false;
            seen.Clear();
            See(root, 1, Everywhere, isLeaving: false);
            CollectionsMarshal.AsSpan(seen).Sort(static (a, b) => a.Depth != b.Depth ? b.Depth.CompareTo(a.Depth) : a.Order.CompareTo(b.Order));
            foreach (var canvas in canvases)
                See(canvas.Object, 1, Everywhere, isLeaving: false);
        }
        return CollectionsMarshal.AsSpan(seen);
    }

    /// <summary>The topmost thing that takes the pointer at a stage point.</summary>
    public Component? PointerTargetAt(Vector2 point)
    {
        var things = LookAround();
        for (var i = things.Length - 1; i >= 0; i--)
            if (!things[i].IsLeaving && things[i].Clip.Contains(point) && TargetOn(things[i].Object, point) is { } target)
                return target;
        return null;
    }

    /// <summary>Says that something else may be seen.</summary>
    public void Touch() => hasChanged = true;

    /// <summary>Knows whatever makes a layer by itself, as long as it is enabled.</summary>
    public void Follow(Component component)
    {
        if (component is Backdrop backdrop)
            backdrops.Add(backdrop);
        // Of those with the same order the newest lies on top.
        if (component is Canvas canvas)
            canvases.Insert(canvases.FindLastIndex(other => other.Order <= canvas.Order) + 1, canvas);
    }

    public void Forget(Component component)
    {
        if (component is Backdrop backdrop)
            backdrops.Remove(backdrop);
        if (component is Canvas canvas)
            canvases.Remove(canvas);
    }

    /// <summary>What is switched off or has faded away is not seen, with all below it.</summary>
    private void See(SceneObject at, float alpha, Box clip, bool isLeaving)
    {
        if (at.Group is { } group)
            (alpha, isLeaving) = (alpha * group.Alpha, isLeaving || group.Opacity.IsLeaving);
        if (!at.IsActiveInHierarchy || alpha <= 0)
            return;
        if (at.Mask is { } mask)
            clip = mask.Box.Transformed(at.StageMatrix).Within(clip);

        var order = seen.Count;
        seen.Add(default);
        foreach (var child in at.Below)
            // A canvas has its own turn.
            if (!child.IsCanvas)
                See(child, alpha, clip, isLeaving);
        seen[order] = new(at, alpha, clip, isLeaving, at.DrawnDepth, order, at.IsInterface ? seen.Count - order - 1 : 0);
    }

    private static Component? TargetOn(SceneObject at, Vector2 point)
    {
        for (var i = at.Components.Count - 1; i >= 0; i--)
            if (at.Components[i] is IPointerTarget target and not Renderer { IsSeen: false } and not Renderer { Opacity.IsLeaving: true }
                && target.Contains(at.FromStage(point), at.LocalBox))
                return at.Components[i];
        return null;
    }
}
