using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A drawing from the program's pictures, fitted into its object's box.</summary>
public sealed class Picture : Figure
{
    private string source = "";
    private Color? tint;
    private float? lineWidth;

    /// <summary>The name of the drawing, for example "Icons/next".</summary>
    public string Source { get => source; set => this.Change(static at => ref at.source, value); }

    /// <summary>One colour for all of it; without one it keeps its own.</summary>
    public Color? Tint { get => tint; set => this.Change(static at => ref at.tint, value); }

    /// <summary>One width for all lines, in units of the drawing; small icons want stronger ones.</summary>
    public float? LineWidth { get => lineWidth; set => this.Change(static at => ref at.lineWidth, value); }

    protected internal override Box Reach => Bounds.Grown(1);

    protected override void Draw(SKCanvas canvas)
    {
        if (source == "")
            return;
        var (picture, size) = World.Current.Service<PictureLibrary>().Get(source, tint, lineWidth);
        var box = Bounds;
        var scale = MathF.Min(box.Width / size.X, box.Height / size.Y);
        canvas.Translate(box.Middle.X - size.X * scale / 2, box.Middle.Y - size.Y * scale / 2);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
    }

    public override string Describe() => $"{source} {tint}";
}
