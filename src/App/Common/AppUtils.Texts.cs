using System.Globalization;

namespace Merovane.App;

public static partial class AppUtils
{
    /// <summary>Sets numbers as in print, with a true minus.</summary>
    internal static readonly NumberFormatInfo PrintedNumbers = new() { NegativeSign = "−" };

    public static string NumberText(int number) => number.ToString(PrintedNumbers);

    public static string Bold(string text) => $"<b>{text}</b>";

    public static long GetUnixTimeMillis() => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public static string GetUnixTimeMillisText() => $"{GetUnixTimeMillis()}";
}
