using System.Text.RegularExpressions;
using System.Xml;

namespace Merovane.App;

/// <summary>Reads a file of texts, whose entries keep their markup.</summary>
internal static partial class StringFile
{
    // Small files that unfold into gigabytes are no texts.
    private const int MostFromEntities = 1_000_000;

    private static readonly string[] PredefinedEntities = ["lt", "gt", "amp", "quot", "apos"];

    /// <summary>One text; a programming language marks the wording for that language.</summary>
    public readonly record struct Entry(string Key, string? ProgrammingLanguage, string Text);

    /// <summary>The entries of a file; none where it is missing or broken.</summary>
    public static List<Entry> Read(string path)
    {
        try
        {
            return Parse(File.ReadAllText(path));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or XmlException)
        {
            AppLog.Error($"Error loading XML file {path}: {failure.Message}");
            return [];
        }
    }

    public static List<Entry> Parse(string xml)
    {
        using var reader = XmlReader.Create(new StringReader(KeepUndeclared(xml)), new()
        {
            DtdProcessing = DtdProcessing.Parse,
            XmlResolver = null,
            MaxCharactersFromEntities = MostFromEntities,
            IgnoreComments = true,
        });
        var entries = new List<Entry>();
        reader.MoveToContent();
        if (reader.Name != "resources" || !reader.Read())
            return entries;
        while (reader.Depth > 0)
        {
            if (reader.NodeType != XmlNodeType.Element)
            {
                reader.Read();
                continue;
            }
            var isText = reader.Name == "string";
            var (key, language) = (reader.GetAttribute("name"), reader.GetAttribute("language"));
            var text = reader.ReadInnerXml();
            if (isText && !string.IsNullOrEmpty(key))
                entries.Add(new(key, string.IsNullOrEmpty(language) ? null : language, Unescape(text)));
        }
        return entries;
    }

    /// <summary>A reference that nothing declares is text, not a reason to refuse the whole file.</summary>
    private static string KeepUndeclared(string xml)
    {
        if (!xml.Contains('&'))
            return xml;
        var declared = EntityDeclaration().Matches(xml).Select(match => match.Groups[1].Value).Concat(PredefinedEntities).ToHashSet();
        return EntityPattern().Replace(xml, match => declared.Contains(match.Groups[1].Value) ? match.Value : "&amp;" + match.Value[1..]);
    }

    private static string Unescape(string markup) => markup
        .Replace("&lt;", "<").Replace("&gt;", ">").Replace("&amp;", "&").Replace("&quot;", "\"").Replace("&apos;", "'");

    [GeneratedRegex("&([a-zA-Z_][a-zA-Z0-9_]*);")]
    private static partial Regex EntityPattern();

    [GeneratedRegex(@"<!ENTITY\s+([^\s%]+)\s")]
    private static partial Regex EntityDeclaration();
}
