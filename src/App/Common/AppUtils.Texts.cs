using System.Globalization;

namespace Merovane.App;

public static partial class AppUtils
{
    /// <summary>Sets numbers as in print, with a true minus.</summary>
    internal static readonly NumberFormatInfo PrintedNumbers = new() { NegativeSign = "−" };

    public static string NumberText(int number) => number.ToString(PrintedNumbers);

    public static string Bold(string text) => $"<b>{text}</b>";

    public static string JoinWithCommas(IEnumerable<string> items, bool isBold = false) =>
        string.Join(", ", isBold ? items.Select(Bold) : items);

    /// <summary>Joins texts as a sentence does: a, b and c.</summary>
    public static string JoinWithConjunction(IReadOnlyList<string> items, string conjunction, bool isBold = false) => items.Count < 2
        ? JoinWithCommas(items, isBold)
        : $"{JoinWithCommas(items.SkipLast(1), isBold)} {conjunction} {JoinWithCommas(items.TakeLast(1), isBold)}";

    public static long GetUnixTimeMillis() => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public static string GetUnixTimeMillisText() => $"{GetUnixTimeMillis()}";
}
