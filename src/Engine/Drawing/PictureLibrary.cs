using System.Xml;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>The drawings of a folder by name, read when they are first seen and kept, once for each tint and line width.</summary>
public sealed class PictureLibrary(string folder)
{
    private readonly Dictionary<(string Name, Color? Tint, float? LineWidth), (SKPicture Picture, Vector2 Size)> pictures = [];

    /// <summary>The size in which a drawing was made.</summary>
    public Vector2 SizeOf(string name) => Get(name, null).Size;

    /// <summary>A drawing as pixels, for whoever outside the stage wants to show it.</summary>
    public SKBitmap Draw(string name)
    {
        var (picture, size) = Get(name, null);
        var bitmap = new SKBitmap((int)size.X, (int)size.Y);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.DrawPicture(picture);
        return bitmap;
    }

    /// <summary>The drawing "Icons/next" lies in the file Icons/next.svg; one that is missing names itself in the error.</summary>
    public (SKPicture Picture, Vector2 Size) Get(string name, Color? tint, float? lineWidth = null)
    {
        if (pictures.TryGetValue((name, tint, lineWidth), out var known))
            return known;
        var file = Path.Combine(folder, name + ".svg");
        if (!File.Exists(file))
            throw new FileNotFoundException($"Picture not found: {name}");
        // Opened here: a reader that is given the path takes it for an address, and "%20" in a folder's name for a space.
        using var content = File.OpenRead(file);
        using var drawing = XmlReader.Create(content);
        var picture = PictureReader.Read(drawing, tint, lineWidth, out var size);
        return pictures[(name, tint, lineWidth)] = (picture, size);
    }
}
