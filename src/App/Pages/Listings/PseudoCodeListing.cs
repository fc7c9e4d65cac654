namespace Merovane.App;

/// <summary>The pseudo-code snippets of one topic, the same in every programming language.</summary>
public sealed class PseudoCodeListing(PseudoCodeTopic topic)
{
    public const string Member = "processedCode";
    public const int Limit = 5;

    private List<string>? snippets;

    /// <summary>The snippet at an index, which must exist.</summary>
    public string GetLine(int index) =>
        (snippets ??= SnippetFile.Read($"Pseudo/{topic.Path}", Member, Limit))[index];
}
