using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.TreeTraversal;

/// <summary>What the info dialog and the code view explain about one of the walks.</summary>
/// <param name="Texts">How the keys of its texts begin.</param>
/// <param name="Order">A tree whose values tell when each node is visited.</param>
public sealed record TraversalPages(CodeTopic Listing, string TitleKey, string Texts, string Order)
{
    public static readonly TraversalPages PreOrder = new(CodeTopic.PreOrderTraversal, "game_title_pre_order", "tree_preorder_info_", "1 2 5 3 4 6 7");
    public static readonly TraversalPages InOrder = new(CodeTopic.InOrderTraversal, "game_title_in_order", "tree_in_order_info_", "4 2 6 1 3 5 7");
    public static readonly TraversalPages PostOrder = new(CodeTopic.PostOrderTraversal, "game_title_post_order", "tree_post_order_info_", "7 3 6 1 2 4 5");
    public static readonly TraversalPages BreadthFirst =
        new(CodeTopic.BreadthFirstSearchTraversal, "game_title_breadth_first", "tree_breadth_first_info_", "1 2 3 4 5 6 7");

    // A walk in rows has nothing to call itself for.
    private PanelElement[] Code => this == BreadthFirst
        ? [Title("tree_info_queue_title"), Text(Texts + "waiting"), Snippet(1)]
        : [Title("tree_info_recursion_title"), Text("tree_info_recursion"), Snippet(1), Title("tree_info_stack_title"), Text(Texts + "waiting"), Snippet(2)];

    public IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new("", CheckTheCodeContent.InDialog(Listing,
            [
                Title(Texts + "title"), Text(Texts + "idea"), Trees(Order),
                .. Code,
                Title("tree_info_use_title"), Text(Texts + "use"),
                Title("tree_info_cost_title"), Text(Texts + "cost"),
            ])),
    ];

    public CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(Listing, [Title(TitleKey), SharedCode(CodeTopic.TreeNode), .. Code]);
}
