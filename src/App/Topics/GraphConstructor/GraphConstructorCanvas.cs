namespace Merovane.App.Topics.GraphConstructor;

/// <summary>What stands around the board while a graph is drawn: its kind, what a click does, and the small tools.</summary>
public sealed class GraphConstructorCanvas : AnimatedComponent
{
    private const float ButtonsLeft = 1062;

    private static readonly Vector2 ModeMiddle = (957, 666);

    private readonly KindTabs tabs = new() { Position = (46, 620) };
    private readonly ModeSwitcher modeSwitcher = new()
    {
        Name = "Mode", CaptionOff = TextLookup.GetPlain("button_add"), CaptionOn = TextLookup.GetPlain("button_delete"),
    };

    private readonly SmallActionButton applyButton = new()
    {
        Name = "Apply", Style = ButtonStyle.Primary, Icon = "apply", CaptionKey = "gc_apply", Position = (1116, 624), Size = (168, 80),
    };

    private readonly SmallActionButton clearButton = FrameButton.Create("Clear", "clear", 1078);
    private readonly HelpDialog help = new(ConstructorPages.CreateDrawing(), ConstructorPages.CreateKinds(), ConstructorPages.CreateRuns());

    public GraphConstructorCanvas()
    {
        Object.Attach(new Canvas());
        UndoPanel = new() { Position = ((TopPanelCanvas.EndOf(TextLookup.GetPlain("graph_constructor_title")) + ButtonsLeft) / 2, 24) };
        modeSwitcher.Position = ModeMiddle - modeSwitcher.Size * 0.5f;
        var paper = CreatePaper();
        paper.Shadow = Shadows.Soft;
        Object.AddAll([
            paper, tabs, new Shape { Name = "Rule", Position = (796, 630), Size = (2, 72), Radius = 1, Color = Palette.Rule }, modeSwitcher, applyButton,
            clearButton, FrameButton.Create("Info", "help", 1238, () => help.Show()), UndoPanel, help]);
    }

    public UndoPanel UndoPanel { get; }

    public Action<ConstructorAlgoType> TypeChosen { init => tabs.Clicked = value; }

    /// <summary>Hears whether a click deletes from now on.</summary>
    public Action<bool> ModeChanged { init => modeSwitcher.SetListener(value); }

    public Action Clear { init => clearButton.Callback = value; }

    public Action? Apply { set => applyButton.Callback = value; }

    /// <summary>The strip below the tools, where a dock has its own.</summary>
    public static Shape CreatePaper() => new() { Name = "Paper", Position = (32, 606), Size = (1270, 120), Radius = 26, Color = Palette.Paper };

    public void Choose(ConstructorAlgoType type) => tabs.Choose(type);

    public void SwitchToAddMode() => modeSwitcher.SetOff();
}
