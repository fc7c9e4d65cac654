using Merovane.App.Topics.Sorting;

namespace Merovane.App.Topics.HeapSort;

/// <summary>The scene of heap sort: the array and the tree above the dock.</summary>
public static class HeapSortScene
{
    public static SceneObject Create()
    {
        var board = new HeapSortBoard { Array = { SortedBracket = { Text = TextLookup.Get("sort_caption_sorted") } } };
        return new SceneObject
        {
            Children =
            [
                board,
                new SortActivity
                {
                    InitialMessage = "heap_sort_initial_message",
                    ValuesKey = "HeapSortArrayKey",
                    DefaultValues = [3, 10, 7, 8, 2, 6, 1, 4, 5, 9],
                    Start = (values, steps) =>
                    {
                        board.SetValues(values);
                        HeapSortStepGenerator.Generate(values, board, steps);
                        return board.Array.Show();
                    },
                },
                new TopicPages(HeapSortPages.CreateInfo, HeapSortPages.CreateCode()),
            ],
        };
    }
}
