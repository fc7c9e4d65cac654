using SkiaSharp;

namespace Merovane.App;

/// <summary>A letter or a small number on a disc of its own, as a node carries it. More than one character makes it a pill.</summary>
internal sealed record NodeMark(string Text, Color Color)
{
    /// <summary>The diameter of the disc where there is room.</summary>
    public const float Size = 33;

    private const float RimWidth = 3;
    private const float PillLength = 1.36f;

    /// <summary>The room that it takes around its middle, with a disc of this diameter.</summary>
    public Box GetRoom(Vector2 middle, float size)
    {
        var length = Text.Length > 1 ? PillLength * size : size;
        return new(middle.X - length / 2, middle.Y - size / 2, length, size);
    }

    /// <param name="scale">Grows with the mark as it comes.</param>
    public void Draw(SKCanvas canvas, Vector2 middle, float scale = 1, float size = Size)
    {
        // On a smaller disc the rim gives up its width sooner than the letter its size.
        var missing = Size - size;
        var rim = RimWidth - missing / 9;
        var box = GetRoom(default, size);
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(scale);
        box.Draw(canvas, size / 2, Paints.Fill(Palette.Paper));
        box.Grown(-rim).Draw(canvas, size / 2 - rim, Paints.Fill(Color));
        canvas.Scale(1 - missing / 90);
        TextRoles.NodeMark.Layout(Text).Draw(canvas, 0, 0, Palette.InkOn(Color));
        canvas.Restore();
    }
}
