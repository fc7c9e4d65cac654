using SkiaSharp;

namespace Merovane.Engine;

/// <summary>
/// A look of several parts that fades as one picture: nothing shines through the part that lies over it.
/// As long as it stays as it is, its pixels are kept, and to fade it or what lies behind it takes little time.
/// </summary>
public abstract class Figure : Renderer
{
    // In square units. To copy more pixels takes as long as to draw them.
    private const float LargestCopy = 20_000;

    private Sprite? sprite;

    internal override int KeptPixels => sprite?.Area ?? 0;

    /// <summary>The room of what fades as one picture. More may be drawn around it.</summary>
    protected virtual Box FadingRoom => Reach;

    /// <summary>Whether its pixels are copied faster than it is drawn when nothing of it has faded.</summary>
    private protected virtual bool IsWorthKeeping => FadingRoom.Area < LargestCopy;

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (IsSteady && (alpha < 1 || IsWorthKeeping) && (sprite is not null || World.Current.MayKeepAnother()))
            DrawSprite(canvas, alpha);
        else if (alpha >= 1)
            Draw(canvas);
        else
        {
            canvas.SaveLayer(FadingRoom.ToSkia(), Paints.Layer(alpha));
            Draw(canvas);
            canvas.Restore();
        }
    }

    /// <summary>Draws the look as it is when nothing of it has faded.</summary>
    protected abstract void Draw(SKCanvas canvas);

    internal override void Forget()
    {
        sprite?.Dispose();
        sprite = null;
    }

    private void DrawSprite(SKCanvas canvas, float alpha)
    {
        var matrix = canvas.TotalMatrix;
        if (sprite?.TryDraw(canvas, matrix, alpha) == true)
            return;
        Forget();
        sprite = new Sprite(matrix, FadingRoom, Draw);
        sprite.TryDraw(canvas, matrix, alpha);
    }
}
