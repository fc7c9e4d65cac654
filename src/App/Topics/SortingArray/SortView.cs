using Merovane.App.Topics.Sorting;

namespace Merovane.App.Topics.SortingArray;

/// <summary>Shows the row of values and what is said about it.</summary>
public sealed class SortView : BaseAlgoView
{
    public required SortArray Array { get; init; }

    /// <summary>The key of what is said before the first step.</summary>
    public required string InitialMessage { get; init; }

    /// <summary>Stands above the array in the scenes that have a choice.</summary>
    public AnimatedComponent? PartitionSelectPanel { get; init; }

    protected override void BuildInitialScene(IAlgorithmInput input, Action done)
    {
        Array.SetValues(((SortInput)input).Values);
        Animations.Together(Array.Show(), PartitionSelectPanel is { } panel ? panel.Show : Animations.Nothing)(done);
    }

    protected override string GetInitialMessage() => TextLookup.Get(InitialMessage);
}
