using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>What the info dialog and the code view explain about depth-first search.</summary>
public static class DepthFirstPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("dfs_info_dialog_tab_info"), Page(
            Title("dfs_info_idea_title"),
            Text("dfs_info_idea"),
            Text("dfs_info_stack"),
            WalkScene.CreateFigure("A! B! D* AB BD | A B D", "A* B! D! | A", "A! B! C! D! E* AC CE | A C E"),
            Text("dfs_info_stack_end"),
            Title("dfs_info_recursion_title"),
            Text("dfs_info_recursion"),
            SnippetNoSyntax(1),
            Text("dfs_info_recursion_end"))),
        new(TextLookup.Get("dfs_info_dialog_tab_dfs"), Page(
            Title("dfs_info_cost_title"),
            Text("dfs_info_cost"),
            Text("dfs_info_cost_lists"),
            Title("dfs_info_use_title"),
            Text("dfs_info_use"),
            Note("dfs_info_use_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Dfs,
        Title("game_title_dfs"),
        Text("dfs_code_search"),
        Snippet(1),
        Text("dfs_code_next"),
        Snippet(3),
        Text("dfs_code_recursion"),
        Snippet(4));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(CodeTopic.Dfs, PseudoCodeTopic.Dfs, elements);
}
