namespace Merovane.Engine;

/// <summary>
/// The fonts of a folder by name, the fallback fonts behind them, and the texts laid out with them.
/// Each world has one of its own.
/// </summary>
public sealed class FontLibrary
{
    private readonly string folder;
    private readonly Dictionary<string, FontFace?> faces = [];
    private readonly List<FontFace> fallbacks;
    private readonly RecentCache<(string, TextStyle, float, float), TextLayout> layouts = new(1000);
    private readonly Typesetter typesetter;

    /// <summary>Reads nothing yet: a font costs its time when its first text is laid out.</summary>
    public FontLibrary(string folder, params IEnumerable<string> fallbacks)
    {
        this.folder = folder;
        this.fallbacks = [.. fallbacks.Select(Get)];
        typesetter = new Typesetter(this);
    }

    /// <summary>Raised when a fallback font comes or goes: what is on the screen may look different now.</summary>
    public event Action? Changed;

    /// <summary>Searched in this order for the characters that a text's own font lacks.</summary>
    public IReadOnlyList<FontFace> Fallbacks => fallbacks;

    /// <summary>Adds a font at the end, or before one that is there.</summary>
    public void AddFallback(FontFace face, FontFace? before = null)
    {
        if (fallbacks.Contains(face))
            return;
        fallbacks.Insert(before is null ? fallbacks.Count : fallbacks.IndexOf(before), face);
        Refresh();
    }

    public void RemoveFallback(FontFace face)
    {
        if (fallbacks.Remove(face))
            Refresh();
    }

    /// <summary>
    /// The font "Lora-Bold SDF" lies in the file "Lora-Bold SDF.ttf". One that is missing names itself in the error and is looked for again
    /// the next time: a folder on the network may be out of reach for a moment.
    /// </summary>
    internal FontFace Get(string name) => faces.GetValueOrDefault(name) ?? Load(name) ?? throw new FileNotFoundException($"Font not found: {name} in {folder}");

    /// <summary>
    /// The text set within a width and a height; what does not fit into the height ends in an ellipsis.
    /// Asking again for the same text costs a look-up, so callers need not keep the answer.
    /// </summary>
    public TextLayout Layout(string text, TextStyle style, float maxWidth = float.PositiveInfinity, float maxHeight = float.PositiveInfinity)
    {
        var key = (text, style, maxWidth, maxHeight);
        return layouts.Find(key) ?? layouts.Add(key, typesetter.Set(text, style, maxWidth, maxHeight));
    }

    /// <summary>The face of the same family in this weight and slope, or the given one with both put on.</summary>
    internal StyledFace Style(FontFace face, string weight, bool isItalic)
    {
        var match = weight == face.Weight ? face : Find($"{face.Family}-{weight} SDF") ?? face;
        if (isItalic && weight == "Regular" && Find($"{face.Family}-Italic SDF") is { } italic)
            return new StyledFace(italic, false, false);
        return new StyledFace(match, weight != "Regular" && match.Weight == "Regular", isItalic);
    }

    private FontFace? Find(string name) => faces.TryGetValue(name, out var known) ? known : Load(name);

    private FontFace? Load(string name)
    {
        var file = Path.Combine(folder, name + ".ttf");
        return faces[name] = File.Exists(file) ? FontFace.FromFile(file) : null;
    }

    private void Refresh()
    {
        layouts.Clear();
        Changed?.Invoke();
    }
}
