using System.Collections.Immutable;

namespace Merovane.App.Topics.Graphs;

/// <summary>
/// How a forest of sets is drawn: what hangs under what, in which order siblings stand, and where that puts each element.
/// Its places are in world units, from the middle of the row of roots on.
/// </summary>
public sealed class ForestShape
{
    public const float NodeSize = 0.8f;

    /// <summary>The room between two nodes below the same one.</summary>
    public const float SiblingGap = 0.25f;

    private const float TreeGap = 0.7f;
    private const float SameX = 0.001f;

    private readonly ImmutableArray<int> parents;
    private readonly ImmutableArray<ImmutableArray<int>> children;
    private readonly Vector2[] places;

    private ForestShape(ImmutableArray<int> parents, ImmutableArray<ImmutableArray<int>> children)
    {
        (this.parents, this.children, places) = (parents, children, new Vector2[parents.Length]);
        var roots = Enumerable.Range(0, parents.Length).Where(IsRoot).ToList();
        var left = -(roots.Sum(WidthOf) + (roots.Count - 1) * TreeGap) / 2;
        foreach (var root in roots)
        {
            Place(root, (left + WidthOf(root) / 2, 0));
            left += WidthOf(root) + TreeGap;
        }
    }

    public IReadOnlyList<Vector2> Places => places;

    public static ForestShape Of(DisjointSets sets)
    {
        var alone = Enumerable.Range(0, sets.Count);
        return alone.Where(element => !sets.IsRoot(element)).Aggregate(
            new ForestShape([.. alone], [.. alone.Select(static _ => ImmutableArray<int>.Empty)]),
            (shape, element) => shape.Hang(element, sets.Parents[element]));
    }

    public bool IsRoot(int element) => parents[element] == element;

    /// <summary>An element and all that hangs below it.</summary>
    public IEnumerable<int> TreeOf(int element) => children[element].SelectMany(TreeOf).Prepend(element);

    /// <summary>Hangs an element with all below it under another one, on the side from which it comes. Straight above, the letters decide.</summary>
    public ForestShape Hang(int element, int parent)
    {
        // Where it comes from is asked when the others have closed up.
        var former = parents[element];
        var left = former == element ? children : children.SetItem(former, children[former].Remove(element));
        var closed = former == element ? this : new ForestShape(parents, left);
        var x = closed.places[former].X + places[element].X - places[former].X - closed.places[parent].X;
        var isLeft = MathF.Abs(x) < SameX ? element < parent : x < 0;
        return new(parents.SetItem(element, parent), left.SetItem(parent, left[parent].Insert(isLeft ? 0 : left[parent].Length, element)));
    }

    /// <summary>Siblings stand in equal slots, as wide as the widest of their trees.</summary>
    private float SlotOf(int parent) => children[parent].Max(WidthOf);

    private float WidthOf(int element) =>
        children[element] is { Length: > 0 } below ? below.Length * (SlotOf(element) + SiblingGap) - SiblingGap : NodeSize;

    private void Place(int element, Vector2 place)
    {
        places[element] = place;
        var below = children[element];
        for (var i = 0; i < below.Length; i++)
            Place(below[i], place + ((i - (below.Length - 1) / 2f) * (SlotOf(element) + SiblingGap), -1));
    }
}
