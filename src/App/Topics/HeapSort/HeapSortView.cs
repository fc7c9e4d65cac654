using Merovane.App.Topics.Sorting;

namespace Merovane.App.Topics.HeapSort;

/// <summary>Shows the array and the tree and what is said about them.</summary>
public sealed class HeapSortView : BaseAlgoView
{
    public required HeapSortBoard Board { get; init; }

    protected override void BuildInitialScene(IAlgorithmInput input, Action done)
    {
        Board.SetValues(((SortInput)input).Values);
        Board.Array.Show()(done);
    }

    protected override string GetInitialMessage() => TextLookup.Get("heap_sort_initial_message");
}
