namespace Merovane.App.Topics.SortingArray;

/// <summary>One of the four sorts, and all in which its scene differs from the others.</summary>
public sealed record SortAlgorithmType
{
    public static readonly SortAlgorithmType Bubble = new()
    {
        InitialMessage = "bubble_sort_initial_message",
        CreateGenerator = view => new BubbleSortStepGenerator(view),
        CreateInfo = BubbleSortPages.CreateInfo,
        CreateCode = BubbleSortPages.CreateCode,
    };

    public static readonly SortAlgorithmType Selection = new()
    {
        InitialMessage = "selection_sort_initial_message",
        CreateGenerator = view => new SelectionSortStepGenerator(view),
        CreateInfo = SelectionSortPages.CreateInfo,
        CreateCode = SelectionSortPages.CreateCode,
    };

    public static readonly SortAlgorithmType Insertion = new()
    {
        InitialMessage = "insertion_sort_initial_message",
        CreateGenerator = view => new InsertionSortStepGenerator(view),
        CreateInfo = InsertionSortPages.CreateInfo,
        CreateCode = InsertionSortPages.CreateCode,
    };

    public static readonly SortAlgorithmType Quick = new()
    {
        InitialMessage = "quick_sort_initial_message",
        CreateGenerator = view => PartitionSchemeChoice.Current() == PartitionScheme.Hoare
            ? new HoareQuickSortStepGenerator(view)
            : new LomutoQuickSortStepGenerator(view),
        CreateInfo = QuickSortPages.CreateInfo,
        CreateCode = QuickSortPages.CreateCode,
    };

    private SortAlgorithmType() { }

    /// <summary>The key of what is said before the first step.</summary>
    public required string InitialMessage { get; init; }

    public required Func<SortView, SortStepGenerator> CreateGenerator { get; init; }

    public required Func<IReadOnlyList<InfoTab>> CreateInfo { get; init; }

    public required Func<CheckTheCodeContent> CreateCode { get; init; }
}
