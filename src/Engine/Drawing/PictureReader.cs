using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>
/// Reads the drawings of this program, a small part of SVG: groups, paths, circles, ellipses and rectangles
/// with plain fills and strokes. A full reader would cost more time at start than everything else together.
/// </summary>
internal sealed class PictureReader(SKCanvas canvas, Color? tint, float? lineWidth)
{
    /// <summary>What a shape takes from the groups around it.</summary>
    private sealed record Style(string Fill, string Stroke, float Width, string Cap, string Join)
    {
        public static readonly Style Default = new("#000000", "none", 1, "butt", "miter");
    }

    /// <summary>Reads a drawing; a tint replaces its colours, a line width those of its lines.</summary>
    public static SKPicture Read(XElement drawing, Color? tint, float? lineWidth, out Vector2 size)
    {
        size = (Number(drawing, "width"), Number(drawing, "height"));
        using var recorder = new SKPictureRecorder();
        new PictureReader(recorder.BeginRecording(new SKRect(0, 0, size.X, size.Y)), tint, lineWidth).DrawAll(drawing, Style.Default);
        return recorder.EndRecording();
    }

    private void DrawAll(XElement group, Style outer)
    {
        foreach (var element in group.Elements())
            Draw(element, Inherit(element, outer));
    }

    private void Draw(XElement element, Style style)
    {
        canvas.Save();
        if (element.Attribute("transform")?.Value is { } transform)
            Transform(transform);
        if (element.Name.LocalName == "g")
            DrawAll(element, style);
        else
            Paint(element, Outline(element), style);
        canvas.Restore();
    }

    private void Paint(XElement element, SKPath outline, Style style)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (style.Fill != "none")
        {
            paint.Color = Tinted(style.Fill, Number(element, "fill-opacity", 1));
            canvas.DrawPath(outline, paint);
        }
        if (style.Stroke == "none")
            return;
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Tinted(style.Stroke, Number(element, "stroke-opacity", 1));
        paint.StrokeWidth = lineWidth ?? style.Width;
        paint.StrokeCap = Enum.Parse<SKStrokeCap>(style.Cap, ignoreCase: true);
        paint.StrokeJoin = Enum.Parse<SKStrokeJoin>(style.Join, ignoreCase: true);
        if (element.Attribute("stroke-dasharray")?.Value is { } dashes)
            paint.PathEffect = SKPathEffect.CreateDash(Numbers(dashes), 0);
        canvas.DrawPath(outline, paint);
    }

    private SKColor Tinted(string color, float opacity) => (tint ?? Color.FromHex(color)).Faded(opacity).ToSkia();

    private static Style Inherit(XElement element, Style outer) => new(
        element.Attribute("fill")?.Value ?? outer.Fill,
        element.Attribute("stroke")?.Value ?? outer.Stroke,
        Number(element, "stroke-width", outer.Width),
        element.Attribute("stroke-linecap")?.Value ?? outer.Cap,
        element.Attribute("stroke-linejoin")?.Value ?? outer.Join);

    private static SKPath Outline(XElement element)
    {
        if (element.Name.LocalName == "path")
            return SKPath.ParseSvgPathData(element.Attribute("d")!.Value);
        using var path = new SKPathBuilder();
        float x = Number(element, "cx"), y = Number(element, "cy");
        switch (element.Name.LocalName)
        {
            case "circle":
                path.AddCircle(x, y, Number(element, "r"));
                break;
            case "ellipse":
                float rx = Number(element, "rx"), ry = Number(element, "ry");
                path.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
                break;
            case "rect":
                var corner = Number(element, "rx");
                path.AddRoundRect(SKRect.Create(Number(element, "x"), Number(element, "y"), Number(element, "width"), Number(element, "height")), corner, corner);
                break;
            default:
                throw new FormatException($"A drawing may not hold the element \"{element.Name.LocalName}\"");
        }
        return path.Detach();
    }

    private void Transform(string transform)
    {
        foreach (var step in transform.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = step.IndexOf('(');
            var values = Numbers(step[(open + 1)..]);
            switch (step[..open].Trim(' ', ','))
            {
                case "translate":
                    canvas.Translate(values[0], values.ElementAtOrDefault(1));
                    break;
                case "scale":
                    canvas.Scale(values[0], values.Length > 1 ? values[1] : values[0]);
                    break;
                case "rotate":
                    canvas.RotateDegrees(values[0], values.ElementAtOrDefault(1), values.ElementAtOrDefault(2));
                    break;
                default:
                    throw new FormatException($"A drawing may not be moved by \"{step}\"");
            }
        }
    }

    private static float Number(XElement element, string name, float missing = 0) =>
        element.Attribute(name) is { } attribute ? float.Parse(attribute.Value, CultureInfo.InvariantCulture) : missing;

    private static float[] Numbers(string text) => text
        .Split([',', ' '], StringSplitOptions.RemoveEmptyEntries)
        .Select(number => float.Parse(number, CultureInfo.InvariantCulture))
        .ToArray();
}
