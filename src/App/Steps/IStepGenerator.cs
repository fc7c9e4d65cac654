namespace Merovane.App;

/// <summary>Runs a topic's algorithm and appends one step for each of its events, playing none.</summary>
public interface IStepGenerator<in TInput>
{
    void Generate(TInput input, ICursorList<IStepAction> steps);
}
