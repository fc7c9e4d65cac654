using SkiaSharp;

namespace Merovane.App;

/// <summary>What a link carries in its middle: its weight, and a sign at the corner of it. It lies over all lines, and fades and grows with its own.</summary>
public sealed class LinkTag : Figure, IPointerTarget
{
    private const float Height = 34;
    private const float LeastWidth = 36;
    private const float Padding = 9;
    private const float LitScale = 1.2f;
    private const float SlideTime = 0.15f;

    private readonly Link link;
    private string text = "";
    private Badge badge;
    private float shift;
    private float goal;

    internal LinkTag(Link link)
    {
        this.link = link;
        Position = (0, 0, -0.02f);
    }

    /// <summary>The weight of the link.</summary>
    public string Text { get => text; set => this.Change(static at => ref at.text, value); }

    public Badge Badge { get => badge; set => this.Change(static at => ref at.badge, value); }

    public bool IsEmpty => text == "" && badge == Badge.None;

    /// <summary>How much of the way from the first end's middle to the other's lies before the tag; without it the middle of the line.</summary>
    public float? Share { get; set; }

    /// <summary>How far it has slid from there, as a share of the same way.</summary>
    public float Shift => shift;

    /// <summary>What a click does; without it clicks go to whatever lies behind.</summary>
    public Action? Clicked { get; set; }

    bool IPointerTarget.IsClickable => true;

    public override Box Bounds
    {
        get
        {
            var (middle, scale) = (Middle, 1 + (LitScale - 1) * link.Lit);
            var width = text == "" ? 0 : MathF.Max(LeastWidth, Layout.Width + 2 * Padding) * scale;
            var height = text == "" ? 0 : Height * scale;
            return new(middle.X - width / 2, middle.Y - height / 2, width, height);
        }
    }

    protected override Box Reach => Bounds.Grown(badge == Badge.None ? 3 : 20);

    protected override int Surroundings => HashCode.Combine(Middle, link.Lit);

    private TextLayout Layout => TextRoles.Weight.Layout(text);

    private Vector2 Middle
    {
        get
        {
            var way = link.Way;
            return (Share is { } share ? way.At(way.Length * share) : LinkDrawing.MiddleOf(way, link.HasArrow)) + (way.To - way.From) * shift;
        }
    }

    private Vector2 BadgePlace => text == "" ? Bounds.Middle : (Bounds.Right + 3, Bounds.Y - 3);

    /// <summary>Makes room for others on the link.</summary>
    public void SlideTo(float newShift)
    {
        if (newShift == goal)
            return;
        goal = newShift;
        this.Go(static at => ref at.shift, newShift, SlideTime).Play();
    }

    public override string Describe() => $"weight \"{text}\" {badge}{(shift == 0 ? "" : $" shifted {shift:F2}")}";

    public override void Draw(SKCanvas canvas, float alpha)
    {
        alpha *= link.Alpha * link.Grown;
        if (alpha <= 0 || IsEmpty)
            return;
        if (alpha < 1)
            Bounds.Draw(canvas, 10, Paints.Fill(Palette.Board.Faded(MathF.Min(1, alpha / Node.LeastDimmed))));
        base.Draw(canvas, alpha);
    }

    bool IPointerTarget.Contains(Vector2 point, Box box) =>
        Clicked is not null && (Bounds.Contains(point) || badge != Badge.None && (point - BadgePlace).Length < 17);

    void IPointerTarget.OnClick() => Clicked?.Invoke();

    protected override void Draw(SKCanvas canvas)
    {
        if (text != "")
            DrawWeight(canvas, link.Lit);
        badge.Draw(canvas, BadgePlace);
    }

    private void DrawWeight(SKCanvas canvas, float lit)
    {
        var (box, corner) = (Bounds, 10 + 2 * lit);
        box.Draw(canvas, corner, Paints.Fill(Palette.Paper));
        if (lit > 0)
            box.Draw(canvas, corner, Paints.Stroke(Palette.Edge, lit, 3));
        canvas.Save();
        canvas.Translate(box.Middle.X, box.Middle.Y);
        canvas.Scale(1 + (LitScale - 1) * lit);
        Layout.Draw(canvas, 0, 0, Color.Lerp(Color.Black, Palette.Weight, lit));
        canvas.Restore();
    }
}
