namespace Merovane.App;

/// <summary>Takes the program's diagnostic lines. Errors go to standard error; nobody reads the others yet, so they go nowhere.</summary>
public static class AppLog
{
    public static void Info(string? text) { }

    public static void Warning(string? text) { }

    public static void Error(string? text) => StandardError.Write(text);
}
