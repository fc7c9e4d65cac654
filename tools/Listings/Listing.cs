using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Merovane.Listings;

/// <summary>The snippets of one topic in one language.</summary>
public sealed record Listing(ListingFormat Format, string Name, List<Snippet> Snippets)
{
    private static readonly JsonWriterOptions Readable =
        new() { Indented = true, NewLine = "\n", Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public string Path => $"{Format.Folder}/{Name}.json";

    /// <summary>The file that the program reads: first the snippets as they were written, then the same marked up.</summary>
    public string ToJson()
    {
        var snippets = Snippets.Take(Format.Limit).Select(snippet => snippet.Text).ToList();
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, Readable))
        {
            json.WriteStartObject();
            foreach (var (index, snippet) in snippets.Index())
                json.WriteString($"{Format.SourceMember}{index + 1}", snippet);
            foreach (var (index, snippet) in snippets.Index())
                json.WriteString($"{Format.Member}{index + 1}", Format.MarkUp(snippet));
            json.WriteEndObject();
        }
        return Encoding.UTF8.GetString(stream.ToArray()) + "\n";
    }
}
