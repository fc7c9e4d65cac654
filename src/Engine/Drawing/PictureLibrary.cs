using System.Collections.Concurrent;
using System.Xml;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>The drawings of a folder by name, read when they are first seen and kept, once for each tint and line width.</summary>
public sealed class PictureLibrary(string folder)
{
    private readonly ConcurrentDictionary<(string Name, Color? Tint, float? LineWidth), (SKPicture Picture, Vector2 Size)> pictures = [];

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
    public (SKPicture Picture, Vector2 Size) Get(string name, Color? tint, float? lineWidth = null) =>
        pictures.GetOrAdd((name, tint, lineWidth), Read);

    private (SKPicture, Vector2) Read((string Name, Color? Tint, float? LineWidth) key)
    {
        var file = Path.Combine(folder, key.Name + ".svg");
        if (!File.Exists(file))
            throw new FileNotFoundException($"Picture not found: {key.Name}");
        using var drawing = XmlReader.Create(file);
        var picture = PictureReader.Read(drawing, key.Tint, key.LineWidth, out var size);
        return (picture, size);
    }
}
