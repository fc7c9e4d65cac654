namespace Merovane.App.Tests;

/// <summary>All topics, from wherever they are opened, by a name of their own.</summary>
internal static class AllTopics
{
    public static TheoryData<string> Names => [.. TopicTable.All.Select(NameOf)];

    public static Topic Get(string name) => TopicTable.All.Single(topic => NameOf(topic) == name);

    // Several cards can open the same scene.
    private static string NameOf(Topic topic) => topic.Card?.TitleKey ?? topic.SceneName;
}
