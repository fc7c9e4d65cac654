using SkiaSharp;

namespace Merovane.App;

/// <summary>A variable that refers to a node of a list, such as its head: its name with an arrow to the node.</summary>
public sealed class ListReference : Figure
{
    private const float ChoiceTime = 0.2f;

    private readonly Pill pill;
    private float choice;

    public ListReference(string name, bool endsInside = false)
    {
        pill = new Pill(name, TextRoles.Pointer);
        Next = Object.Attach(new Bend { EndsInside = endsInside });
    }

    public Bend Next { get; }

    public override Box Bounds => pill.Around(Vector2.Zero);

    protected override Box Reach => Next.IsSeen ? base.Reach.Around(Next.ReachOf(Curve)) : base.Reach;

    protected override int Surroundings => Next.IsSeen ? Next.End.GetHashCode() : 0;

    private SKPath Curve => Next.EndsInside ? BendCurve.Down(Bounds, Next.End) : BendCurve.FromName(Bounds, Next.End);

    public override string Describe() => $"{pill.Text}{(choice > 0 ? " chosen" : "")}{Next.Describe()}";

    /// <summary>Is not there before somebody introduces it.</summary>
    public void Hide()
    {
        Next.Set(null);
        Alpha = 0;
    }

    /// <summary>First comes the name, then its arrow.</summary>
    public Animation Introduce(ListNode node) => this.FadeTo(1).Then(Next.Aim(node));

    /// <summary>Lets the name stand out.</summary>
    public Animation Choose() => this.Go(static at => ref at.choice, 1, ChoiceTime);

    protected override void Draw(SKCanvas canvas)
    {
        if (Next.IsSeen)
            Next.Draw(canvas, Curve);
        pill.Draw(canvas, Vector2.Zero, Color.Lerp(Palette.Ink, Palette.Link, choice), Palette.Paper);
    }
}
