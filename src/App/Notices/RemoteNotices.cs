namespace Merovane.App;

/// <summary>Finds the notices that are meant for this version, and keeps one until the learner has read it.</summary>
public static class RemoteNotices
{
    private const string RulePrefix = "Android";
    private const string UnsupportedPrefix = "Android_Unsupported";
    private const string MessageKey = "MessageKey";

    public static bool HasPendingNotice() => AppPrefs.HasKey(MessageKey);

    public static string GetPendingNotice() => AppPrefs.GetString(AppPrefs.GetString(MessageKey));

    /// <summary>The notice counts as read. Its text stays, so that it never comes again.</summary>
    public static void ClearPendingNotice() => AppPrefs.DeleteKey(MessageKey);

    /// <summary>Says at once that this version is no longer supported; of the other notices it takes one at a time.</summary>
    public static void ApplyNoticeRules(IReadOnlyDictionary<string, string> configuration)
    {
        foreach (var key in configuration.Keys.Where(key => key.StartsWith(RulePrefix, StringComparison.Ordinal)).Order(StringComparer.Ordinal))
        {
            if (NoticeRule.Parse(configuration[key]) is not { } rule || rule.Version != GameManager.ApplicationVersion)
                continue;
            if (key.StartsWith(UnsupportedPrefix, StringComparison.Ordinal))
                AppMessage.Instance.ShowUnsupported(rule.Text);
            else if (!HasPendingNotice())
                TakeOver(rule);
        }
    }

    private static void TakeOver(NoticeRule rule)
    {
        // A notice from outside must not make choices in the learner's name.
        if (rule.NoticeKey == "" || AppPrefs.IsOwnKey(rule.NoticeKey) || AppPrefs.HasKey(rule.NoticeKey))
            return;
        AppPrefs.SetString(rule.NoticeKey, rule.Text);
        AppPrefs.SetString(MessageKey, rule.NoticeKey);
    }
}
