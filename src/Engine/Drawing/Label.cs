using SkiaSharp;

namespace Merovane.Engine;

/// <summary>
/// A text on a scene or a canvas, with the markup of the text engine. It stands in its object's box
/// and wraps at the box's width; without a box it stands at the object's origin in one line.
/// </summary>
public class Label : Renderer
{
    private string text = "";
    private TextStyle style = new("", 24);

    public Label()
    {
        Color = Color.FromHex("#2E2E2E");
        TextOpacity = new Opacity(this);
    }

    public string Text
    {
        get => text;
        set
        {
            if (this.Change(static at => ref at.text, value))
                AskForRoom();
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (this.Change(static at => ref at.style, value))
                AskForRoom();
        }
    }

    /// <summary>The transparency of the writing, beside that of the whole label.</summary>
    public Opacity TextOpacity { get; }

    public float TextAlpha { get => TextOpacity.Value; set => TextOpacity.Value = value; }

    /// <summary>The text as it is laid out now: its size, its lines.</summary>
    public TextLayout Layout => style.Layout(text, Size.X > 0 ? Size.X : float.PositiveInfinity, Size.Y > 0 ? Size.Y : float.PositiveInfinity);

    public override Box Bounds
    {
        get
        {
            var (layout, anchor) = (Layout, Anchor);
            return new Box(anchor.X + layout.Corner.X, anchor.Y + layout.Corner.Y, layout.Width, layout.Height);
        }
    }

    // Letters hardly stand out of their line, but the marks behind them do.
    protected internal override Box Reach => Bounds.Grown(style.Size / 4);

    private Vector2 Anchor
    {
        get
        {
            var box = Object.LocalBox;
            return (box.X + box.Width * style.Align.Share(), box.Y + box.Height * style.VerticalAlign.Share());
        }
    }

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (text == "")
            return;
        var anchor = Anchor;
        Layout.Draw(canvas, anchor.X, anchor.Y, Color, alpha * TextAlpha);
    }

    public override string Describe() => $"\"{text}\" {Color} {TextAlpha:F2}";
}
