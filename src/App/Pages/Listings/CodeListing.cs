namespace Merovane.App;

/// <summary>The source snippets of one topic in every programming language, marked up for colouring.</summary>
public sealed class CodeListing(CodeTopic topic)
{
    public const string Member = "code";
    public const int Limit = 15;

    private readonly Dictionary<ProgrammingLanguage, List<string>> snippets = [];

    /// <summary>The snippet at an index in the learner's programming language, or none past the last one. A language is read when it is first asked for.</summary>
    public string? GetLine(int index)
    {
        var language = AppPrefs.GetProgrammingLanguage();
        if (!snippets.TryGetValue(language, out var lines))
            snippets[language] = lines = SnippetFile.Read($"{language}/{topic.Path}", Member, Limit);
        return index < lines.Count ? lines[index] : null;
    }
}
