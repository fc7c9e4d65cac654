namespace Merovane.App.Topics.Demo;

/// <summary>Where the card stood and what it said.</summary>
public sealed class DemoViewState : SavedViewState
{
    public required float X { get; init; }
    public required float Y { get; init; }
    public required string ObjectText { get; init; }
}
