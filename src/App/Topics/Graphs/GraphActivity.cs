namespace Merovane.App.Topics.Graphs;

/// <summary>Leads through a lesson on a graph. A click on Next before the graph has been drawn counts for nothing.</summary>
public sealed class GraphActivity : BaseAlgoActivity
{
    private bool isDrawn;

    public required Action<StepTable> WriteSteps { get; init; }

    public required Animation FirstPicture { get; init; }

    protected override Animation Begin(StepTable steps, bool isRandom)
    {
        WriteSteps(steps);
        return FirstPicture.Then(() => isDrawn = true);
    }

    protected override void OnNext()
    {
        if (isDrawn)
            base.OnNext();
    }
}
