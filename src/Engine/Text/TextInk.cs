using System.Runtime.InteropServices;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>What a layout draws: one set of glyphs for each colour, and the marks behind them.</summary>
internal sealed class TextInk
{
    private readonly List<(SKTextBlob Glyphs, Color? Color)> letters = [];
    private readonly List<TextMark> marks = [];

    public TextInk(ShapedText text, List<GlyphLine> lines, TextLine[] places, float size)
    {
        var builders = new Dictionary<Color, SKTextBlobBuilder>();
        using var plain = new SKTextBlobBuilder();
        var glyphs = new List<ushort>();
        var points = new List<SKPoint>();
        for (var i = 0; i < lines.Count; i++)
        {
            var (x, baseline) = (places[i].Left, places[i].Baseline);
            for (var g = lines[i].Start; g < lines[i].End; g++)
            {
                var glyph = text.Glyphs[g];
                var run = text.Runs[glyph.Run];
                glyphs.Add(glyph.Id);
                points.Add(new SKPoint(x + glyph.X * size, baseline + glyph.Y * size));
                var next = x + glyph.Advance * size;
                if (run.Format.Mark is { } mark)
                    TextMark.Add(marks, mark, x, next, baseline, run.Format.Scale * size);
                x = next;
                if (g + 1 == lines[i].End || text.Glyphs[g + 1].Run != glyph.Run)
                    Finish(run);
            }
        }
        Keep(plain, null);
        foreach (var (color, builder) in builders)
        {
            Keep(builder, color);
            builder.Dispose();
        }

        void Finish(GlyphRun run)
        {
            var builder = plain;
            if (run.Format.Color is { } color && !builders.TryGetValue(color, out builder))
                builders.Add(color, builder = new SKTextBlobBuilder());
            using var font = run.Face.ToSkia(run.Format.Scale * size);
            builder.AddPositionedRun(CollectionsMarshal.AsSpan(glyphs), font, CollectionsMarshal.AsSpan(points));
            glyphs.Clear();
            points.Clear();
        }

        void Keep(SKTextBlobBuilder builder, Color? color)
        {
            if (builder.Build() is { } blob)
                letters.Add((blob, color));
        }
    }

    public void Draw(SKCanvas canvas, float x, float y, Color color, float alpha)
    {
        foreach (var mark in marks)
            mark.Draw(canvas, x, y, color.A * alpha);
        foreach (var (glyphs, own) in letters)
            canvas.DrawText(glyphs, x, y, Paints.Fill(own?.Faded(color.A) ?? color, alpha));
    }
}
