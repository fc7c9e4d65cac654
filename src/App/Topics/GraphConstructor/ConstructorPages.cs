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
        Text("constructor_help_move"));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(CodeTopic.None, elements);
}
