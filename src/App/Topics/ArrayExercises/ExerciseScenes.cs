namespace Merovane.App.Topics.ArrayExercises;

/// <summary>The scenes of the three exercises, which lie on the array lesson.</summary>
public static class ExerciseScenes
{
    public static SceneObject CreateInsertDelete() => new() { Children = [new InsertDelete()] };

    public static SceneObject CreateLinearSearch()
    {
        var board = new SearchBoard();
        return new()
        {
            Children =
            [
                new ArraySearch("array_exercise_linear_search", board, [14, 3, 27, 8, 41, 5, 19, 62, 33, 7], isSorted: false,
                    (values, value, steps) => ArraySearches.WriteLinear(values, value, board, steps), ExercisePages.CreateLinearSearch()),
            ],
        };
    }

    public static SceneObject CreateBinarySearch()
    {
        var board = new BinarySearchBoard();
        return new()
        {
            Children =
            [
                new ArraySearch("array_exercise_binary_search", board, [2, 5, 8, 12, 16, 23, 38, 56, 72, 91], isSorted: true,
                    (values, value, steps) => ArraySearches.WriteBinary(values, value, board, steps), ExercisePages.CreateBinarySearch()),
            ],
        };
    }
}
