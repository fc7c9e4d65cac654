using System.Reflection;

namespace Merovane.App;

/// <summary>Leads from the key of a font to its texts and to its language.</summary>
public static class FontKeyStrings
{
    /// <summary>The text that a member stands for; one without a text stands for its name.</summary>
    public static string ValueOf<T>(T member) where T : struct, Enum =>
        typeof(T).GetField(member.ToString())?.GetCustomAttribute<StringValueAttribute>()?.Value ?? member.ToString();

    public static FontFallbackMarker ToFallbackMarker(FontAssetKey key) => key switch
    {
        FontAssetKey.Korean => FontFallbackMarker.Korean,
        FontAssetKey.Japanese => FontFallbackMarker.Japanese,
        FontAssetKey.ChineseSimplified => FontFallbackMarker.SimplifiedChinese,
        _ => throw new ArgumentException($"Unknown {nameof(FontAssetKey)}: {key}"),
    };

    public static TranslationLanguage ToLanguage(FontAssetKey key) => key switch
    {
        FontAssetKey.Korean => TranslationLanguage.Korean,
        FontAssetKey.Japanese => TranslationLanguage.Japanese,
        FontAssetKey.ChineseSimplified => TranslationLanguage.ChineseSimplified,
        _ => throw new ArgumentException($"Unknown {nameof(FontAssetKey)}: {key}"),
    };
}
