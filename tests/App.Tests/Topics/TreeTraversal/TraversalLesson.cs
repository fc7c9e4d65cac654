using Merovane.App.Topics.TreeTraversal;

namespace Merovane.App.Tests.Topics.TreeTraversal;

/// <summary>Opens a walk through a tree and reads the tree that stands there.</summary>
internal static class TraversalLesson
{
    public static AppDriver Open(AlgorithmKind kind, BinaryTree tree)
    {
        var driver = new AppDriver();
        driver.Open(kind);
        DataFactory.Instance.GetDsTreeDataProvider().SetValues(tree.Values);
        GameController.Instance.OnRestart();
        driver.Settle();
        return driver;
    }

    /// <summary>What the nodes on the board show, level by level.</summary>
    public static string ReadBoard(AppDriver driver) => Read(driver.World.Root.Find<TraversalBoard>()!);

    /// <summary>What the open dialog shows.</summary>
    public static string ReadDialog(AppDriver driver) => Read(driver.World.Root.Find<TreeEditor>()!);

    private static string Read(Component place) => string.Join(' ', place.Object.FindAll<Node>()
        .OrderBy(static node => int.Parse(node.Name.Split(' ')[1])).Where(static node => node.Text != "").Select(static node => node.Text));
}
