using System.Collections.Concurrent;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;
using Shaper = HarfBuzzSharp.Font;

namespace Merovane.Engine;

/// <summary>One face of a font family, known by the name of its file, which is read with the first text that needs it.</summary>
public sealed class FontFace
{
    // Worlds share what is read, so the second one starts with warm glyphs.
    private static readonly ConcurrentDictionary<string, FontFace> Shared = [];

    private static readonly Feature[] OneGlyphForEachCharacter =
        [new(new Tag('l', 'i', 'g', 'a'), 0), new(new Tag('c', 'l', 'i', 'g'), 0), new(new Tag('c', 'a', 'l', 't'), 0)];

    private readonly string file;
    private Content? content;
    private SKTypeface? typeface;

    private FontFace(string file)
    {
        this.file = file;
        Name = Path.GetFileNameWithoutExtension(file);
        var parts = Name.Split('-', ' ');
        Family = parts[0];
        Weight = parts.Length > 1 && parts[1] != "Italic" ? parts[1] : "Regular";
    }

    /// <summary>"OpenSans-SemiBold SDF": the family, the weight and what kind of font asset it is.</summary>
    public string Name { get; }

    internal string Family { get; }

    internal string Weight { get; }

    internal bool IsFixedPitch => Read().IsFixedPitch;

    /// <summary>What the glyphs are drawn with; texts are laid out without it.</summary>
    internal SKTypeface Typeface => LazyInitializer.EnsureInitialized(ref typeface,
        () => SKTypeface.FromData(Read().Data) ?? throw new InvalidDataException($"Not a font: {Name}"));

    /// <summary>The measures of a line at size 1, above and below the baseline.</summary>
    internal float Ascent => Read().Ascent;

    internal float Descent => Read().Descent;

    public static FontFace FromFile(string file) => File.Exists(file)
        ? Shared.GetOrAdd(Path.GetFullPath(file), path => new FontFace(path))
        : throw new FileNotFoundException($"Font not found: {Path.GetFileNameWithoutExtension(file)}", file);

    /// <summary>Reads the file at once, to learn early whether it holds a font.</summary>
    public void Load() => _ = Typeface;

    /// <summary>Whether the font can show this character.</summary>
    internal bool Has(int character) => Read().Shaper.TryGetNominalGlyph(character, out _);

    public override string ToString() => Name;

    /// <summary>Turns the characters in the buffer into glyphs, measured at size 1 by the returned factor.</summary>
    internal float Shape(Buffer buffer)
    {
        var font = Read();
        // Code stays in columns and shows each operator as it is typed.
        font.Shaper.Shape(buffer, font.IsFixedPitch ? OneGlyphForEachCharacter : []);
        return 1f / font.UnitsPerEm;
    }

    private unsafe Content Read() => LazyInitializer.EnsureInitialized(ref content, () =>
    {
        // Kept in memory: a mapped file could not be replaced by a newer download.
        using var stream = File.OpenRead(file);
        var data = SKData.Create((int)stream.Length);
        stream.ReadExactly(new Span<byte>((void*)data.Data, (int)data.Size));
        using var blob = new Blob(data.Data, (int)data.Size, MemoryMode.ReadOnly);
        using var face = new Face(blob, 0);
        var unit = face.UnitsPerEm;
        var shaper = new Shaper(face);
        shaper.SetScale(unit, unit);
        shaper.SetFunctionsOpenType();
        shaper.TryGetHorizontalFontExtents(out var extents);
        return new Content(data, shaper, unit, (float)extents.Ascender / unit, -(float)extents.Descender / unit, IsFixed(face));
    });

    /// <summary>The table of notes for printers says so, behind four numbers.</summary>
    private static bool IsFixed(Face face)
    {
        using var notes = face.ReferenceTable(new Tag('p', 'o', 's', 't'));
        return notes.Length >= 16 && notes.AsSpan()[12..16].ContainsAnyExcept((byte)0);
    }

    private sealed record Content(SKData Data, Shaper Shaper, int UnitsPerEm, float Ascent, float Descent, bool IsFixedPitch);
}
