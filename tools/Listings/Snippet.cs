namespace Merovane.Listings;

/// <summary>A marked part of a source file.</summary>
public sealed record Snippet(string Name, List<string> Lines)
{
    public string Text => string.Join('\n', Lines);
}
