namespace Merovane.App;

/// <summary>The font that one language needs beyond those that are always there.</summary>
public sealed class FontAssetParams(FontAssetKey assetKey)
{
    public string AssetKeyValue => field ??= FontKeyStrings.ValueOf(assetKey);

    public string FallbackMarkerValue => field ??= FontKeyStrings.ValueOf(FontKeyStrings.ToFallbackMarker(assetKey));

    public TranslationLanguage Language => FontKeyStrings.ToLanguage(assetKey);
}
