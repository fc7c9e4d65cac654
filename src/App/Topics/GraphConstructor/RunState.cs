namespace Merovane.App.Topics.GraphConstructor;

/// <summary>How far a run is.</summary>
/// <param name="Message">What is said before the first step.</param>
/// <param name="Chosen">The vertices that the learner has chosen, by their numbers.</param>
/// <param name="Steps">All that follows; nothing while a vertex has yet to be chosen.</param>
/// <param name="Played">How many of them have been played; one that plays counts already.</param>
public sealed record RunState(LocalizedMessage Message, IReadOnlyList<int> Chosen, RunSteps Steps, int Played = 0)
{
    public bool IsFinished => Played == Steps.Table.Count;

    public string BuildMessage()
    {
        var message = (Steps.Table.MessageAfter(Played) ?? Message).BuildMessage();
        return Played == 0 && !IsFinished ? TextLookup.FormatPlain("lesson_begin", message, TextLookup.GetPlain("button_next")) : message;
    }
}
