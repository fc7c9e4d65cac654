using System.Text.Json;

namespace Merovane.App;

/// <summary>Reads listing files, whose snippets are the members "code1", "code2" and so on of one JSON object.</summary>
public static class SnippetFile
{
    private static readonly JsonDocumentOptions Lenient =
        new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    /// <summary>The snippets of a listing file below the folder of listings, its path given without an extension.</summary>
    public static List<string> Read(string path, string member, int limit) =>
        Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Resources", "Codes", path + ".json")), member, limit);

    /// <summary>The numbered members in their order; an absent one leaves no gap.</summary>
    public static List<string> Parse(string json, string member, int limit)
    {
        using var file = JsonDocument.Parse(json, Lenient);
        var snippets = new List<string>();
        for (var number = 1; number <= limit; number++)
            if (file.RootElement.TryGetProperty($"{member}{number}", out var value) && value.GetString() is { } snippet)
                snippets.Add(snippet);
        return snippets;
    }
}
