using System.Text.RegularExpressions;

namespace Merovane.Listings;

/// <summary>Marks the tokens of source code with colour placeholders, which the chosen theme replaces when the code is shown.</summary>
public static partial class SyntaxHighlighter
{
    private const string KeywordColor = "#kolor0";
    private const string NumberColor = "#kolor1";
    private const string CommentColor = "#kolor2";
    private const string MethodColor = "#kolor3";
    private const string StringColor = "#kolor4";
    private const string ConstantColor = "#kolor5";

    private const string TripleQuote = "\"\"\"";

    private static readonly Regex JavaKeywords = Words(
        "abstract continue for new switch package synchronized boolean do if private this break double implements " +
        "protected throw byte else import public throws case enum instanceof return transient catch extends int short " +
        "try char final interface static void class finally long volatile float super while true null false var");

    private static readonly Regex PythonKeywords = Words(
        "False await else import pass None break except in raise True class finally is return and continue for lambda " +
        "try as def from nonlocal while assert del global not with async elif if or yield len abs range str self");

    private static readonly HashSet<string> Constants = ["self", "None", "True", "False", "true", "false", "null", "this"];

    /// <summary>The code with its indentation removed and its tokens marked; nothing else changes.</summary>
    public static string Highlight(ProgrammingLanguage language, string snippet)
    {
        var keywords = language switch
        {
            ProgrammingLanguage.Java => JavaKeywords,
            ProgrammingLanguage.Python => PythonKeywords,
            _ => throw new NotSupportedException($"Unknown language: {language}"),
        };
        // Later rules see the elements that earlier ones have inserted, so the order matters.
        var text = HighlightStrings(RemoveIndent(snippet));
        text = HighlightCode(text, line => Mark(MethodName(), line, MethodColor));
        text = HighlightCode(text, line => Mark(Number(), line, NumberColor));
        text = HighlightCode(text, line => HighlightKeywords(keywords, line));
        text = HighlightLineComments(text);
        text = MarkComments(DocComment(), text);
        text = MarkComments(TripleQuotedString(), text);
        text = Mark(CallOrRaise(), text, KeywordColor);
        return text.TrimEnd('\r', '\n');
    }

    /// <summary>Pseudo-code with its indentation removed and its comment lines marked.</summary>
    public static string ProcessPseudoCode(string snippet) =>
        HighlightLineComments(RemoveIndent(snippet)).TrimEnd('\r', '\n');

    /// <summary>Takes the indent of the first line from every line that has it.</summary>
    public static string RemoveIndent(string text)
    {
        var indent = text.Length - text.TrimStart(' ').Length;
        return indent == 0 ? text : EachLine(text, line => Regex.Replace(line, $@"^.\s{{{indent - 1}}}", ""));
    }

    private static string HighlightStrings(string text) => OutsideTripleQuotes(text, line =>
        TripleQuotedString().IsMatch(line) || CommentLine().IsMatch(line) ? line
        : HasOnePlaceholder(line) ? HighlightFormattedString(line)
        : Mark(StringLiteral(), line, StringColor));

    private static bool HasOnePlaceholder(string line) =>
        line.Contains("f\"") && line.Count(c => c == '{') == 1 && line.Count(c => c == '}') == 1
        && line.IndexOf('{') < line.IndexOf('}');

    private static string HighlightFormattedString(string line)
    {
        var open = line.IndexOf('{') + 1;
        var close = line.IndexOf('}');
        return Mark(FormattedStringHead(), line[..open], StringColor)
            + line[open..close]
            + Mark(FormattedStringTail(), line[close..], StringColor);
    }

    private static string HighlightKeywords(Regex keywords, string line) => StringLiteral().IsMatch(line)
        ? line
        : keywords.Replace(line, word => Colorize(word.Value, Constants.Contains(word.Value) ? ConstantColor : KeywordColor));

    private static string HighlightLineComments(string text) => MarkComments(LineComment(), text);

    private static string HighlightCode(string text, Func<string, string> change) =>
        OutsideTripleQuotes(text, line => CodeLine().IsMatch(line) ? change(line) : line);

    private static string OutsideTripleQuotes(string text, Func<string, string> change)
    {
        var inBlock = false;
        return EachLine(text, line =>
        {
            var isBorder = line.Trim() == TripleQuote;
            inBlock ^= isBorder;
            return inBlock || isBorder ? line : change(line);
        });
    }

    private static string EachLine(string text, Func<string, string> change) =>
        string.Join('\n', text.Split('\n').Select(change));

    private static string Mark(Regex pattern, string text, string color) =>
        pattern.Replace(text, match => Colorize(match.Value, color));

    private static string MarkComments(Regex pattern, string text) =>
        pattern.Replace(text, match => Colorize($"<i>{match.Value}</i>", CommentColor));

    private static string Colorize(string text, string color) => $"<color=\"{color}\">{text}</color>";

    private static Regex Words(string words) => new($@"\b(?:{words.Replace(' ', '|')})\b");

    [GeneratedRegex(@"^(?!\/|\s*\*|\s*\/|\s*#|#).*")]
    private static partial Regex CodeLine();

    [GeneratedRegex(@"^(\s*(\/\/|#).*)")]
    private static partial Regex CommentLine();

    [GeneratedRegex(@"""{3}[\s\S]*?""{3}")]
    private static partial Regex TripleQuotedString();

    [GeneratedRegex(@"""(?!#|>)(.*?(?<!\\))""")]
    private static partial Regex StringLiteral();

    [GeneratedRegex(@"f""(?!#|>)(.*?(?<!\\))(?=\{)")]
    private static partial Regex FormattedStringHead();

    [GeneratedRegex(@"(?!#|>)((?<=\}).*?(?<!\\))\""")]
    private static partial Regex FormattedStringTail();

    [GeneratedRegex(@"\b(?:[_a-z][_a-zA-Z0-9]+)(?=\()")]
    private static partial Regex MethodName();

    [GeneratedRegex(@"\b\d+\b(?=(?:[^""]*""[^""]*"")*[^""]*$)")]
    private static partial Regex Number();

    [GeneratedRegex(@"(?m)^((?:\s*\/\/)|(?:\s*#)).*")]
    private static partial Regex LineComment();

    [GeneratedRegex(@"(?s)/\*\*(.*?)\*/")]
    private static partial Regex DocComment();

    [GeneratedRegex(@"((?=\()|raise)")]
    private static partial Regex CallOrRaise();
}
