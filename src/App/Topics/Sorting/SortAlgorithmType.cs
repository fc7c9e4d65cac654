namespace Merovane.App.Topics.Sorting;

/// <summary>A sort of one row of boxes, and all in which its scene differs from the others.</summary>
public sealed record SortAlgorithmType
{
    public static readonly SortAlgorithmType Bubble = new()
    {
        InitialMessage = "bubble_sort_initial_message",
        WriteSteps = BubbleSortStepGenerator.Generate,
        CreateInfo = BubbleSortPages.CreateInfo,
        CreateCode = BubbleSortPages.CreateCode,
    };

    public static readonly SortAlgorithmType Selection = new()
    {
        InitialMessage = "selection_sort_initial_message",
        WriteSteps = SelectionSortStepGenerator.Generate,
        CreateInfo = SelectionSortPages.CreateInfo,
        CreateCode = SelectionSortPages.CreateCode,
    };

    public static readonly SortAlgorithmType Insertion = new()
    {
        InitialMessage = "insertion_sort_initial_message",
        WriteSteps = InsertionSortStepGenerator.Generate,
        CreateInfo = InsertionSortPages.CreateInfo,
        CreateCode = InsertionSortPages.CreateCode,
    };

    public static readonly SortAlgorithmType Quick = new()
    {
        InitialMessage = "quick_sort_initial_message",
        WriteSteps = QuickSortStepGenerator.Generate,
        CreateInfo = QuickSortPages.CreateInfo,
        CreateCode = QuickSortPages.CreateCode,
    };

    private SortAlgorithmType() { }

    /// <summary>The key of what is said before the first step.</summary>
    public required string InitialMessage { get; init; }

    public required Action<List<int>, SortBoard, StepTable> WriteSteps { get; init; }

    public required Func<IReadOnlyList<InfoTab>> CreateInfo { get; init; }

    public required Func<CheckTheCodeContent> CreateCode { get; init; }
}
