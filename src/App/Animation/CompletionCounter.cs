namespace Merovane.App;

/// <summary>How many completions a group waits for; shared, so that optional parts can be added before any has finished.</summary>
public sealed class CompletionCounter(int count)
{
    public int Count { get; private set; } = count;

    public void Increment() => Count++;
}
