namespace Merovane.Engine;

/// <summary>Tells the scripts of Chinese, Japanese and Korean.</summary>
internal static class EastAsian
{
    public static bool Holds(char character) => IsIdeographic(character) || character is >= '\uAC00' and <= '\uD7A3';

    /// <summary>Ideographs, kana and their punctuation: written without spaces. Korean syllables are not among them.</summary>
    public static bool IsIdeographic(char character) => character
        is >= '\u2E80' and <= '\u9FFF'
        or >= '\uF900' and <= '\uFAFF'
        or >= '\uFF01' and <= '\uFF60';

    /// <summary>The Japanese letters for endings and small words.</summary>
    public static bool IsHiragana(char character) => character is >= '\u3041' and <= '\u309F';
}
