namespace Merovane.App.Topics.Sorting;

/// <summary>One of the four sorts on bars, and all in which its scene differs from the others.</summary>
/// <param name="InitialMessage">The key of what is said before the first step.</param>
/// <param name="Info">The key of the text that explains it.</param>
/// <param name="Values">The row it begins with.</param>
public sealed record BarSort(string InitialMessage, string Info, IReadOnlyList<int> Values)
{
    public static readonly BarSort Bubble = new("bubble_sort_introduction", "bubble_sort_info", [8, 4, 5, 6, 0, 2, 1])
    {
        WriteSteps = BubbleBarSteps.Write,
        CreateCode = BubbleSortPages.CreateCode,
        PlacePointers = static board => Animations.Together(board.PointerI.ShowAt(SortBoard.Length - 1), board.PointerJ.ShowAt(0)),
    };

    public static readonly BarSort Selection = new("selection_sort_introduction", "selection_sort_info", [2, 9, 4, 8, 7, 1, 5])
    {
        WriteSteps = SelectionBarSteps.Write,
        CreateCode = SelectionSortPages.CreateCode,
    };

    public static readonly BarSort Insertion = new("insertion_sort_introduction", "insertion_sort_info", [4, 8, 2, 6, 0, 1, 5])
    {
        WriteSteps = InsertionBarSteps.Write,
        CreateCode = InsertionSortPages.CreateCode,
        PointerShift = 0.36f,
        PlacePointers = static board => Animations.Together(board.PointerI.ShowAt(1), board.PointerJ.ShowAt(1)),
    };

    public static readonly BarSort Quick = new("quick_sort_divide_whole_array", "quick_sort_info", [4, 9, 8, 3, 6, 1, 0])
    {
        WriteSteps = QuickBarSteps.Write,
        CreateCode = QuickSortPages.CreateCode,
        PointerShift = -0.36f,
        MarkCaption = "sort_caption_pivot",
    };

    public required Action<List<int>, BarBoard, StepTable> WriteSteps { get; init; }

    public required Func<CheckTheCodeContent> CreateCode { get; init; }

    /// <summary>Where the pointers stand before the first step, if they do.</summary>
    public Func<BarBoard, Animation> PlacePointers { get; init; } = static _ => Animations.Nothing;

    /// <summary>How far pointer i stands beside the middle of a box, where both can meet at the same one.</summary>
    public float PointerShift { get; init; }

    /// <summary>The key of what the mark under a box says.</summary>
    public string MarkCaption { get; init; } = "sort_caption_minimum";
}
