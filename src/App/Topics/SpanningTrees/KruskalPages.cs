using Merovane.App.Topics.Graphs;
using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>What the info dialog and the code view explain about Kruskal's algorithm.</summary>
public static class KruskalPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.GetPlain("kruskal_info"), CheckTheCodeContent.InDialog(CodeTopic.Kruskal,
            Title("kr_info_idea_title"),
            Text("kr_info_idea"),
            Text("kr_info_ring"),
            Rect(new GraphFigure(Graph.Parse("ABCD", "AB1 AC2 BC3 BD5 CD6"), [(0, 70), (116, 0), (116, 140), (232, 70)],
                "A! B! C! AB AC", "A! B! C! D! AB AC BD")),
            Title("kr_info_sets_title"),
            Text("kr_info_sets"),
            Snippet(3))),
        new(TextLookup.GetPlain("kruskal_perform"), CheckTheCodeContent.InDialog(CodeTopic.Kruskal,
            Title("kr_info_cost_title"),
            Text("kr_info_cost"),
            Title("kr_info_use_title"),
            Text("kr_info_use"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Kruskal,
        Title("game_title_mst_kruskal"),
        Text("kr_code"),
        Snippet(1),
        Text("kr_code_sets"),
        Snippet(2));
}
