using System.Text.RegularExpressions;
using Merovane.App.Tests.Topics.Graphs;
using Merovane.App.Topics.Graphs;
using Merovane.App.Topics.ShortestPaths;

namespace Merovane.App.Tests.Topics.ShortestPaths;

public sealed partial class ShortestPathLessonTests
{
    private static readonly Graph CycleThroughStart = Graph.Parse("ABCDEF", "AB1 BC-3 CA1 CD2 DE1 EF1", isDirected: true);

    [Fact]
    public void The_examples_keep_the_rules_of_their_lessons()
    {
        Assert.All(ExampleGraphs.Dijkstra, static example => Assert.True(IsForDijkstra(example.Graph)));
        Assert.All(ExampleGraphs.BellmanFord, static example => Assert.True(IsForBellmanFord(example.Graph)));
        Assert.True(IsForBellmanFord(CycleThroughStart));
    }

    /// <summary>At the end the table holds the best distances, and the path leads to them.</summary>
    [Theory]
    [InlineData(AlgorithmKind.DijkstraAlgorithm, 1, 3)]
    [InlineData(AlgorithmKind.BellmanFord, -2, 4)]
    public void Any_graph_that_keeps_the_rules_is_played_there_and_back(AlgorithmKind kind, int minWeight, int maxWeight)
    {
        var (examples, keepsRules) = kind == AlgorithmKind.BellmanFord
            ? (ExampleGraphs.BellmanFord, (Func<Graph, bool>)IsForBellmanFord) : (ExampleGraphs.Dijkstra, IsForDijkstra);
        var graphs = examples.Select(static example => example.Graph).Append(CycleThroughStart).Concat(CreateGraphs(minWeight, maxWeight)).Where(keepsRules).Take(16);
        SideBySide.Play(graphs, graph =>
        {
            using var driver = GraphLesson.Open(kind, kind == AlgorithmKind.BellmanFord ? ShortestPathScene.CreateBellmanFord : ShortestPathScene.CreateDijkstra, graph);
            ThereAndBack.Play(driver);
            ImpatientClicks.Play(driver, () =>
            {
                if (AllPaths.LeadToNegativeCycle(graph, 0))
                    return;
                var table = driver.World.Root.Find<SheetTable>()!;
                for (var vertex = 1; vertex < graph.Count; vertex++)
                {
                    var (distance, previous) = (AllPaths.FindShortest(graph, 0, vertex)!.Value, graph.Letters.IndexOf(table[2, vertex + 1].Text[2]));
                    Assert.Equal(AppUtils.NumberText(distance), table[1, vertex + 1].Text);
                    Assert.Equal(distance, AllPaths.FindShortest(graph, 0, previous) + graph.Find(previous, vertex)?.Weight);
                }
                var path = driver.World.Seen<Label>().Single(static label => label.Text.StartsWith("A →"));
                Assert.Equal(AllPaths.FindShortest(graph, 0, graph.Count - 1), AllPaths.LengthOf(graph, path.Text.Split(" → ").Select(letter => graph.Letters.IndexOf(letter))));
            });
        });
    }

    [Theory]
    [InlineData(AlgorithmKind.DijkstraAlgorithm, 0, "AC + CB = 2 + 1 = 3, AC + CD = 2 + 8 = 10, AB + BD = 3 + 5 = 8, AB + BE = 3 + 10 = 13, AD + DE = 8 + 2 = 10, AD + DF = 8 + 6 = 14, AE + EF = 10 + 3 = 13")]
    [InlineData(AlgorithmKind.BellmanFord, 2, "AB + BE = 7 + 4 = 11, AE + EF = 11 + 3 = 14, AC + CD = 6 + 1 = 7, AD + DB = 7 + (−4) = 3, AB + BE = 3 + 4 = 7, AE + EF = 7 + 3 = 10")]
    public void The_texts_say_how_a_way_is_put_together(AlgorithmKind kind, int example, string expected)
    {
        using var driver = new AppDriver();
        StringXmlLoader.Instance.FinishLoading();
        var steps = WriteSteps(kind, example);
        var sums = Enumerable.Range(1, steps.Count).Select(count => steps.MessageAfter(count)!.BuildMessage().Replace("<b>", "").Replace("</b>", "").Replace('\u00A0', ' '));
        Assert.Equal(expected, string.Join(", ", sums.SelectMany(text => Sum().Matches(text)).Select(static match => match.Value.Replace(", then edge ", " + ").Replace(": ", " = "))));
    }

