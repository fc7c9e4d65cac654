namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Switches between the two algorithms that run on one kind of graph, in the room beside the title.</summary>
public sealed class AlgorithmSwitch : Component
{
    private const float Height = 54;
    private const float Inset = 4;
    private const float CaptionLeft = 106;
    private const float CaptionRight = 28;
    private const float Top = 29;
    private const float ButtonsLeft = 1142;

    private readonly IReadOnlyList<RunType> runs;
    private readonly ModeSwitcher switcher;

    public AlgorithmSwitch(IReadOnlyList<RunType> runs)
    {
        this.runs = runs;
        var (first, second) = (TextLookup.GetPlain(runs[0].SwitchKey), TextLookup.GetPlain(runs[1].SwitchKey));
        switcher = new() { Name = "Algorithm", Position = (Inset, Inset), CaptionOff = first, CaptionOn = second };
        switcher.SetListener(_ => Switched?.Invoke(Current));
        Size = (CaptionLeft + MathF.Max(WidthOf(first), WidthOf(second)) + CaptionRight, Height);
        Position = ((runs.Max(static run => TopPanelCanvas.EndOf(TextLookup.GetPlain(run.TitleKey))) + ButtonsLeft - Size.X) / 2, Top);
        Object.Attach(new Shape { Color = Palette.Paper, Radius = Height / 2, Shadow = Shadows.Lip });
        Object.Add(switcher);
    }

    public Action<RunType>? Switched { get; init; }

    public RunType Current => runs[switcher.IsOn ? 1 : 0];

    private static float WidthOf(string text) => World.Current.Service<FontLibrary>().Layout(text, TextRoles.Button).Width;
}
