namespace Merovane.App.Topics.Graphs;

/// <summary>Leads through a lesson on a graph.</summary>
public sealed class GraphActivity : BaseAlgoActivity
{
    public required Action<StepTable> WriteSteps { get; init; }

    public required Animation FirstPicture { get; init; }

    protected override Animation Begin(StepTable steps, bool isRandom)
    {
        WriteSteps(steps);
        return FirstPicture;
    }
}
