using SkiaSharp;

namespace Merovane.App;

/// <summary>The round ground of a tree's node or a graph's vertex: its colour in a white rim, and what else says its state.</summary>
public sealed class NodeDisc : Figure
{
    private bool hasRing;
    private Badge badge;

    public NodeDisc() => Color = Palette.Paper;

    public float RimWidth { get; init; } = 4;

    /// <summary>An ink ring inside the rim, for nodes that are considered, chosen or visited.</summary>
    public bool HasRing { get => hasRing; set => this.Change(static at => ref at.hasRing, value); }

    public Badge Badge { get => badge; set => this.Change(static at => ref at.badge, value); }

    public bool HasLip { get; init; } = true;

    public override Box Bounds => Object.LocalBox;

    public override string Describe() => $"disc {Color}{(hasRing ? " ring" : "")} {badge}";

    protected override void OnCreate()
    {
        if (Size == Vector2.Zero)
            Size = (75, 75);
    }

    protected override void Draw(SKCanvas canvas)
    {
        var (box, radius) = (Bounds, Size.X / 2);
        if (HasLip)
            Shadows.Lip.Draw(canvas, box, radius);
        DrawDisc(canvas, box.Middle, radius, Palette.Paper);
        DrawDisc(canvas, box.Middle, radius - RimWidth, hasRing ? Palette.Ink : Color);
        if (hasRing)
            DrawDisc(canvas, box.Middle, radius - RimWidth - 4, Color);
        badge.Draw(canvas, badge.PlaceOn(box.Middle, radius));
    }

    private static void DrawDisc(SKCanvas canvas, Vector2 middle, float radius, Color color) =>
        canvas.DrawCircle(middle.X, middle.Y, radius, Paints.Fill(color));
}
