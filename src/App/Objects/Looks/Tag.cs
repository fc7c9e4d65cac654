using SkiaSharp;

namespace Merovane.App;

/// <summary>A short text on a pill of paper: a caption, a result, a notice. Its middle lies on its object; without a text there is no pill.</summary>
public sealed class Tag : Figure
{
    private Pill pill = new("", TextRoles.Pointer);

    public Tag() => Color = Palette.Paper;

    public string Text { get => pill.Text; set => this.Change(static at => ref at.pill, pill with { Text = value }); }

    /// <summary>The size of the letters; the pill grows with it.</summary>
    public float TextSize { get => pill.Style.Size; set => this.Change(static at => ref at.pill, pill with { Style = pill.Style with { Size = value } }); }

    public Color TextColor { get; init; } = Palette.Label;

    /// <summary>A longer text gets smaller.</summary>
    public float MaxWidth { get; set; } = float.PositiveInfinity;

    /// <summary>The pill ends at its object instead of standing around it, as a count at the edge of the stage does.</summary>
    public bool EndsAtObject { get; init; }

    public override Box Bounds => Fitted.Around(Middle);

    private Pill Fitted => pill.Width <= MaxWidth ? pill : pill.Within(MaxWidth);

    private Vector2 Middle => Object.LocalBox.Middle - (EndsAtObject ? Fitted.Width / 2 : 0, 0);

    public override string Describe() => $"tag \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        if (Text != "")
            Fitted.Draw(canvas, Middle, Color, TextColor);
    }
}
