using Merovane.App.Topics.Sorting;

namespace Merovane.App.Topics.MergeSort;

/// <summary>The scene of merge sort: the array and the auxiliary array above the dock.</summary>
public static class MergeSortScene
{
    public static SceneObject Create()
    {
        var board = new MergeSortBoard { Position = Stage.ToWorld((667, 270)) };
        return new SceneObject
        {
            Children =
            [
                board,
                new SortActivity
                {
                    InitialMessage = "merge_sort_initial_message",
                    DefaultValues = [8, 0, 5, 2, 3, 10, 1],
                    Start = (values, steps) =>
                    {
                        board.Row.Values.Set(values);
                        MergeSortStepGenerator.Generate(values, board, steps);
                        return board.Row.Show();
                    },
                },
                new TopicPages(MergeSortPages.CreateInfo, MergeSortPages.CreateCode()),
            ],
        };
    }
}
