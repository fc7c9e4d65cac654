namespace Merovane.App;

/// <summary>A line that has just been printed, with a blinking cursor behind its end.</summary>
public sealed class PrinterWidget : FadeInOutComponent
{
    private const float BlinkTime = 0.75f;
    private const float Padding = 24;
    private const float CursorGap = 8;

    private readonly TextScene text = new() { Style = TextRoles.CodePageCode with { VerticalAlign = VerticalAlign.CapHeight }, Color = Palette.Ink };
    private readonly Shape cursor = new() { Size = (14, 32), Color = Palette.Ink };
    private Routine? blinking;

    public PrinterWidget() => Object.AddAll([new Shape { Name = "Sheet", Size = (560, 80), Radius = 18, Shadow = Shadows.Lip }, text, cursor]);

    /// <summary>Prints a new line; the cursor shows at once.</summary>
    public void SetText(string line)
    {
        text.SetText(line);
        PlaceCursor();
        blinking?.Stop();
        blinking = StartRoutine(Blink());
    }

    protected override void OnEnable()
    {
        PlaceCursor();
        blinking = StartRoutine(Blink());
    }

    private void PlaceCursor()
    {
        var left = Padding - Object.Children[0].Size.X / 2;
        text.Position = (left / Stage.UnitsPerWorldUnit, 0);
        var end = text.Text == "" ? 0 : text.Layout.Width;
        cursor.Position = ((left + end + CursorGap + cursor.Size.X / 2) / Stage.UnitsPerWorldUnit, 0);
    }

    private IEnumerator<Wait> Blink()
    {
        for (var isOn = true; ; isOn = !isOn)
        {
            cursor.Color = isOn ? Palette.Ink : Color.Transparent;
            yield return Wait.Seconds(BlinkTime);
        }
    }
}
