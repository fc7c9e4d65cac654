using System.Runtime.InteropServices;

namespace Merovane.Engine;

// Decides what is seen, once for all: for whoever draws it, looks for changes in it or points at it.
public sealed partial class World
{
    private static readonly Box Everywhere = new Box(0, 0, Stage.Width, Stage.Height).Grown(Stage.Surroundings);

    private readonly List<SeenObject> seen = [];
    private readonly List<Canvas> canvases = [];
    private bool hasChanged = true;

    /// <summary>Every look in the order in which it is drawn, with all transparency that is upon it.</summary>
    public List<(Renderer Look, float Alpha)> SeenLooks()
    {
        var looks = new List<(Renderer, float)>();
        foreach (var thing in LookAround())
            foreach (var look in thing.Object.Looks)
                if (look.IsSeen)
                    looks.Add((look, look.Alpha * thing.Alpha));
        return looks;
    }

    /// <summary>All that is seen now, from the back to the front: what stands on scenes by its depth, then the canvases by their order.</summary>
    private ReadOnlySpan<SeenObject> LookAround()
    {
        // The pointer and the picture after it mostly ask for the same.
        if (hasChanged)
        {
            hasChanged = false;
            seen.Clear();
            See(Root, 1, Everywhere, isLeaving: false);
            CollectionsMarshal.AsSpan(seen).Sort(static (a, b) => a.Depth != b.Depth ? b.Depth.CompareTo(a.Depth) : a.Order.CompareTo(b.Order));
            SortCanvases();
            foreach (var canvas in canvases)
                See(canvas.Object, 1, Everywhere, isLeaving: false);
        }
        return CollectionsMarshal.AsSpan(seen);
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

    private void SortCanvases()
    {
        // Few and nearly always in order: an insertion sort keeps equal orders as they came.
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && canvases[j - 1].Order > canvases[j].Order; j--)
                (canvases[j - 1], canvases[j]) = (canvases[j], canvases[j - 1]);
    }
}
