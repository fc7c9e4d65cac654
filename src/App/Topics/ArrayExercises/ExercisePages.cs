using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>What the exercises explain about themselves.</summary>
internal static class ExercisePages
{
    public static SceneObject CreateInsertDelete() => Page(
        Title("array_exercise_insert_delete"),
        Text("array_help_insert"),
        Text("array_help_delete"),
        Note("array_help_gap"));

    public static SceneObject CreateLinearSearch() => Page(
        Title("array_exercise_linear_search"),
        Text("array_help_linear"),
        Values("14 3 27 8* 41 5 19 62 33 7"),
        Text("array_help_linear_cost"));

    public static SceneObject CreateBinarySearch() => Page(
        Title("array_exercise_binary_search"),
        Text("array_help_binary"),
        Values("2 5 8 12 16* 23 38 56 72 91", "23 38 56* 72 91", "23* 38"),
        Text("array_help_binary_cost"));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(null, elements);
}
