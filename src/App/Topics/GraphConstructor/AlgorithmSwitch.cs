namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Switches between the two algorithms that run on one kind of graph, in the room beside the title.</summary>
public sealed class AlgorithmSwitch : Component
{
    private const float Top = 29;
    private const float ButtonsLeft = 1142;

    private readonly IReadOnlyList<RunType> runs;
    private readonly ModeSwitcher switcher;

    public AlgorithmSwitch(IReadOnlyList<RunType> runs)
    {
        this.runs = runs;
        switcher = new()
        {
            Name = "Algorithm", IsOnBoard = true, CaptionOff = TextLookup.GetPlain(runs[0].SwitchKey), CaptionOn = TextLookup.GetPlain(runs[1].SwitchKey),
        };
        switcher.SetListener(_ => Switched?.Invoke(Current));
        Position = ((runs.Max(static run => TopPanelCanvas.EndOf(TextLookup.GetPlain(run.TitleKey))) + ButtonsLeft - switcher.Size.X) / 2, Top);
        Object.Add(switcher);
    }

    public Action<RunType>? Switched { get; init; }

    public RunType Current => runs[switcher.IsOn ? 1 : 0];
}
