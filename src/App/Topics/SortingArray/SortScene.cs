using Merovane.App.Topics.Sorting;

namespace Merovane.App.Topics.SortingArray;

/// <summary>The scene of each of the four sorts: a row of boxes above the dock.</summary>
public static class SortScene
{
    // The boxes reach from 250 to 380 on the stage.
    private static readonly Vector3 Above = Stage.ToWorld((667, 250 - PointerPill.Gap));
    private static readonly Vector3 Below = Stage.ToWorld((667, 380 + PointerPill.Gap));
    private static readonly Vector3 Embracing = Stage.ToWorld((667, 380 + Bracket.Gap));

    public static SceneObject Create(SortAlgorithmType type)
    {
        var isQuick = type == SortAlgorithmType.Quick;
        var array = new SortArray
        {
            SortedBrackets = { Position = Embracing, Text = TextLookup.Get("sort_caption_sorted") },
            SortedBrackets2 = { Position = Embracing },
            ItemLabel = { Position = isQuick ? Above : Below, PointsDown = isQuick, Text = TextLookup.Get(isQuick ? "sort_caption_pivot" : "sort_caption_minimum") },
            PartitionPointer = { Position = Below, Text = "i" },
            // They may stand at the same box, so they do side by side.
            GreaterEqualPivotPointer = { Position = Below, Text = "i", Shift = -0.36f },
            LessPivotPointer = { Position = Below, Text = "j", Shift = 0.36f },
        };
        var dock = new Dock();
        var panel = isQuick ? new PartitionSelectPanel() : null;
        var view = new SortView { Array = array, PartitionSelectPanel = panel, InitialMessage = type.InitialMessage, Dock = dock };
        return new SceneObject
        {
            Children =
            [
                array, view,
                new SortActivity { View = view, CreateGenerator = () => type.CreateGenerator(view) },
                new InfoPages(type.CreateInfo),
                new CheckTheCodeCanvasInjector { Content = type.CreateCode() },
                new Canvas { Children = panel is null ? [dock] : [dock, panel] },
                .. panel is null ? [] : new SceneObject[] { panel.Dialog },
            ],
        };
    }
}
