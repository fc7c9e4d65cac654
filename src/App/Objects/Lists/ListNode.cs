using SkiaSharp;

namespace Merovane.App;

/// <summary>A node of a linked list: its value and, in a field of its own, the link to the next node, which fades with it.</summary>
public class ListNode : Figure
{
    protected const float Radius = 14;

    private const float DotRadius = 6.5f;
    private const float ChoiceTime = 0.1875f;

    private string text = "";
    private float choice;

    public ListNode()
    {
        Size = (116, 78);
        Next = Object.Attach(new Bend());
    }

    public string Text { get => text; set => this.Change(static at => ref at.text, value); }

    public Bend Next { get; }

    /// <summary>How wide the field of the link is.</summary>
    public float LinkWidth { get; init; } = 44.5f;

    /// <summary>Where the link begins.</summary>
    private Vector2 Outlet => (Bounds.Right - LinkWidth / 2, Bounds.Middle.Y);

    protected override Box Reach => Next.IsSeen ? base.Reach.Around(Next.ReachOf(Curve)) : base.Reach;

    protected override int Surroundings => Next.IsSeen ? Next.End.GetHashCode() : 0;

    private SKPath Curve => BendCurve.BetweenNodes(Outlet, Next.End, Next.Hill);

    public override string Describe() => $"node {text}{(choice > 0 ? " chosen" : "")}{Next.Describe()}";

    /// <summary>Lets the node stand out from the others.</summary>
    public Animation Choose() => this.Go(static at => ref at.choice, 1, ChoiceTime);

    protected override void Draw(SKCanvas canvas)
    {
        var field = Bounds with { Width = Bounds.Width - LinkWidth };
        Shadows.Lip.Draw(canvas, Bounds, Radius);
        DrawPart(canvas, Bounds, Palette.Slate);
        DrawPart(canvas, field, Color.Lerp(Palette.Paper, Palette.Link, choice));
        DrawValue(canvas, field, Color.Lerp(Palette.Ink, Palette.Paper, choice));
        if (!Next.IsSeen)
            return;
        canvas.DrawCircle(Outlet.X, Outlet.Y, DotRadius * Next.Beginning, Paints.Fill(Palette.Paper));
        Next.Draw(canvas, Curve);
    }

    protected virtual void DrawValue(SKCanvas canvas, Box field, Color ink) =>
        TextRoles.ListNode.Layout(text).Draw(canvas, field.Middle.X, field.Middle.Y, ink);

    private void DrawPart(SKCanvas canvas, Box part, Color color) => RoundBox.DrawField(canvas, part, Bounds, Radius, Paints.Fill(color));
}
