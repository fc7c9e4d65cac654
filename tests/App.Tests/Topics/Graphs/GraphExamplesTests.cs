using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

public sealed class GraphExamplesTests : StageTest
{
    private const string Key = "BfsGraphTraversalExampleCaseKey";

    public GraphExamplesTests()
    {
        AppPrefs.Open();
        World.Root.AddAll([new GameManager(TopicTable.Get(AlgorithmKind.Mst)), new GameController()]);
    }

    [Theory]
    [InlineData("BfsExample", null, 0)]
    [InlineData("BfsExample", "BfsExample3", 2)]
    [InlineData("BfsExample", "bfsExample3", 0)]
    [InlineData("BfsExample", "BfsExample5", 0)]
    [InlineData("BfsExample", "DfsExample3", 0)]
    [InlineData("BfsExample", "3", 0)]
    [InlineData("Case", "Case4", 3)]
    public void The_stored_example_is_found_by_its_exact_name(string name, string? stored, int expected)
    {
        if (stored is not null)
            AppPrefs.SetString(Key, stored);

        Assert.Equal(expected, new GraphExamples(Key, ExampleGraphs.BreadthFirst, name).CurrentIndex);
        Assert.Equal(stored ?? "", AppPrefs.GetString(Key));
    }

    [Fact]
    public void A_choice_is_remembered()
    {
        new GraphExamples(Key, ExampleGraphs.BreadthFirst, "BfsExample").Choose(1);

        Assert.Equal("BfsExample2", AppPrefs.GetString(Key));
        Assert.Same(ExampleGraphs.BreadthFirst[1], new GraphExamples(Key, ExampleGraphs.BreadthFirst, "BfsExample").Current);
    }
}
