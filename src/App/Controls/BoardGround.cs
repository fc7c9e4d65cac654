using SkiaSharp;

namespace Merovane.App;

/// <summary>The empty board behind everything. It hears only the clicks that nothing else takes.</summary>
public sealed class BoardGround(Action clicked) : Figure, IPointerTarget
{
    public override string Describe() => "ground";

    bool IPointerTarget.Contains(Vector2 point, Box box) => true;

    void IPointerTarget.OnClick() => clicked();

    protected override void Draw(SKCanvas canvas) { }
}
