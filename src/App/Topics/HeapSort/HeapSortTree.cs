using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HeapSort;

/// <summary>The same values as a binary tree: the children of node i are the nodes 2i + 1 and 2i + 2.</summary>
public sealed class HeapSortTree : Component
{
    private readonly Node[] nodes;

    // Each leads to its node from the parent; the root has none.
    private readonly Link?[] links;

    public HeapSortTree()
    {
        var indices = Enumerable.Range(0, HeapSortArray.Length).ToArray();
        nodes = [.. indices.Select(static i => new Node { Name = $"Node {i}", Position = PlaceOf(i), MarkText = $"{i}", MarkPlace = (-50, 0), Alpha = 0 })];
        links = [.. indices.Select(i => i == 0 ? null : new Link(nodes[LevelOrder.ParentOf(i)], nodes[i]) { Width = 6, Alpha = 0 })];
        Values = new ValueSet(HeapSortArray.Length, PlaceOf, HeapSortArray.SmallScale, Palette.Paper) { Name = "Values" };
        foreach (var i in indices)
            Values[i].Alpha = 0;
        Object.AddAll([.. links.OfType<Link>(), .. nodes, Values]);
    }

    public ValueSet Values { get; }

    public static Vector3 PlaceOf(int index)
    {
        var (level, share) = LevelOrder.Locate(index);
        return Stage.ToWorld((390 + 880 * share, 150 + 130 * level));
    }

    public Animation Show() => Together(nodes.Select((_, i) => Fade(i, 1, 0.11f)));

    /// <summary>Takes one node away, with its value and the edge to its parent.</summary>
    public Animation Hide(int index) => Fade(index, 0, 0.33f);

    public Animation ChangeLook(int index, NodeLook look) => nodes[index].ChangeLook(look, 0.17f);

    /// <summary>Colours all nodes, about which nothing is known yet.</summary>
    public void SetColors(Func<int, Color> colorOf)
    {
        for (var i = 0; i < nodes.Length; i++)
            nodes[i].ChangeLook(new(colorOf(i))).Play();
    }

    private Animation Fade(int index, float alpha, float seconds) => Together(
        nodes[index].FadeTo(alpha, seconds), links[index]?.FadeTo(alpha, seconds) ?? Nothing, Values.At(index, value => value.FadeTo(alpha, seconds)));
}