    /// <summary>Whoever has to judge a path looks at its length, not at the one before.</summary>
    [Fact]
    public void The_distance_in_question_is_marked()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.BellmanFord);
        for (var step = 0; step < 5; step++)
            driver.PressAndSettle("NextButton");

        Assert.StartsWith("Does the edge from <b>B</b> to <b>D</b>", driver.Message);
        Assert.Equal("Band 4", Assert.Single(driver.World.Seen<Renderer>(), static look => look.Name.StartsWith("Band", StringComparison.Ordinal)).Name);
        Assert.Equal("pointer \"AD\"", driver.Find("Pointer 4").Get<PointerPill>()!.Describe());

        driver.PressToTheEnd("NextButton");
        Assert.DoesNotContain(driver.World.Seen<Renderer>(), static look => look.Name.StartsWith("Band", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(AlgorithmKind.DijkstraAlgorithm)]
    [InlineData(AlgorithmKind.BellmanFord)]
    public void The_explanation_opens_where_it_was(AlgorithmKind kind)
    {
        using var driver = new AppDriver();
        driver.Open(kind);
        Assert.Equal(300, ReadOnAfter(GameController.Instance.OnRandom));
        Assert.Equal(300, ReadOnAfter(GameController.Instance.OnRestart));

        float ReadOnAfter(Action startAnew)
        {
            OpenPage().ContentY = 300;
            driver.Escape();
            driver.Settle();
            startAnew();
            driver.Settle();
            var place = OpenPage().ContentY;
            driver.Escape();
            driver.Settle();
            return place;
        }

        ScrollView OpenPage()
        {
            driver.PressAndSettle("Info");
            return GameManager.Instance.InfoDialog.Object.Find<ScrollView>()!;
        }
    }

    private static StepTable WriteSteps(AlgorithmKind kind, int example)
    {
        var steps = new StepTable();
        if (kind == AlgorithmKind.BellmanFord)
            BellmanFordSteps.Write(new(ExampleGraphs.BellmanFord[example], marksVertices: false), steps);
        else
            DijkstraSteps.Write(new(ExampleGraphs.Dijkstra[example], marksVertices: true), steps);
        return steps;
    }

    private static bool IsForDijkstra(Graph graph)
    {
        var taken = new List<(int Vertex, int Neighbours)>();
        return graph.Edges.All(static edge => edge.To != 0)
            && Dijkstra.FindPath(graph, 0, graph.Count - 1, onTake: (vertex, neighbours) => taken.Add((vertex, neighbours.Count))).Count > 2
            && taken.Count == graph.Count && taken[1].Neighbours > 0 && graph.Edges.Count <= 12;
    }

    /// <summary>No check may leave the end of its edge without a predecessor, for then there is nothing to write.</summary>
    private static bool IsForBellmanFord(Graph graph)
    {
        var reached = new HashSet<int> { 0 };
        var isWritten = true;
        var (path, cycle) = BellmanFord.FindPath(graph, 0, graph.Count - 1, countsLastCheck: true, onCheck: check =>
        {
            isWritten &= check.Predecessor is not null;
            reached.Add(check.Edge.To);
        });
        return isWritten && reached.Count == graph.Count && (cycle.Count > 0 || path.Count > 2) && graph.Edges.Count <= 12;
    }

    private static IEnumerable<Graph> CreateGraphs(int minWeight, int maxWeight)
    {
        var random = new Random(19);
        return RandomGraphs.Create(int.MaxValue, 6).Select(graph => graph with
        {
            Edges = [.. graph.Edges.Select(edge => edge with { Weight = random.Next(minWeight, maxWeight + 1) })],
            IsDirected = true,
        });
    }

    [GeneratedRegex(@"A\w, then edge \w\w: [^.:]+ = −?\d+")]
    private static partial Regex Sum();
}
