using Merovane.App.Topics.Graphs;
using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>What the info dialog and the code view explain about Prim's algorithm.</summary>
public static class PrimPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.GetPlain("mst_info_tab"), CheckTheCodeContent.InDialog(CodeTopic.MstPrims,
            Title("mst_info_idea_title"),
            Text("mst_info_idea"),
            Text("mst_info_tree"),
            Title("mst_info_grow_title"),
            Text("mst_info_grow"),
            Rect(new GraphFigure(Graph.Parse("ABCD", "AB4 AC1 BC3 BD2 CD6"), [(0, 70), (116, 0), (116, 140), (232, 70)],
                "A! C! AC", "A! B! C! AC BC", "A! B! C! D! AC BC BD")),
            Note("mst_info_grow_note"))),
        new(TextLookup.GetPlain("mst_algo_tab"), CheckTheCodeContent.InDialog(CodeTopic.MstPrims,
            Title("mst_info_queue_title"),
            Text("mst_info_queue"),
            Snippet(3),
            Title("mst_info_cost_title"),
            Text("mst_info_cost"),
            Title("mst_info_use_title"),
            Text("mst_info_use"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.MstPrims,
        Title("game_title_mst"),
        Text("mst_code"),
        Snippet(1),
        Snippet(2),
        Text("mst_code_next"),
        Snippet(4));
}
