using Merovane.App.Topics.Graphs;
using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>What the graph constructor explains about itself.</summary>
internal static class ConstructorPages
{
    public static SceneObject CreateDrawing() => Page(
        Title("constructor_help_draw_title"),
        Text("constructor_help_draw"),
        Rect(new GraphFigure(Graph.Parse("ABCD", "AB AC BC BD"), [(0, 0), (200, 30), (60, 110), (360, 90)], "")),
        Text("constructor_help_move"),
        Text("constructor_help_delete"));

    public static SceneObject CreateKinds() => Page(
        Title("constructor_help_kinds_title"),
        Text("constructor_help_kinds"),
        Text("constructor_help_kind_traversal"),
        Text("constructor_help_kind_spanning_tree"),
        Text("constructor_help_kind_dijkstra"),
        Text("constructor_help_kind_bellman_ford"));

    public static SceneObject CreateRuns() => Page(
        Title("constructor_help_run_title"),
        Text("constructor_help_run"),
        Text("constructor_help_change"));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(null, elements);
}
