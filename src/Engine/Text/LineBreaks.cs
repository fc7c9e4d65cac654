namespace Merovane.Engine;

/// <summary>The places where a line may end: after spaces and hyphens, and between ideographs and kana.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        "、。，．・：；？！’”）〕］｝〉》」』】〗゛゜ヽヾゝゞ々ーんンぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ…‥％℃°)]}.,:;!?%'\"";

    private const string NeverLast = "‘“（〔［｛〈《「『【〖([{￥＄＃$#っッ";

    private const string SentenceEnds = ".!?;。！？；";

    private const string Pauses = ",:，、：";

    // Chinese words of one sign that lead on to the next: no longer word is torn after them.
    private const string ChineseLinks = "的了是把从和也都就让";

    /// <summary>Whether a line may end before the character at this index.</summary>
    public static bool IsAllowed(string text, int index)
    {
        char before = text[index - 1], after = text[index];
        if (IsSpace(after))
            return false;
        // A number stays with what it counts, with or without a space between them.
        if (EastAsian.IsIdeographic(after) && char.IsAsciiDigit(IsSpace(before) && index > 1 ? text[index - 2] : before))
            return false;
        // French sets a space before these.
        if (IsSpace(before))
            return after is not ('?' or '!' or ':' or ';') && !IsLastNumber(text.AsSpan(index));
        if (before is '-' or '\u2010' or '–' or '—')
            return index > 1 && char.IsLetter(text[index - 2]) && char.IsLetter(after);
        return (EastAsian.IsIdeographic(before) || EastAsian.IsIdeographic(after))
            && !NeverFirst.Contains(after) && !NeverLast.Contains(before)
            && (before, after) is not ('ん', 'で' or 'だ') && !IsJapaneseEnding(text.AsSpan(index)) && !IsLoneSign(text.AsSpan(index));
    }

    /// <summary>
    /// Whether a Japanese phrase ends before the character at this index, where a line may end:
    /// phrases end in hiragana, and the next one rarely begins with it except after punctuation,
    /// after "wo" and the "ba" of a condition, and with "a", which hardly any word has inside.
    /// </summary>
    public static bool IsPhraseEnd(string text, int index) => text[index - 1] is '、' or '。'
        ? index > 1 && EastAsian.IsHiragana(text[index - 2])
        : EastAsian.IsHiragana(text[index - 1])
            && (!EastAsian.IsHiragana(text[index]) || (text[index - 1], text[index]) is ('を', _) or (_, 'あ') or ('ば', 'な'));

    /// <summary>How much a reader minds that a line ends at this index: not at all where a sentence does, most where a word or two are torn off one.</summary>
    public static int Cost(string text, int index)
    {
        var before = text.AsSpan(0, index).TrimEnd();
        var after = text.AsSpan(index).TrimStart();
        if (text[index] == '\n' || before.IsEmpty || after.IsEmpty || SentenceEnds.Contains(before[^1]))
            return 0;
        if (Pauses.Contains(before[^1]))
            return 1;
        var (start, end) = (before.LastIndexOfAny(SentenceEnds), after.IndexOfAny(SentenceEnds));
        return start >= 0 && IsFragment(before[(start + 1)..]) || end >= 0 && end < after.Length - 1 && IsFragment(after[..end]) ? 5
            // A number stays with what it names.
            : char.IsAsciiDigit(after[0]) || after[0] == '的' ? 4
            : IsPhraseEnd(text, index) || ChineseLinks.Contains(before[^1]) ? 2 : 3;
    }

    /// <summary>A space at which a line can end; no-break spaces are none.</summary>
    public static bool IsSpace(char character) => character is ' ' or '\u3000' or '\u200B';

    /// <summary>A number with a full stop or a colon, which at the beginning of a line would look like that of a point in a list.</summary>
    private static bool IsLastNumber(ReadOnlySpan<char> text)
    {
        var end = text.IndexOfAnyExceptInRange('0', '9');
        return end > 0 && text[end] is '.' or ':' && (end == text.Length - 1 || !char.IsAsciiDigit(text[end + 1]));
    }

    /// <summary>Up to three hiragana before a full stop: the end of a verb, which nobody reads alone.</summary>
    private static bool IsJapaneseEnding(ReadOnlySpan<char> text)
    {
        var length = text[..Math.Min(4, text.Length)].IndexOf('。');
        return length > 0 && !text[..length].ContainsAnyExceptInRange('ぁ', 'ゟ');
    }

    /// <summary>The last sign of a paragraph and its full stop, which Chinese does not leave alone on a line.</summary>
    private static bool IsLoneSign(ReadOnlySpan<char> text) =>
        text.Length > 1 && text[1] is '。' or '：' or '；' or '！' or '？' && (text.Length == 2 || text[2] == '\n');

    /// <summary>One or two words.</summary>
    private static bool IsFragment(ReadOnlySpan<char> text) => text.Length < 5 || !EastAsian.IsIdeographic(text[^1]) && text.Trim().Count(' ') < 2;
}
