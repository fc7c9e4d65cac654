using static Merovane.App.Topics.SearchTrees.BstCanvasMode;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>All that the scene knows beside its board.</summary>
/// <param name="Tree">The tree; it has its new shape as soon as an operation begins.</param>
public sealed record TreeViewState(TreeModel Tree)
{
    public BstCanvasMode Mode { get; init; } = Observe;

    /// <summary>The key that shall be inserted or deleted, if one is chosen.</summary>
    public int? Key { get; init; }

    /// <summary>What is said while no operation runs.</summary>
    public LocalizedMessage Message { get; init; } = new("tree_to_add_first_node");

    /// <summary>The key of what the board says when it is empty.</summary>
    public string EmptyKey { get; init; } = "tree_is_empty";

    /// <summary>The key of the title of an example.</summary>
    public string? TitleKey { get; init; }

    /// <summary>The steps of the operation that runs.</summary>
    public TreeSteps? Steps { get; init; }

    /// <summary>How many of the steps have been played; one that plays counts already.</summary>
    public int Played { get; init; }

    public IReadOnlyList<Operation> Log { get; init; } = [];

    public bool IsInsertion => Mode is Insert or InsertExample;

    public bool IsChoosingKey => Mode == Insert && Steps is null;

    public bool CanInsert => Key is { } key && Tree.Find(key) is null && Tree.CanTake(key);

    public int StepsLeft => (Steps?.Count ?? 0) - Played;

    /// <summary>The number of the red-black case that is explained; 0 for none.</summary>
    public int FixCase => Steps?.FixCaseAfter(Played) ?? 0;

    /// <summary>There is nothing that could be lost.</summary>
    public bool IsEmptyAtRest => Mode == Observe && Tree.Root is null;

    /// <summary>Why a new key would hang where it is shown, or what is wrong with it; that waits until the learner has let go of the slider.</summary>
    public LocalizedMessage ExplainKey(int key, bool isFinal)
    {
        if (Tree.Find(key) is not null)
            return new(isFinal ? "tree_key_is_there" : "", key);
        if (!Tree.CanTake(key))
            return new(isFinal ? "tree_key_is_too_deep" : "", key);
        return Tree.FindParent(key) is not { } parent ? new("tree_key_becomes_root", key)
            : new(key < parent.Key ? "tree_key_hangs_left" : "tree_key_hangs_right", key, parent.Key);
    }

    /// <summary>Why a node cannot be chosen now.</summary>
    public string ExplainClick(int key)
    {
        if (Mode is DeleteExample or InsertExample && Steps is null)
            return TextLookup.GetPlain("tree_popup_select_node_use_next_button");
        if (IsChoosingKey)
            return TextLookup.GetPlain("tree_popup_select_node_to_delete_not_allowed_while_define_node_to_insert");
        if (StepsLeft == 0)
            return TextLookup.GetPlain(IsInsertion ? "tree_popup_complete_insertion" : "tree_popup_complete_deletion");
        return TextLookup.FormatPlain((IsInsertion, StepsLeft) switch
        {
            (true, 1) => "tree_popup_forbid_select_node_while_inserting",
            (true, _) => "tree_popup_forbid_select_node_while_inserting_plural",
            (false, 1) => "tree_popup_forbid_select_node_while_deleting",
            (false, _) => "tree_popup_forbid_select_node_while_deleting_plural",
        }, key, StepsLeft);
    }
}
