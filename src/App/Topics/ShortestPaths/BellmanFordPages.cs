using Merovane.App.Topics.Graphs;
using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>What the info dialog and the code view explain about the Bellman-Ford algorithm.</summary>
public static class BellmanFordPages
{
    private static readonly Vector2[] Places = [(0, 70), (116, 0), (116, 140), (232, 70)];

    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("bellman_ford_tab_info"), CheckTheCodeContent.InDialog(CodeTopic.BellmanFord,
            Title("bellman_info_idea_title"),
            Text("bellman_info_idea"),
            Text("bellman_info_idea_rule"),
            Title("bellman_info_run_title"),
            Text("bellman_info_run"),
            Rect(new GraphFigure(Graph.Parse("ABCD", "BD2 AB4 AC5 CB-3", isDirected: true), Places,
                "A:0 B:2* C:5* D:∞", "A:0 B:2 C:5 D:4*", "A:0! B:2! C:5! D:4!")),
            Text("bellman_info_run_code"),
            Snippet(5),
            Title("bellman_info_cycle_title"),
            Text("bellman_info_cycle"),
            Rect(new GraphFigure(Graph.Parse("ABCD", "AB1 BD2 DC-4 CB1", isDirected: true), Places,
                "A:0 B:1* D:3* C:−1* BD DC CB", "A:0 B:0* D:2* C:−2* BD DC CB", "A:0 B:−1* D:1* C:−3* BD DC CB")),
            Note("bellman_info_cycle_note"),
            Title("bellman_info_cost_title"),
            Text("bellman_info_cost"),
            Title("bellman_info_use_title"),
            Text("bellman_info_use"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.BellmanFord,
        Title("game_title_bellman_ford"),
        Text("bellman_ford_code"),
        Snippet(1),
        Snippet(2),
        Text("bellman_ford_code_pass"),
        Snippet(5));
}
