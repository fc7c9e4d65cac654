using static Merovane.App.Topics.SearchTrees.BstCanvasMode;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>A tree in which one key stands ready to be inserted or deleted, so that a certain case can be played.</summary>
/// <param name="TitleKey">The key of its title.</param>
/// <param name="Keys">The keys that make the tree, in the order of their insertion.</param>
public sealed record TreeExample(string TitleKey, int[] Keys)
{
    private const int RandomCount = 10;

    public int? ToInsert { get; init; }

    public int? ToDelete { get; init; }

    /// <summary>Keys that are deleted again before the example begins, for the colours that this leaves.</summary>
    public int[] Deleted { get; init; } = [];

    public TreeViewState Begin(TreeModel emptyTree) => new(Deleted.Aggregate(emptyTree.InsertAll(Keys), static (tree, key) => tree.Delete(key)))
    {
        Mode = ToInsert is null ? DeleteExample : InsertExample,
        Key = ToInsert ?? ToDelete,
        TitleKey = TitleKey,
        Message = new(ToInsert is null ? "tree_proceed_to_delete_selected_node" : "tree_proceed_to_insert_highlighted_node"),
        Log = [.. Keys.Select(TreeOperation.Inserted), .. Deleted.Select(TreeOperation.Deleted)],
    };

    /// <summary>Ten random keys and no example. A plain tree gets the shape of a balanced one: its keys are inserted level by level.</summary>
    public static TreeViewState BeginRandom(TreeModel emptyTree)
    {
        IReadOnlyList<int> keys = AppUtils.RandomSample(0, TreeModel.MaxKey, RandomCount);
        if (emptyTree is SearchTreeModel { IsSelfBalancing: false })
            keys = [.. new SearchTreeModel(IsSelfBalancing: true).InsertAll(keys).GetNodesBreadthFirst().Select(static node => node.Key)];
        return new(emptyTree.InsertAll(keys)) { Message = new("tree_to_add_node"), Log = [.. keys.Select(TreeOperation.Inserted)] };
    }
}
