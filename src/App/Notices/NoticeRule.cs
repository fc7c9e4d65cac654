namespace Merovane.App;

/// <summary>A notice for the learners who use one version of the program.</summary>
public sealed record NoticeRule(string Version, string NoticeKey, string Text)
{
    /// <summary>Reads "version | key | text"; null where a part is missing.</summary>
    public static NoticeRule? Parse(string value) => value.Split('|', StringSplitOptions.TrimEntries) switch
    {
        [var version, var key, { Length: > 0 } text, ..] => new(version, key, text),
        _ => null,
    };
}
