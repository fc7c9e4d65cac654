namespace Merovane.App.Tests;

/// <summary>A page with every control in every state, for looking at them side by side.</summary>
internal static class ControlsPage
{
    public static readonly ButtonState[] States = [ButtonState.Normal, ButtonState.Hovered, ButtonState.Pressed, ButtonState.Disabled];

    public static SceneObject Build() => new Canvas
    {
        Children =
        [
            new Shape { Size = (Stage.Width, Stage.Height), Color = Palette.Mist },
            .. States.Select((state, i) => Heading(state.ToString().ToLowerInvariant(), 261 + 176 * i)),
            .. Row("icon button", 84, ButtonStyle.Icon, (229, 46), (64, 64), "info", ""),
            .. Row("primary", 170, ButtonStyle.Primary, (186, 130), (150, 66), "next", "Next"),
            .. Row("secondary", 268, ButtonStyle.Secondary, (209, 220), (104, 80), "undo", "Undo"),
            .. Row("action", 354, ButtonStyle.Action, (191, 320), (140, 56), "", "Push"),
            .. Row("dialog OK", 433, ButtonStyle.DialogOk, (191, 398), (140, 56), "", "OK"),
            .. Row("dialog Cancel", 509, ButtonStyle.DialogCancel, (191, 474), (140, 56), "", "Cancel"),
            .. Row("round key", 588, ButtonStyle.Key, (229, 550), (64, 64), "plus", ""),
            Note("hint, badge", 30, 668),
            Note("slider", 30, 728),
            Note("switch", 1100, 30),
            Note("choice row", 1100, 124),
            new ModeSwitcher { Position = (1100, 44), CaptionOff = "Add", CaptionOn = "Delete" },
            new Shape { Position = (1100, 136), Size = (202, 124), Radius = 18, Color = Palette.Paper, Shadow = Shadows.Lip, Children = [
                new ChoiceRow { Size = (202, 62), Caption = "Python" },
                new ChoiceRow { Position = (0, 62), Size = (202, 62), Caption = "Java", IsOn = true }] },
            Note("dials", 1100, 294),
            Dial(new InputValueScript { Position = (1021, 265), MaxValue = 99 }, 36),
            Dial(new SignedInputValueScript { Position = (1021, 475) }, 48),
            Note("entry", 896, 170),
            new SmallActionButton { Position = (880, 190), Size = (204, 72), Style = ButtonStyle.Entry, Icon = "fill-increasing", Caption = "Increasing" },
            Hint(),
            Badge(),
            new SliderWidget { Position = (214, 703), Size = (300, 44), MaxValue = 99, StartValue = 40, MinLabel = "0", MaxLabel = "99", HasValueText = false },
        ],
    };

    private static IEnumerable<SceneObject> Row(string name, float baseline, ButtonStyle style, Vector2 place, Vector2 size, string icon, string caption) =>
        States.Select((state, i) => Button(state, style, place + (176 * i, 0), size, icon, caption)).Prepend(Note(name, 30, baseline));

    /// <summary>A button that stays in a state, whatever the pointer does.</summary>
    private static SceneObject Button(ButtonState state, ButtonStyle style, Vector2 place, Vector2 size, string icon, string caption)
    {
        var button = new SmallActionButton { Position = (place.X, place.Y), Size = size, Style = style, Icon = icon, Caption = caption };
        ((ButtonFace)button.Ground).Show(state, ButtonState.Disabled);
        return button;
    }

    private static SceneObject Dial(ValueDial dial, int value)
    {
        dial.Scale = (0.66f, 0.66f, 1);
        dial.SetValue(value);
        return dial;
    }

    private static SceneObject Hint()
    {
        var hint = new HintPanel();
        hint.ShowHint("Drag from vertex to vertex");
        return new SceneObject { Position = (-288, 528), Children = [hint] };
    }

    private static SceneObject Badge()
    {
        var badge = new BaseBadge { Position = (678, 702), Text = "The array is full" };
        badge.Show();
        return badge;
    }

    private static Label Heading(string text, float x) => new() { Text = text, Style = Small with { Align = HorizontalAlign.Center }, Color = Palette.Ink, Position = (x, 30) };

    private static Label Note(string text, float x, float baseline) => new() { Text = text, Style = Small, Color = Palette.Label, Position = (x, baseline) };

    private static TextStyle Small { get; } = TextRoles.SmallLabel with { Size = 17, Align = HorizontalAlign.Left, VerticalAlign = VerticalAlign.Baseline };
}
