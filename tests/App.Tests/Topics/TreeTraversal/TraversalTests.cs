using Merovane.App.Topics.TreeTraversal;
using static Merovane.App.Tests.Topics.TreeTraversal.TraversalLesson;

namespace Merovane.App.Tests.Topics.TreeTraversal;

public sealed class TraversalTests
{
    [Theory]
    [InlineData(AlgorithmKind.PreOrderTraversal, 2)]
    [InlineData(AlgorithmKind.InOrderTraversal, 2)]
    [InlineData(AlgorithmKind.PostOrderTraversal, 3)]
    [InlineData(AlgorithmKind.BreadthFirstTraversal, 2)]
    public void Every_tree_is_walked_there_and_back(AlgorithmKind kind, int stepsForEachNode) => SideBySide.Play(Trees.All.Take(12), tree =>
    {
        using var driver = Open(kind, tree);
        Assert.Equal(stepsForEachNode * tree.Places.Count(), ThereAndBack.Play(driver));
        driver.PressToTheEnd("NextButton");
        Assert.All(driver.World.Root.Find<TraversalBoard>()!.Object.FindAll<Node>(), static node => Assert.Equal(NodeRing.Ink, node.Look.Ring));
    });

    [Fact]
    public void A_mark_says_on_which_side_a_node_hangs()
    {
        using var driver = Open(AlgorithmKind.PreOrderTraversal, Trees.Read("1 2 3 4 5"));
        var nodes = driver.World.Root.Find<TraversalBoard>()!.Object.FindAll<Node>();
        var marked = new List<string>();
        while (driver.IsEnabled("NextButton"))
        {
            driver.PressAndSettle("NextButton");
            foreach (var mark in driver.World.Root.FindAll<SideMark>().Where(static mark => mark.Alpha == 1))
                marked.Add($"{mark.Name} {nodes.Single(node => node.Position.X == mark.Position.X).Text}");
        }
        Assert.Equal(["Root mark 1", "Right mark 3", "Left mark 2", "Right mark 5", "Left mark 4"], marked.Distinct());
    }

    [Fact]
    public void A_tree_that_is_applied_in_the_middle_of_a_step_starts_anew()
    {
        IReadOnlyList<string> start;
        using (var fresh = Open(AlgorithmKind.PostOrderTraversal, Trees.Read("1 2")))
            start = ThereAndBack.Look(fresh);

        using var driver = Open(AlgorithmKind.PostOrderTraversal, Trees.Read("1 2 3"));
        for (var i = 0; i < 7; i++)
            driver.PressAndSettle("NextButton");
        driver.Press("NextButton");
        driver.Tick(5);
        GameController.Instance.OnManual();
        driver.Settle();
        driver.Press("RemoveMode");
        driver.Press("Place 2");
        driver.Press("OkButton");
        Assert.Equal(start, ThereAndBack.Look(driver));
    }

    [Fact]
    public void Restart_keeps_the_learners_tree_and_leaving_forgets_it()
    {
        using var driver = Open(AlgorithmKind.InOrderTraversal, Trees.Read("1 2 3"));
        GameController.Instance.OnRestart();
        driver.Settle();
        Assert.Equal("1 2 3", ReadBoard(driver));

        driver.Escape();
        driver.Settle();
        driver.Open(AlgorithmKind.PreOrderTraversal);
        Assert.Equal(Trees.Usual, ReadBoard(driver));
    }
}
