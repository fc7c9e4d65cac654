namespace Merovane.App.Topics.ArrayExercises;

/// <summary>The steps of the two searches, written when the value is chosen.</summary>
public static class ArraySearches
{
    public static void WriteLinear(IReadOnlyList<int> values, int value, SearchBoard board, StepTable steps)
    {
        for (var i = 0; i < values.Count; i++)
        {
            if (values[i] == value)
            {
                steps.Add("array_linear_search_compare_found", [TextLookup.IndexText(i), value], board.Find(i, value));
                return;
            }
            steps.Add(i < values.Count - 1 ? "array_linear_search_compare" : "array_linear_search_compare_last",
                [TextLookup.IndexText(i), value, values[i]], board.LookAt(i));
        }
        steps.Add("array_not_found", [value], board.Miss(value));
    }

    public static void WriteBinary(IReadOnlyList<int> values, int value, BinarySearchBoard board, StepTable steps)
    {
        var (left, right) = (0, values.Count - 1);
        steps.Add("array_binary_search_bounds", [value], board.ShowBounds());
        while (left <= right)
        {
            var middle = (left + right) / 2;
            steps.Add("array_binary_search_middle", [values[middle], middle], board.ShowMiddle(middle));
            if (values[middle] == value)
            {
                steps.Add("array_binary_search_found", [value, middle], board.Find(middle, value));
                return;
            }
            var isLeftMoving = values[middle] < value;
            (left, right) = isLeftMoving ? (middle + 1, right) : (left, middle - 1);
            var move = board.MoveBounds(left, right, isLeftMoving);
            if (left <= right)
                steps.Add(isLeftMoving ? "array_binary_search_go_right" : "array_binary_search_go_left", [values[middle], value], move);
            else
                steps.Add(isLeftMoving ? "array_binary_search_left_passed" : "array_binary_search_right_passed", move);
        }
        steps.Add("array_not_found", [value], board.Miss(value));
    }
}
