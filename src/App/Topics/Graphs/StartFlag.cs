using SkiaSharp;

namespace Merovane.App.Topics.Graphs;

/// <summary>An ink pill with a flag that names a vertex: here a way starts, there it shall end. Its middle lies on its object.</summary>
public sealed class StartFlag : Figure
{
    private const float Height = 40;
    private const float LargestWidth = 116;
    private const float IconSize = 24;
    private const float IconLeft = 12;
    private const float TextLeft = 42;
    private const float TextRight = 16;
    private const float SmallestLetters = 18 / 22f;

    public required string Text { get; init; }

    /// <summary>The name of the icon among the program's pictures.</summary>
    public string Icon { get; init; } = "flag-start";

    public override Box Bounds
    {
        get
        {
            var width = TextLeft + LetterScale * Layout.Width + TextRight;
            return new(-width / 2, -Height / 2, width, Height);
        }
    }

    private TextLayout Layout => TextRoles.Pointer.Layout(Text);

    /// <summary>A long word gets smaller.</summary>
    private float LetterScale => Math.Clamp((LargestWidth - TextLeft - TextRight) / Layout.Width, SmallestLetters, 1);

    public override string Describe() => $"flag \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        var box = Bounds;
        box.Draw(canvas, Height / 2, Paints.Fill(Palette.Ink));
        var (icon, size) = World.Current.Service<PictureLibrary>().Get($"Icons/{Icon}", Palette.Paper, 6);
        canvas.Save();
        canvas.Translate(box.X + IconLeft, -IconSize / 2);
        canvas.Scale(IconSize / size.X);
        canvas.DrawPicture(icon);
        canvas.Restore();
        canvas.Translate(box.X + TextLeft + LetterScale * Layout.Width / 2, 0);
        canvas.Scale(LetterScale);
        Layout.Draw(canvas, 0, 0, Palette.Paper);
    }
}
