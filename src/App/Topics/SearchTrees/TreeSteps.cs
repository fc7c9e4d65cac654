using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>The steps of one insertion or deletion, written from the events that the tree reports.</summary>
public sealed class TreeSteps
{
    private static readonly Color LeftArrow = Color.FromHex("#83D1F5");
    private static readonly Color RightArrow = Color.FromHex("#F6A649");

    private readonly BstTree board;
    private readonly StepTable table = new();
    private readonly List<int> fixCases = [];

    private TreeSteps(BstTree board, TreeModel before, Func<TreeModel, TreeReport, TreeModel> operate)
    {
        this.board = board;
        var events = new List<(TreeEvent Happened, TreeModel Tree)>();
        Tree = operate(RedBlackSettings.Apply(before), (happened, tree) => events.Add((happened, tree)));
        // Row heights follow from the finished tree, so nothing is written before that is known. A row that the tree loses keeps its place until it is gone.
        foreach (var (happened, tree) in events)
            Add(happened, new TreeLayout(tree, Math.Max(Tree.Height, Math.Min(before.Height, tree.Height))));
    }

    /// <summary>The tree when the operation is over.</summary>
    public TreeModel Tree { get; }

    public int Count => table.Count;

    public Animation this[int index] => table[index];

    public static TreeSteps Insert(BstTree board, TreeModel tree, int key) => new(board, tree, (start, report) => start.Insert(key, report));

    public static TreeSteps Delete(BstTree board, TreeModel tree, int key) => new(board, tree, (start, report) => start.Delete(key, report));

    public LocalizedMessage? MessageAfter(int count) => table.MessageAfter(count);

    /// <summary>The number of the red-black case that is explained after so many steps; 0 for none.</summary>
    public int FixCaseAfter(int count) => fixCases[count - 1];

    private void Add(TreeEvent happened, TreeLayout layout)
    {
        var pack = happened as RedBlackEventPack;
        var change = pack is null ? happened : pack.Change;
        // The arrow has a step of its own.
        if (change is RotationEvent turn)
            Add(("tree_rotation_arrow_shown", []), board.ShowArrow(turn.Key, turn.IsLeft, GetArrowColor(turn.IsLeft, layout.Tree)));
        Add(
            pack?.Key is { } key ? (key, pack.Arguments) : TreeStepTexts.Of(change!, layout.Tree),
            Together(Animate(change, layout), pack is null ? Nothing : board.Explain(pack.Marks, layout)),
            pack?.Marks.FixCase);
    }

    /// <param name="fixCase">The case that is explained from this step on, if that changes.</param>
    private void Add((string Key, object[] Arguments) text, Animation play, int? fixCase = null)
    {
        table.Add(text.Key, text.Arguments, play);
        fixCases.Add(fixCase ?? fixCases.LastOrDefault());
    }

    private Animation Animate(TreeEvent? change, TreeLayout layout) => change switch
    {
        NodeCreatedEvent created => board.Add(created.Key, layout),
        NodeDeletedEvent deleted => board.TakeAway(layout, deleted.Key, deleted.ChildKey),
        NodeReplacedBySuccessorEvent replaced => board.TakeAway(layout, replaced.Key, replaced.SuccessorKey, replaced.SuccessorChildKey),
        RotationEvent turn => board.Rotate(turn, layout),
        LeftChildSetEvent linked => board.Link(linked.ParentKey, linked.ChildKey),
        RightChildSetEvent linked => board.Link(linked.ParentKey, linked.ChildKey),
        AvlUnbalancedEvent unbalanced => board.ShowUnbalanced(unbalanced.Key, unbalanced.Balance, layout.Tree),
        AvlCompletedEvent => board.ShowBalances(layout.Tree),
        _ => Nothing,
    };

    private static Color GetArrowColor(bool isLeft, TreeModel tree) => tree is RedBlackTreeModel ? Palette.Paper : isLeft ? LeftArrow : RightArrow;
}
