using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>
/// Reads the drawings of this program, a small part of SVG: groups, paths, circles, ellipses and rectangles
/// with plain fills and strokes. A full reader would cost more time at start than everything else together.
/// </summary>
internal sealed class PictureReader(XmlReader drawing, SKCanvas canvas, Color? tint, float? lineWidth)
{
    /// <summary>What a shape takes from the groups around it.</summary>
    private sealed record Style(string Fill, string Stroke, float Width, string Cap, string Join)
    {
        public static readonly Style Default = new("#000000", "none", 1, "butt", "miter");
    }

    /// <summary>Reads a drawing; a tint replaces its colours, a line width those of its lines.</summary>
    public static SKPicture Read(XmlReader drawing, Color? tint, float? lineWidth, out Vector2 size)
    {
        drawing.MoveToContent();
        size = (Number(drawing, "width"), Number(drawing, "height"));
        using var recorder = new SKPictureRecorder();
        new PictureReader(drawing, recorder.BeginRecording(new SKRect(0, 0, size.X, size.Y)), tint, lineWidth).DrawAll(Style.Default);
        return recorder.EndRecording();
    }

    /// <summary>Draws everything within the element that has been reached.</summary>
    private void DrawAll(Style outer)
    {
        if (drawing.IsEmptyElement)
            return;
        var depth = drawing.Depth;
        while (drawing.Read() && drawing.Depth > depth)
            if (drawing.NodeType == XmlNodeType.Element)
                Draw(Inherit(outer));
    }

    private void Draw(Style style)
    {
        canvas.Save();
        if (drawing.GetAttribute("transform") is { } transform)
            Transform(transform);
        if (drawing.Name == "g")
            DrawAll(style);
        else
            Paint(Outline(), style);
        canvas.Restore();
    }

    private void Paint(SKPath outline, Style style)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (style.Fill != "none")
        {
            paint.Color = Tinted(style.Fill, Number("fill-opacity", 1));
            canvas.DrawPath(outline, paint);
        }
        if (style.Stroke == "none")
            return;
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Tinted(style.Stroke, Number("stroke-opacity", 1));
        paint.StrokeWidth = lineWidth ?? style.Width;
        paint.StrokeCap = style.Cap == "round" ? SKStrokeCap.Round : SKStrokeCap.Butt;
        paint.StrokeJoin = style.Join == "round" ? SKStrokeJoin.Round : SKStrokeJoin.Miter;
        if (drawing.GetAttribute("stroke-dasharray") is { } dashes)
            paint.PathEffect = SKPathEffect.CreateDash(Numbers(dashes), 0);
        canvas.DrawPath(outline, paint);
    }

    private SKColor Tinted(string color, float opacity) => (tint ?? Color.FromHex(color)).Faded(opacity).ToSkia();

    private Style Inherit(Style outer) => new(
        drawing.GetAttribute("fill") ?? outer.Fill,
        drawing.GetAttribute("stroke") ?? outer.Stroke,
        Number("stroke-width", outer.Width),
        drawing.GetAttribute("stroke-linecap") ?? outer.Cap,
        drawing.GetAttribute("stroke-linejoin") ?? outer.Join);

    private SKPath Outline()
    {
        if (drawing.Name == "path")
            return SKPath.ParseSvgPathData(drawing.GetAttribute("d"));
        using var path = new SKPathBuilder();
        float x = Number("cx"), y = Number("cy");
        switch (drawing.Name)
        {
            case "circle":
                path.AddCircle(x, y, Number("r"));
                break;
            case "ellipse":
                float rx = Number("rx"), ry = Number("ry");
                path.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
                break;
            case "rect":
                var corner = Number("rx");
                path.AddRoundRect(SKRect.Create(Number("x"), Number("y"), Number("width"), Number("height")), corner, corner);
                break;
            default:
                throw new FormatException($"A drawing may not hold the element \"{drawing.Name}\"");
        }
        return path.Detach();
    }

    private void Transform(string transform)
    {
        if (!transform.StartsWith("translate(", StringComparison.Ordinal))
            throw new FormatException($"A drawing may not be changed by \"{transform}\"");
        var way = Numbers(transform["translate(".Length..^1]);
        canvas.Translate(way[0], way[1]);
    }

    private float Number(string name, float missing = 0) => Number(drawing, name, missing);

    private static float Number(XmlReader element, string name, float missing = 0) =>
        element.GetAttribute(name) is { } number ? float.Parse(number, CultureInfo.InvariantCulture) : missing;

    private static float[] Numbers(string text) => text
        .Split([',', ' '], StringSplitOptions.RemoveEmptyEntries)
        .Select(number => float.Parse(number, CultureInfo.InvariantCulture))
        .ToArray();
}
