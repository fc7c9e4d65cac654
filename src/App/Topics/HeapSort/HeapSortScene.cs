using Merovane.App.Topics.Sorting;

namespace Merovane.App.Topics.HeapSort;

/// <summary>The scene of heap sort: the array and the tree above the dock.</summary>
public static class HeapSortScene
{
    public static SceneObject Create()
    {
        var board = new HeapSortBoard { Array = { SortedBrackets = { Text = TextLookup.Get("sort_caption_sorted") } } };
        var dock = new Dock();
        var view = new HeapSortView { Board = board, Dock = dock };
        return new SceneObject
        {
            Children =
            [
                board, view,
                new SortActivity
                {
                    View = view,
                    ValuesKey = "HeapSortArrayKey",
                    DefaultValues = [3, 10, 7, 8, 2, 6, 1, 4, 5, 9],
                    CreateGenerator = () => new HeapSortStepGenerator(view),
                },
                new InfoPages(HeapSortPages.CreateInfo),
                new CheckTheCodeCanvasInjector { Content = HeapSortPages.CreateCode() },
                new Canvas { Children = [dock] },
            ],
        };
    }
}
