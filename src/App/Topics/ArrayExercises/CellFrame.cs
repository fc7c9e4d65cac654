using SkiaSharp;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>A frame around a place: yellow where the learner looks, green where something was found, plain with a warning where nothing can be done.</summary>
public sealed class CellFrame : Figure
{
    private const float Radius = 14;
    private const float BandWidth = 6.5f;
    private const float LineWidth = 2.5f;
    private const float WarningGap = 6;

    public CellFrame()
    {
        Color = Palette.Look;
        Alpha = 0;
    }

    public bool IsWarning { get; init; }

    protected override Box Reach => Bounds.Grown(24);

    public override string Describe() => $"frame {Color}";

    protected override void Draw(SKCanvas canvas)
    {
        if (IsWarning)
        {
            DrawRing(canvas, WarningGap, 4, Palette.Ink);
            Badge.NotAllowed.Draw(canvas, (Bounds.Right - 4, Bounds.Y + 2));
            return;
        }
        DrawRing(canvas, BandWidth / 2, BandWidth, Color);
        DrawRing(canvas, BandWidth + LineWidth / 2, LineWidth, Palette.Ink);
    }

    private void DrawRing(SKCanvas canvas, float distance, float width, Color color) =>
        Bounds.Grown(distance).Draw(canvas, Radius + distance, Paints.Stroke(color, 1, width));
}
