using SkiaSharp;

namespace Merovane.App.Topics.StackLesson;

/// <summary>A ring that grows from a button when it is pressed. What the press does begins when the ring has gone.</summary>
internal sealed class ClickRing : Figure
{
    private const float Radius = 40;
    private const float LineWidth = 6;
    private const float FadeTime = 0.375f;
    private const float LastGrowth = 1.24f;

    private float growth;

    public ClickRing()
    {
        Color = Palette.Blue;
        Alpha = 0;
    }

    public override Box Bounds => new Box(0, 0, 0, 0).Grown(growth * Radius + LineWidth);

    public Animation Press() => done =>
    {
        this.Change(static at => ref at.growth, 0.1f);
        Animations.Together(this.FadeTo(1, FadeTime).Then(this.FadeTo(0, FadeTime)), this.Go(static at => ref at.growth, LastGrowth, 2 * FadeTime))(done);
    };

    public override string Describe() => "click ring";

    protected override void Draw(SKCanvas canvas) => canvas.DrawCircle(0, 0, growth * Radius, Paints.Stroke(Color, 1, LineWidth));
}
