namespace Merovane.App.Topics.GraphConstructor;

/// <summary>What stands around the board while an algorithm runs on it.</summary>
public sealed class RunCanvas : AnimatedComponent
{
    private readonly Dictionary<ConstructorAlgoType, AlgorithmSwitch> switches;
    private readonly SmallActionButton restartButton = FrameButton.Create("Restart", "restart", 1238);

    public RunCanvas()
    {
        IsActive = false;
        Object.Attach(new Canvas());
        switches = ConstructorAlgoType.All.Where(static type => type.Runs.Count > 1)
            .ToDictionary(static type => type, type => new AlgorithmSwitch(type.Runs) { Switched = run => Switched?.Invoke(run) });
        Object.AddAll([Dock, restartButton, .. switches.Values]);
    }

    public Dock Dock { get; } = new();

    public Action Restart { init => restartButton.Callback = value; }

    /// <summary>Hears which algorithm the learner wants instead.</summary>
    public Action<RunType>? Switched { get; init; }

    /// <summary>Makes ready for a kind of graph, and tells which algorithm runs on it.</summary>
    public RunType Prepare(ConstructorAlgoType type)
    {
        foreach (var (owner, algorithmSwitch) in switches)
            algorithmSwitch.IsActive = owner == type;
        return switches.TryGetValue(type, out var current) ? current.Current : type.Runs[0];
    }
}
