using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>What the info dialog and the code view explain about breadth-first search.</summary>
public static class BreadthFirstPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new("", CheckTheCodeContent.InDialog(CodeTopic.Bfs,
            Title("bfs_info_idea_title"),
            Text("bfs_info_idea"),
            Text("bfs_info_queue"),
            WalkScene.CreateFigure("A! | A", "A* B! C! AB AC | B C", "A! B* C! D! BD | C D"),
            Text("bfs_info_queue_end"),
            Snippet(2),
            Title("bfs_info_cost_title"),
            Text("bfs_info_cost"),
            Text("bfs_info_cost_lists"),
            Title("bfs_info_use_title"),
            Text("bfs_info_use"),
            Note("bfs_info_use_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Bfs,
        Title("game_title_bfs"),
        Text("bfs_code_search"),
        Snippet(1));
}
