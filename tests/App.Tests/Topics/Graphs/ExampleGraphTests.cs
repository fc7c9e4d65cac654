using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

public class ExampleGraphTests
{
    public static readonly TheoryData<string> Lessons =
        [.. typeof(ExampleGraphs).GetProperties().Select(static property => property.Name)];

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Examples_are_simple_graphs_with_a_place_for_everything(string lesson)
    {
        var examples = Get(lesson);
        Assert.Equal(4, examples.Count);
        Assert.All(examples, static example =>
        {
            var graph = example.Graph;
            Assert.Equal(graph.Count, example.Places.Distinct().Count());
            Assert.Contains(example.WeightPlaces.Count, new[] { 0, graph.Edges.Count });
            Assert.All(graph.Edges, edge => Assert.NotEqual(edge.From, edge.To));
            Assert.Distinct(graph.Edges.Select(static edge => (Math.Min(edge.From, edge.To), Math.Max(edge.From, edge.To))));
            Assert.True(GraphWalk.ReachesAll(graph with { IsDirected = false }));
        });
    }

    [Theory]
    [InlineData(nameof(ExampleGraphs.BreadthFirst), "ABCDEF",
        "AB AE BC CD EF", "AB AD BC CF DE EF", "AB AE BC BE CF DE DF EF", "AB AF BC BF CD CF DE DF EF")]
    [InlineData(nameof(ExampleGraphs.DepthFirst), "ABCDEFGHI",
        "AB AC BD BE BF CG FH GI", "AB AE AH BC CD EF FG HI", "AB AI BC CD DE EF EG GH HI", "AB AI BC CD CF DE FI GH HI")]
    public void The_walks_have_these_graphs(string lesson, string letters, params string[] edges) => Assert.Equal(
        edges.Select(list => $"{letters}: {list}"),
        Get(lesson).Select(static example => $"{example.Graph.Letters}: {string.Join(' ', example.Graph.Edges.Select(edge => example.Graph[edge]).Order(StringComparer.Ordinal))}"));

    private static IReadOnlyList<ExampleGraph> Get(string lesson) =>
        (IReadOnlyList<ExampleGraph>)typeof(ExampleGraphs).GetProperty(lesson)!.GetValue(null)!;
}
