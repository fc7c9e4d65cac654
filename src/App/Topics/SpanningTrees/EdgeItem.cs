using Merovane.App.Topics.Graphs;
using SkiaSharp;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>An edge that waits in the queue: its name, and its weight on a tint from green for light to red for heavy.</summary>
public sealed class EdgeItem : Figure
{
    private const float Radius = 10;
    private const float WeightWidth = 64;
    private const float Heaviest = 98;

    private readonly string name;

    public EdgeItem(GraphEdge edge, string name)
    {
        (Edge, this.name) = (edge, name);
        Size = (160, 36);
        Object.Attach(new ShakeComponent());
    }

    public GraphEdge Edge { get; }

    /// <summary>From red over yellow to green, all of the same lightness.</summary>
    private Color Tint
    {
        get
        {
            var hue = 2 * Math.Clamp((Heaviest - Edge.Weight) / Heaviest, 0, 1);
            return new(MathF.Min(1, 1.5f - hue / 2), MathF.Min(1, 0.5f + hue / 2), 0.5f);
        }
    }

    public override string Describe() => $"edge {name} {Edge.Weight}";

    protected override void Draw(SKCanvas canvas)
    {
        var box = Bounds;
        var weight = box with { X = box.Right - WeightWidth, Width = WeightWidth };
        Shadows.Lip.Draw(canvas, box, Radius);
        box.Draw(canvas, Radius, Paints.Fill(Palette.Paper));
        RoundBox.DrawField(canvas, weight, box, Radius, Paints.Fill(Tint));
        Write(name, TextRoles.QueuedEdge, box with { Width = box.Width - WeightWidth });
        Write(AppUtils.NumberText(Edge.Weight), TextRoles.QueuedWeight, weight);

        void Write(string text, TextStyle style, Box room) => style.Layout(text).Draw(canvas, room.Middle.X, room.Middle.Y, Palette.Ink);
    }
}
