namespace Merovane.App.Topics.HeapSort;

/// <summary>The same values as a binary tree: the children of node i are the nodes 2i + 1 and 2i + 2.</summary>
public sealed class HeapSortTree : Component
{
    private readonly HeapSortNode[] nodes;

    public HeapSortTree()
    {
        var places = Enumerable.Range(0, HeapSortArray.Length).Select(GetPlace).ToArray();
        nodes = [.. places.Select((place, i) => new HeapSortNode(i, place, i > 0 ? places[LevelOrder.ParentOf(i)] : null))];
        Values = new HeapSortValues(places, HeapSortMovableText.SmallScale);
        Object.AddAll([.. nodes, Values]);
    }

    public HeapSortValues Values { get; }

    public Animation Show() => ForAll(i => Show(i, 3));

    public Animation Hide() => ForAll(i => Hide(i, 3));

    /// <summary>Shows one node again, with its value and the edge to its parent.</summary>
    public Animation Show(int index) => Show(index, 1);

    public Animation Hide(int index) => Hide(index, 1);

    public Animation ChangeState(int index, HeapNodeState state) => nodes[index].ChangeState(state);

    public void SetColors(Func<int, Color> colorOf)
    {
        for (var i = 0; i < nodes.Length; i++)
            nodes[i].Color = colorOf(i);
    }

    private Animation Show(int index, float speed) =>
        Animations.Together(done => nodes[index].Show(Fade.GetDuration(speed), done), Values.At(index, value => value.Fade(1, speed)));

    private Animation Hide(int index, float speed) =>
        Animations.Together(done => nodes[index].Hide(Fade.GetDuration(speed), done), Values.At(index, value => value.Fade(0, speed)));

    private static Animation ForAll(Func<int, Animation> animate) => Animations.Together(Enumerable.Range(0, HeapSortArray.Length).Select(animate));

    private static Vector3 GetPlace(int index)
    {
        var (level, share) = LevelOrder.Locate(index);
        return Stage.ToWorld((390 + 880 * share, 150 + 130 * level));
    }
}
