namespace Merovane.App;

/// <summary>The steps of a scene, written like the lines of a table: the key of what is said, and what happens. Undo plays them backwards by itself.</summary>
public sealed class StepTable
{
    /// <summary>The key for a step that leaves nothing to be said.</summary>
    public const string NoMessage = "";

    private readonly List<(LocalizedMessage? Message, Animation Play)> steps = [];

    public int Count => steps.Count;

    /// <summary>What a step does; it reads the board when it plays, not when it is written.</summary>
    public Animation this[int index] => steps[index].Play;

    public void Add(LocalizedMessage message, Animation play) => steps.Add((message, play));

    public void Add(string key, object[] arguments, Animation play) => steps.Add((new(key, arguments), play));

    /// <summary>A step during which the message of the one before stays.</summary>
    public void Add(Animation play) => steps.Add((null, play));

    /// <summary>What is said after so many steps; nothing yet before the first one that speaks.</summary>
    public LocalizedMessage? MessageAfter(int count) => steps.Take(count).LastOrDefault(static step => step.Message is not null).Message;
}
