namespace Merovane.Engine;

/// <summary>The places where a line may end: after spaces and hyphens, and between ideographs and kana.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        "、。，．・：；？！’”）〕］｝〉》」』】〗゛゜ヽヾゝゞ々ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ…‥％℃°)]}.,:;!?%'\"";

    private const string NeverLast = "‘“（〔［｛〈《「『【〖([{￥＄＃$#";

    /// <summary>Whether a line may end before the character at this index.</summary>
    public static bool IsAllowed(string text, int index)
    {
        char before = text[index - 1], after = text[index];
        if (IsSpace(after))
            return false;
        // French sets a space before these.
        if (IsSpace(before))
            return after is not ('?' or '!' or ':' or ';');
        if (before is '-' or '\u2010' or '–' or '—')
            return index > 1 && char.IsLetter(text[index - 2]) && char.IsLetter(after);
        return (EastAsian.IsIdeographic(before) || EastAsian.IsIdeographic(after))
            && !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    /// <summary>A space at which a line can end; no-break spaces are none.</summary>
    public static bool IsSpace(char character) => character is ' ' or '\u3000' or '\u200B';
}
