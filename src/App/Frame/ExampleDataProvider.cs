namespace Merovane.App;

/// <summary>Values that the learner has chosen for a topic; they outlive the restart of its scene, but not its end.</summary>
public abstract class ExampleDataProvider
{
    public abstract bool IsEmpty { get; }

    public abstract void Clear();
}
