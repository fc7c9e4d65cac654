namespace Merovane.App.Tests;

/// <summary>What else can be clicked or moved, in every state side by side: entries, tabs, rows, switches, sliders.</summary>
internal static class StatesPage
{
    public static SceneObject Build() => new Canvas
    {
        Children =
        [
            new Shape { Size = (Stage.Width, Stage.Height), Color = Palette.Mist },
            .. Row(24, static () => new MenuEntry { Size = (280, 84), Icon = "examples", TextKey = "game_menu_examples", TextStyle = TextRoles.GameMenuEntry, Callback = static () => { } }).Take(3),
            .. Row(120, static () => new PanelDialogButton { Scale = (0.8f, 0.8f, 1), Color = Palette.GroupBlue, Text = "How it works" }).Take(3),
            .. Row(120, static () => new PanelDialogButton { Scale = (0.8f, 0.8f, 1), Color = Palette.GroupYellow, Text = "Cost", IsSelected = true }, 150).Take(3),
            .. Row(384, static () => new ChoiceRow { Size = (280, 62), Caption = "Python" }).Take(3),
            .. Row(446, static () => new ChoiceRow { Size = (280, 62), Caption = "Java", IsOn = true }).Take(3),
            .. Row(524, static () => new ValueCell(0, 96) { Value = -12 }).Take(3),
            .. Row(524, static () => new ValueCell(1, 96) { Value = 48, IsCurrent = true }, 112).Take(3),
            // Only these can be blocked.
            .. Row(244, static () => new SmallActionButton { Size = (204, 60), Style = ButtonStyle.Entry, Icon = "fill-increasing", Caption = "Increasing" }),
            .. Row(320, static () => new SmallActionButton { Size = (220, 48), Style = ButtonStyle.Context, Icon = "info", Caption = "Lomuto partition" }),
            .. Row(650, static () => new ModeSwitcher { CaptionOff = "Add", CaptionOn = "Delete" }),
            .. Row(650, static () => new ModeSwitcher { IsOn = true, IsOnBoard = true, CaptionOff = "A", CaptionOn = "B" }, 200),
            .. Row(710, static () => new SliderTrack { Size = (240, 30), MaxValue = 6, Value = 2, HasDots = true }),
        ],
    };

    private static IEnumerable<SceneObject> Row(float y, Func<Button> create, float x = 0) => ControlsPage.States.Select((state, i) =>
    {
        var button = create();
        button.Position = (40 + 322 * i + x, y);
        if (state == ButtonState.Hovered)
            button.OnPointerEnter();
        else if (state == ButtonState.Pressed)
            button.OnPointerDown((80, 15));
        button.IsInteractable = state != ButtonState.Disabled;
        return button.Object;
    });
}
