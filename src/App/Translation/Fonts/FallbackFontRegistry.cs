namespace Merovane.App;

/// <summary>Shows a font to every text of the program, for the characters that the text's own font lacks.</summary>
public static class FallbackFontRegistry
{
    private static FontLibrary Fonts => World.Current.Service<FontLibrary>();

    /// <summary>The small fonts with the names of languages come last: a text is not to be written in two of them.</summary>
    public static void AddFallback(FontFace font) =>
        Fonts.AddFallback(font, Fonts.Fallbacks.FirstOrDefault(static small => small.Name.StartsWith("LanguageNames", StringComparison.Ordinal)));

    /// <summary>Takes back every font with the marker in its name, upper or lower case.</summary>
    public static void RemoveByMarker(string? marker)
    {
        if (string.IsNullOrEmpty(marker))
            return;
        foreach (var font in Fonts.Fallbacks.Where(font => font.Name.Contains(marker, StringComparison.OrdinalIgnoreCase)).ToList())
            Fonts.RemoveFallback(font);
    }
}
