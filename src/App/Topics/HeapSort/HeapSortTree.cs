namespace Merovane.App.Topics.HeapSort;

/// <summary>The same values as a binary tree: the children of node i are the nodes 2i + 1 and 2i + 2.</summary>
public sealed class HeapSortTree : Component
{
    private readonly HeapSortNode[] nodes;

    public HeapSortTree()
    {
        var places = Enumerable.Range(0, HeapSortArray.Length).Select(PlaceOf).ToArray();
        nodes = [.. places.Select((place, i) => new HeapSortNode(i, place, i > 0 ? places[LevelOrder.ParentOf(i)] : null))];
        Values = new ValueSet(places.Length, PlaceOf, HeapSortArray.SmallScale, Palette.Paper) { Name = "Values" };
        for (var i = 0; i < places.Length; i++)
            Values[i].Alpha = 0;
        Object.AddAll([.. nodes, Values]);
    }

    public ValueSet Values { get; }

    public Animation Show() => ForAll(i => Fade(i, 1, 0.11f));

    public Animation Hide() => ForAll(i => Fade(i, 0, 0.11f));

    /// <summary>Takes one node away, with its value and the edge to its parent.</summary>
    public Animation Hide(int index) => Fade(index, 0, 0.33f);

    public Animation ChangeState(int index, HeapNodeState state) => nodes[index].ChangeState(state);

    public void SetColors(Func<int, Color> colorOf)
    {
        for (var i = 0; i < nodes.Length; i++)
            nodes[i].Color = colorOf(i);
    }

    private Animation Fade(int index, float alpha, float seconds) =>
        Animations.Together(nodes[index].FadeTo(alpha, seconds), Values.At(index, value => value.FadeTo(alpha, seconds)));

    private static Animation ForAll(Func<int, Animation> animate) => Animations.Together(Enumerable.Range(0, HeapSortArray.Length).Select(animate));

    public Vector3 PlaceOf(int index)
    {
        var (level, share) = LevelOrder.Locate(index);
        return Stage.ToWorld((390 + 880 * share, 150 + 130 * level));
    }
}
