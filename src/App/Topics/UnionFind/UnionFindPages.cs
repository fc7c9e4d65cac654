using Merovane.App.Topics.Graphs;
using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.UnionFind;

/// <summary>What the info dialog and the code view explain about disjoint sets.</summary>
public static class UnionFindPages
{
    private const string Deep = "AB CD AC FG HI FH DF";
    private const float Pitch = 64;
    private const float RowHeight = 76;

    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.GetPlain("uf_info_tab"), CheckTheCodeContent.InDialog(CodeTopic.UnionFind,
            Title("uf_info_idea_title"),
            Text("uf_info_idea"),
            Title("uf_info_root_title"),
            Text("uf_info_root"),
            Forest(6, "AB CD AC EF", "A* E*"),
            Text("uf_info_parents"),
            Snippet(1))),
        new(TextLookup.GetPlain("uf_union_tab"), CheckTheCodeContent.InDialog(CodeTopic.UnionFind,
        [
            Title("uf_info_union_title"),
            Text("uf_info_union"),
            Forest(6, "AB CD AC EF AE", "A* E* EA"),
            Title("uf_info_rank_title"),
            Text("uf_info_rank"),
            Snippet(4),
            Title("uf_info_union_examples_title"),
            Text("uf_info_union_examples"),
            .. UnionFindExample.Unites.Select(Button),
        ])),
        new(TextLookup.GetPlain("uf_find_tab"), CheckTheCodeContent.InDialog(CodeTopic.UnionFind,
        [
            Title("uf_info_find_title"),
            Text("uf_info_find"),
            Forest(9, Deep, "A! F* H* I* FA HF IH"),
            Title("uf_info_compression_title"),
            Text("uf_info_compression"),
            Forest(9, Deep + " IA", "A! F* H* I* FA HA IA"),
            Text("uf_info_find_code"),
            Snippet(2),
            Title("uf_info_union_examples_title"),
            Text("uf_info_find_examples"),
            .. UnionFindExample.Finds.Select(Button),
        ])),
        new(TextLookup.GetPlain("uf_performance"), CheckTheCodeContent.InDialog(CodeTopic.UnionFind,
            Title("uf_info_cost_title"),
            Text("uf_info_cost"),
            Text("uf_info_cost_rank"),
            Text("uf_info_cost_both"),
            Title("uf_info_use_title"),
            Text("uf_info_use"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.UnionFind,
        Title("game_title_union_find"),
        Text("uf_code"),
        Snippet(1),
        Text("uf_code_find"),
        Method(2),
        Text("uf_code_union"),
        Method(3));

    /// <summary>The forest that some unions leave. Each line is named from its lower end.</summary>
    private static PanelElement Forest(int count, string unions, string signs)
    {
        var sets = DisjointSets.Parse(count, unions);
        var places = ForestShape.Of(sets).Places;
        var left = places.Min(static place => place.X);
        var edges = Enumerable.Range(0, count).Where(element => !sets.IsRoot(element)).Select(element => new GraphEdge(element, sets.Parents[element]));
        return Rect(new GraphFigure(new("ABCDEFGHI"[..count], [.. edges]), [.. places.Select(place => new Vector2((place.X - left) * Pitch, -place.Y * RowHeight))], signs));
    }

    private static PanelElement Button(UnionFindExample example) => WorkedExample.Button(example.Title, example);
}
