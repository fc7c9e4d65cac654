namespace Merovane.App;

/// <summary>The part of a saved picture that every scene has: the message beside it.</summary>
public class SavedViewState : IViewState
{
    public string? Message { get; init; }
}
