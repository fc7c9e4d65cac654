namespace Merovane.App.Tests;

/// <summary>All topics that can be opened, from wherever, by a name of their own.</summary>
internal static class BuiltTopics
{
    public static TheoryData<string> Names => [.. TopicTable.All.Where(static topic => topic.Build is not null).Select(NameOf)];

    public static Topic Get(string name) => TopicTable.All.Single(topic => NameOf(topic) == name);

    // Several cards can open the same scene.
    private static string NameOf(Topic topic) => topic.Card?.TitleKey ?? topic.SceneName;
}
