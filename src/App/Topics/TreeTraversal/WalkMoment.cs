namespace Merovane.App.Topics.TreeTraversal;

/// <summary>One event of a walk, with all that its message may depend on.</summary>
public sealed record WalkMoment(BinaryTree Tree, IReadOnlyList<WalkEvent> Events, int Index)
{
    public WalkEventKind Kind => Events[Index].Kind;

    public int Value => Tree[Place];

    public int Parent => Tree[ParentPlace];

    /// <summary>The value of the next node that anything happens to.</summary>
    public int Next => Tree[Events[Index + 1].Place];

    public int RightChild => Tree[Tree.RightOf(Place)!.Value];

    public bool IsRoot => Place == BinaryTree.Root;

    public bool IsLeaf => !Tree.ChildrenOf(Place).Any();

    public bool IsLeft => BinaryTree.IsLeft(Place);

    public bool IsOnlyChild => Tree.ChildrenOf(ParentPlace).Count() == 1;

    public bool HasLeft => Tree.LeftOf(Place) is not null;

    public bool HasRight => Tree.RightOf(Place) is not null;

    /// <summary>Nothing waits any more, and nothing will.</summary>
    public bool IsLast => Events.Skip(Index + 1).All(other => other.Kind != Kind && other.Kind != WalkEventKind.Put);

    private int Place => Events[Index].Place;

    private int ParentPlace => LevelOrder.ParentOf(Place);

    /// <summary>Whether nothing like this has happened before.</summary>
    public bool IsFirst(Func<WalkMoment, bool> isAlike) => !Enumerable.Range(0, Index).Any(index => isAlike(this with { Index = index }));
}
