using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Merovane.Engine;

/// <summary>
/// The tags that a text may hold: b, i, color, mark, size, font, indent and line-indent. Closing tags may cross.
/// Everything else in angle brackets is text, a generic type or a comparison for example.
/// </summary>
public static partial class TextMarkup
{
    /// <summary>The text as it reads on the screen, without its tags.</summary>
    public static string Strip(string text, bool isCode = false) => Tag().Replace(text, tag => IsMarkup(tag, isCode) ? "" : tag.Value);

    /// <summary>Parts a text into its characters and the spans of equal format that cover them.</summary>
    internal static (string Text, List<TextSpan> Spans) Parse(string text, TextStyle style)
    {
        text = text.Replace("\r", "").Replace("\t", "    ");
        var format = new TextFormat(style.Font, style.IsBold);
        if (style.IsPlain || !text.Contains('<'))
            return (text, [new TextSpan(0, text.Length, format)]);

        var characters = new StringBuilder(text.Length);
        var spans = new List<TextSpan>();
        var open = new List<(string Kind, string Value)>();
        var read = 0;
        var current = format;
        foreach (var tag in Tag().Matches(text).Where(tag => IsMarkup(tag, style.IsCode)))
        {
            AddSpan(tag.Index);
            read = tag.Index + tag.Length;
            var kind = tag.Groups["kind"].Value;
            if (tag.Groups["close"].Success)
                Close(kind);
            else
                open.Add((kind, tag.Groups["value"].Value));
            current = open.Aggregate(format, Apply);
        }
        AddSpan(text.Length);
        return (characters.ToString(), spans);

        void AddSpan(int end)
        {
            var start = spans.Count > 0 ? spans[^1].End : 0;
            characters.Append(text, read, end - read);
            if (characters.Length > start)
                spans.Add(new TextSpan(start, characters.Length, current));
        }

        void Close(string kind)
        {
            var last = open.FindLastIndex(each => each.Kind == kind);
            if (last >= 0)
                open.RemoveAt(last);
        }
    }

    private static bool IsMarkup(Match tag, bool isCode) => !isCode || tag.Groups["kind"].Value is "color" or "mark" or "i";

    private static TextFormat Apply(TextFormat format, (string Kind, string Value) tag) => tag.Kind switch
    {
        "b" => format with { IsBold = true },
        "i" => format with { IsItalic = true },
        "font" => format with { Font = tag.Value },
        "color" => format with { Color = Color.FromHex(tag.Value) },
        "mark" => format with { Mark = Color.FromHex(tag.Value) },
        "size" => format with { Scale = Share(tag.Value) },
        "indent" => format with { Indent = Share(tag.Value) },
        _ => format with { LineIndent = Share(tag.Value) },
    };

    private static float Share(string percent) => float.Parse(percent, CultureInfo.InvariantCulture) / 100;

    [GeneratedRegex("""
        <(?:
            (?<kind>b|i)
          | (?<kind>color|mark) = "?(?<value>\#(?:[0-9a-fA-F]{8}|[0-9a-fA-F]{6}))"?
          | (?<kind>size|indent|line-indent) = (?<value>[0-9]+(?:\.[0-9]+)?)%
          | (?<kind>font) = "(?<value>[^"<>]+)"
          | (?<close>/)(?<kind>b|i|color|mark|size|font|indent|line-indent)
        )>
        """, RegexOptions.IgnorePatternWhitespace | RegexOptions.ExplicitCapture | RegexOptions.CultureInvariant)]
    private static partial Regex Tag();
}
