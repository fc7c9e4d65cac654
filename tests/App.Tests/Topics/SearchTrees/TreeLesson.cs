namespace Merovane.App.Tests.Topics.SearchTrees;

/// <summary>What a learner does with a search tree.</summary>
internal static class TreeLesson
{
    public static void Open(this AppDriver driver, TreeKind kind) => driver.Open(AlgorithmKind.BstInsertDelete, kind);

    /// <summary>Picks a key on the slider.</summary>
    public static void Choose(this AppDriver driver, int key)
    {
        driver.PressAndSettle("button_add");
        driver.Click((266 + 722f * key / 99, 620));
    }

    public static void Insert(this AppDriver driver, int key)
    {
        driver.Choose(key);
        driver.Press("tree_apply");
        for (driver.Settle(); driver.TryFind("button_done") is null; driver.Settle())
            driver.Press("NextButton");
        driver.PressAndSettle("button_done");
    }
}
