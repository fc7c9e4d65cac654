using SkiaSharp;

namespace Merovane.App.Topics.StackLesson;

/// <summary>Grows from one edge of the window to the other while a page is loaded.</summary>
internal sealed class LoadingBar : Figure
{
    private const float FullWidth = 640;
    private const float Height = 6;

    private float share;

    public LoadingBar() => Alpha = 0;

    public override Box Bounds => new(-FullWidth / 2, -Height / 2, FullWidth * share, Height);

    public Animation Run(float seconds) => Animations.AtOnce(() => this.Change(static at => ref at.share, 0f))
        .Then(Animations.Together(this.FadeTo(1), this.Go(static at => ref at.share, 1f, seconds)))
        .Then(() => Alpha = 0);

    public override string Describe() => $"loading {share:F2}";

    protected override void Draw(SKCanvas canvas) => canvas.DrawRect(Bounds.ToSkia(), Paints.Fill(Palette.Blue));
}
