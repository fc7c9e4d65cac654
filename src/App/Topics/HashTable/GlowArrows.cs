using SkiaSharp;

namespace Merovane.App.Topics.HashTable;

/// <summary>Two arrows beside the key that say once: look, this is where the key goes in. They are no part of what happens, so no way back brings them.</summary>
public sealed class GlowArrows : Figure
{
    private const float Distance = 78;
    private const float Length = 17;
    private const float Swing = 3;
    private const float Pace = 0.6f;
    private const float ShownTime = 2;
    private const float HideTime = 0.67f;

    private bool wereShown;

    public GlowArrows()
    {
        Position = HashFunction.Place + (0, 0, -0.3f);
        Alpha = 0;
    }

    public override Box Bounds => new Box(0, 0, 0, 0).Grown(Distance + Length + Swing);

    public override string Describe() => "glow arrows";

    /// <summary>Lets them shake for two seconds, the first time only.</summary>
    public void Animate()
    {
        if (wereShown)
            return;
        wereShown = true;
        this.FadeTo(1).Play();
        this.FadeTo(0).After(this, ShownTime).Play();
    }

    public void Hide() => this.FadeTo(0, HideTime).Play();

    protected override void Draw(SKCanvas canvas)
    {
        var tip = Distance + Swing * MathF.Sin(World.Current.TickCount * Pace);
        foreach (var side in new[] { -1, 1 })
        {
            using var path = new SKPathBuilder();
            path.AddPoly([new(side * tip, 0), new(side * (tip + Length), -16), new(side * (tip + Length), 16)], close: true);
            using var arrow = path.Detach();
            canvas.DrawPath(arrow, Paints.Stroke(Palette.Ink, 1, 4));
            canvas.DrawPath(arrow, Paints.Fill(Palette.Look));
        }
        DrawAgainIn(1);
    }
}
