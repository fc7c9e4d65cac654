namespace Merovane.Engine;

/// <summary>No window can be opened here; the message says so in one sentence for the learner.</summary>
public sealed class NoDisplayException() : Exception("No window can be opened, because no display was found.");
