namespace Merovane.App.Topics.GraphConstructor;

/// <summary>What stands around the board while a graph is drawn: its kind, what a click does, and the small tools.</summary>
public sealed class GraphConstructorCanvas : Component
{
    private readonly KindTabs tabs = new() { Position = (46, 620) };
    private readonly ModeSwitcher modeSwitcher = new()
    {
        Name = "Mode", Position = (818, 643), CaptionOff = TextLookup.GetPlain("button_add"), CaptionOn = TextLookup.GetPlain("button_delete"),
    };

    private readonly SmallActionButton clearButton = FrameButton.Create("Clear", "clear", 1078);
    private readonly SmallActionButton helpButton = FrameButton.Create("Info", "help", 1238);

    public GraphConstructorCanvas() => Object.AddAll([
        new Shape { Name = "Strip", Position = (32, 606), Size = (1270, 120), Radius = 26, Color = Palette.Paper, Shadow = Shadows.Soft },
        tabs,
        new Shape { Name = "Rule", Position = (796, 630), Size = (2, 72), Radius = 1, Color = Palette.Rule },
        modeSwitcher, clearButton, helpButton]);

    public Action<ConstructorAlgoType> TypeChosen { init => tabs.Clicked = value; }

    /// <summary>Hears whether a click deletes from now on.</summary>
    public Action<bool> ModeChanged { init => modeSwitcher.SetListener(value); }

    public Action Clear { init => clearButton.Callback = value; }

    public Action Help { init => helpButton.Callback = value; }

    public void Choose(ConstructorAlgoType type) => tabs.Choose(type);

    public void SwitchToAddMode() => modeSwitcher.SetOff();
}
