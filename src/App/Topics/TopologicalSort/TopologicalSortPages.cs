using Merovane.App.Topics.Graphs;
using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.TopologicalSort;

/// <summary>What the info dialog and the code view explain about topological sort.</summary>
public static class TopologicalSortPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("top_sort_bfs_info_dialog_tab_name_1"), CheckTheCodeContent.InDialog(CodeTopic.TopologicalSortBfs,
            Title("top_sort_info_idea_title"),
            Text("top_sort_info_idea"),
            Figure("A B C D | A B C D"),
            Text("top_sort_info_idea_many"),
            Title("top_sort_info_cycle_title"),
            Text("top_sort_info_cycle"),
            Title("top_sort_info_use_title"),
            Text("top_sort_info_use"))),
        new(TextLookup.Get("top_sort_bfs_info_dialog_tab_name_2"), CheckTheCodeContent.InDialog(CodeTopic.TopologicalSortBfs,
            Title("top_sort_info_count_title"),
            Text("top_sort_info_count"),
            Snippet(2),
            Title("top_sort_info_queue_title"),
            Text("top_sort_info_queue"),
            Snippet(3),
            Title("top_sort_info_order_title"),
            Text("top_sort_info_order"),
            Figure("A:0 B:1 C:1 D:2 | A", "A! B:0 C:0 D:2 | B C", "A! B! C:0 D:1 | C"),
            Snippet(4),
            Title("top_sort_info_cost_title"),
            Text("top_sort_info_cost"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.TopologicalSortBfs,
        Title("game_title_top_sort_bfs"),
        Text("top_sort_code_sort"),
        Snippet(1));

    private static PanelElement Figure(params string[] states) => Rect(new GraphFigure(
        Graph.Parse("ABCD", "AB AC BD CD", isDirected: true), [(0, 50), (95, 0), (95, 100), (190, 50)], states));
}
