using System.Globalization;
using System.Text;

namespace Merovane.App;

public sealed partial class StringXmlLoader
{
    private const double BytesInMb = 1024 * 1024;

    /// <summary>What the keys and texts take up in UTF-8.</summary>
    public long GetCacheSizeInBytes() => strings.Concat(variantStrings)
        .Sum(static entry => (long)Encoding.UTF8.GetByteCount(entry.Key) + Encoding.UTF8.GetByteCount(entry.Value.Text));

    public float GetCacheSizeInMb() => (float)(GetCacheSizeInBytes() / BytesInMb);

    public string GetCacheStats() => string.Format(CultureInfo.InvariantCulture,
        "Cache Stats: {0} entries, {1:F2} MB (Strings: {2}, Language-specific: {3})",
        strings.Count + variantStrings.Count, GetCacheSizeInMb(), strings.Count, variantStrings.Count);

    public List<string> GetCacheAsStringList() => [.. Describe(strings), .. Describe(variantStrings)];

    public void DebugPrintCache()
    {
        Print("STRING CACHE", strings);
        Print("PROGRAMMING LANGUAGE CACHE", variantStrings);
        AppLog.Info(GetCacheStats());
    }

    private static IEnumerable<string> Describe(Dictionary<string, (string Text, TranslationLanguage Language)> texts) =>
        texts.Select(static entry => $"[{entry.Key}] = {entry.Value.Text}");

    private static void Print(string name, Dictionary<string, (string Text, TranslationLanguage Language)> texts)
    {
        AppLog.Info($"=== {name} CONTENTS ===");
        AppLog.Info($"Total entries: {texts.Count}");
        foreach (var line in Describe(texts))
            AppLog.Info(line);
        AppLog.Info("");
    }
}
