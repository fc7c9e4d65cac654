namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Says what was deleted and offers it back for a few seconds. Its object lies in the middle of its upper edge.</summary>
public sealed class UndoPanel : Component
{
    private const int Seconds = 4;
    private const float FadeTime = 1 / 6f;
    private const float Height = 64;

    private readonly SceneObject pill;
    private readonly SmallActionButton undoButton;
    private readonly Label text = new() { Style = TextRoles.Button, Color = Palette.Label };
    private Action? restore;
    private Routine? countdown;

    public UndoPanel()
    {
        undoButton = new SmallActionButton
        {
            Name = "Undo deletion", Style = ButtonStyle.Side with { Radius = Height, IconSize = 28 }, Icon = "undo", Caption = TextLookup.GetPlain("button_undo"), Callback = Restore,
        };
        undoButton.Size = (undoButton.FittingWidth, 48);
        var closeButton = new SmallActionButton
        {
            Name = "Close undo", Style = ButtonStyle.Secondary with { IconSize = 30 }, Icon = "close", Size = (48, 48), Callback = Hide,
        };
        pill = new("Pill")
        {
            Components =
            [
                new Shape { Color = Palette.Paper, Radius = Height / 2, Shadow = Shadows.Soft },
                new Row { FitsWidth = true, Padding = new(28, 0, 12, 0), Spacing = 14, VerticalAlign = VerticalAlign.Middle },
            ],
            Children = [text, undoButton, closeButton],
            Size = (0, Height),
        };
        Object.Attach(new CanvasGroup { Alpha = 0 });
        Object.Add(pill);
    }

    public void Show(string messageKey, string name, Action undo)
    {
        restore = undo;
        countdown?.Stop();
        countdown = StartRoutine(CountDown(messageKey, name));
        this.FadeTo(1, FadeTime).Play();
    }

    public void Hide()
    {
        countdown?.Stop();
        this.FadeTo(0, FadeTime).Play();
    }

    private void Restore()
    {
        Hide();
        restore?.Invoke();
    }

    private IEnumerator<Wait> CountDown(string messageKey, string name)
    {
        for (var left = Seconds; left > 0; left--)
        {
            text.Text = TextLookup.FormatPlain(messageKey, name, left);
            pill.Get<Row>()!.Arrange();
            pill.Position = (-pill.Size.X / 2, 0);
            yield return Wait.Seconds(1);
        }
        // Whoever has pressed in time may let go a moment later.
        while (undoButton.State == ButtonState.Pressed)
            yield return Wait.Tick;
        Hide();
    }
}
