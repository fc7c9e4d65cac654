namespace Merovane.App;

/// <summary>Takes the program's diagnostic lines. Nobody reads them yet, so they go nowhere.</summary>
public static class AppLog
{
    public static void Info(string? text) { }

    public static void Info(int number) { }

    public static void Warning(string? text) { }

    public static void Error(string? text) { }
}
