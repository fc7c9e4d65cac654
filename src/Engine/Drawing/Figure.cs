using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A look of several parts that fades as one picture: nothing shines through the part that lies over it.</summary>
public abstract class Figure : Renderer
{
    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha >= 1)
        {
            Draw(canvas);
            return;
        }
        canvas.SaveLayer(Reach.ToSkia(), Paints.Layer(alpha));
        Draw(canvas);
        canvas.Restore();
    }

    /// <summary>Draws the look as it is when nothing of it has faded.</summary>
    protected abstract void Draw(SKCanvas canvas);
}
