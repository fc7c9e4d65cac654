using Merovane.App.Topics.Graphs;
using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>What the info dialog and the code view explain about Dijkstra's algorithm.</summary>
public static class DijkstraPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("dijkstra_tab_info"), CheckTheCodeContent.InDialog(CodeTopic.Dijkstra,
            Title("dijkstra_info_idea_title"),
            Text("dijkstra_info_idea"),
            Text("dijkstra_info_idea_rule"),
            Note("dijkstra_info_idea_note"),
            Title("dijkstra_info_run_title"),
            Text("dijkstra_info_run"),
            Rect(new GraphFigure(
                Graph.Parse("ABCD", "AB4 AC1 CB2 CD5 BD1", isDirected: true), [(0, 70), (116, 0), (116, 140), (232, 70)],
                "A:0! B:4* C:1* D:∞ AB AC", "A:0! C:1! B:3* D:6* CB CD", "A:0! C:1! B:3! D:4* BD")),
            Text("dijkstra_info_run_code"),
            Snippet(3),
            Text("dijkstra_info_run_path"),
            Title("dijkstra_info_cost_title"),
            Text("dijkstra_info_cost"),
            Text("dijkstra_info_cost_queue"),
            Title("dijkstra_info_use_title"),
            Text("dijkstra_info_use"),
            Note("dijkstra_info_use_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Dijkstra,
        Title("game_title_dijkstra"),
        Text("dijkstra_code"),
        Snippet(1),
        Snippet(2),
        Text("dijkstra_code_next"),
        Snippet(4),
        Text("dijkstra_code_path"),
        Snippet(5));
}
