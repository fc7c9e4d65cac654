using System.Text.RegularExpressions;
using Merovane.App.Tests.Topics.Graphs;
using Merovane.App.Topics.GraphConstructor;
using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.GraphConstructor;

/// <summary>Runs on random graphs: each finds what a simple second way finds, goes back as it came, and leaves the graph as it was.</summary>
public sealed partial class RunTests : IDisposable
{
    private const int Graphs = 15;

    private static readonly Vector2[] Places = [(200, 200), (500, 150), (800, 230), (1100, 480), (650, 430), (300, 500)];

    private readonly AppDriver driver = new();
    private readonly Random random = new(5);

    public RunTests() => driver.Open(AlgorithmKind.GraphConstructor);

    private GraphComponentManager Board => driver.World.Root.Find<GraphComponentManager>()!;

    private static HintPanel Hint => GameController.Instance.HintPanel;

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_walk_visits_all_that_it_can_reach(bool isSwitched) => ForRandomGraphs(ConstructorAlgoType.DfsBfs, isSwitched, 1, (graph, chosen, visited) =>
    {
        var reached = new HashSet<int>(chosen);
        while (graph.Edges.Any(edge => reached.Contains(edge.From) != reached.Contains(edge.To)))
            reached.UnionWith(graph.Edges.Where(edge => reached.Contains(edge.From) || reached.Contains(edge.To)).SelectMany(edge => new[] { edge.From, edge.To }));
        Assert.Equal(reached.Order().Select(vertex => graph[vertex]), visited.Order());
        Assert.Equal(reached.Count < graph.Count, driver.Message!.EndsWith("No other vertex can be reached."));
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tree_weighs_as_little_as_possible(bool isSwitched) => ForRandomGraphs(ConstructorAlgoType.Mst, isSwitched, isSwitched ? 0 : 1, (graph, _, tree) =>
    {
        var least = Enumerable.Range(0, 1 << graph.Edges.Count)
            .Select(set => graph with { Edges = [.. graph.Edges.Where((_, number) => (set & 1 << number) != 0)] })
            .Where(GraphWalk.ReachesAll).Min(static some => some.Edges.Sum(static edge => edge.Weight));
        Assert.Equal(graph.Count - 1, tree.Count);
        Assert.Equal(least, tree.Sum(edge => graph.Find(graph.Letters.IndexOf(edge[0]), graph.Letters.IndexOf(edge[1]))!.Weight));
    });

    [Fact]
    public void Dijkstra_draws_the_shortest_of_all_paths() => ForRandomGraphs(ConstructorAlgoType.Dijkstra, false, 2, AssertShortest);

    [Fact]
    public void Bellman_Ford_draws_the_shortest_of_all_paths_or_names_a_negative_cycle()
    {
        var cycles = 0;
        ForRandomGraphs(ConstructorAlgoType.BellmanFord, false, 2, (graph, chosen, vertices) =>
        {
            if (!AllPaths.LeadToNegativeCycle(graph, chosen[0]))
            {
                AssertShortest(graph, chosen, vertices);
                return;
            }
            Assert.Contains("negative cycle", driver.Message);
            var cycle = vertices.Select(letter => graph.Letters.IndexOf(letter)).ToList();
            Assert.True(AllPaths.LengthOf(graph, [.. cycle, cycle[0]]) < 0);
            Assert.Equal(vertices.Order(), Board.Vertices.Where(static vertex => vertex.Look == NodeLook.VisitedDepthFirst).Select(static vertex => vertex.Text).Order());
            cycles++;
        });
        Assert.InRange(cycles, 1, Graphs - 1);
    }

    /// <summary>Also to somebody who does at once what the hint says. Then it is no longer true, and goes.</summary>
    [Fact]
    public void What_cannot_run_yet_says_why()
    {
        var seen = new List<string>();
        foreach (var point in new Vector2[] { (0, 0), (300, 300), (600, 300) })
        {
            driver.Click(point);
            Assert.False(Hint.IsVisible());
            driver.Press("constructor_kind_spanning_tree");
            driver.Press("Apply");
            driver.Tick(30);
            seen.Add(Hint.Object.FindAll<Label>()[0].Text);
            Assert.Null(driver.TryFind("NextButton"));
        }
        Assert.Equal(["Draw a graph first.", "One vertex is not enough:", "A spanning tree joins all vertices,"], seen.Select(text => FirstPart().Match(text).Value));
        Assert.True(Hint.IsVisible());
        driver.Press("constructor_kind_dijkstra");
        Assert.False(Hint.IsVisible());
    }

    [Fact]
    public void A_path_ends_elsewhere_than_it_starts()
    {
        driver.Press("constructor_kind_dijkstra");
        driver.Click((300, 300));
        driver.Click((600, 300));
        driver.Press("Apply");
        driver.Click((300, 300));
        // Whoever clicks twice has nothing to be told.
        driver.Tick(10);
        driver.Click((300, 300));
        driver.Tick(30);
        Assert.False(Hint.IsVisible());
        var waiting = ThereAndBack.Look(driver);
        foreach (var point in new Vector2[] { (300, 300), (900, 300), (450, 300) })
            driver.Click(point);
        driver.World.Pointer.Press((300, 300));
        driver.World.Pointer.Move((600, 300));
        driver.World.Pointer.Release((600, 300));
        driver.Tick(30);
        Assert.Contains("another vertex", Hint.Object.FindAll<Label>()[0].Text);
        Assert.Equal(waiting, ThereAndBack.Look(driver));

        // Both are chosen now, so a click does nothing any more.
        driver.Click((600, 300));
        var chosen = ThereAndBack.Look(driver);
        driver.Click((300, 300));
        Assert.Equal(chosen, ThereAndBack.Look(driver));

        // The hint goes with the start that it speaks of.
        driver.PressAndSettle("UndoButton");
        driver.Click((300, 300));
        driver.Tick(30);
        Assert.True(Hint.IsVisible());
        driver.Press("UndoButton");
        Assert.False(Hint.IsVisible());
    }

    private void ForRandomGraphs(ConstructorAlgoType type, bool isSwitched, int choices, Action<Graph, IReadOnlyList<int>, IReadOnlyList<string>> check)
    {
        foreach (var plain in RandomGraphs.Create(200, Places.Length).Where(graph => graph.Count > 1 && graph.Edges.Count <= 12 && (type != ConstructorAlgoType.Mst || GraphWalk.ReachesAll(graph))).Take(Graphs))
        {
            Board.Clear();
            driver.Press(type.CaptionKey);
            Draw(plain, type);
            var graph = Board.ToGraph();
            var drawn = ThereAndBack.Look(driver);
            int[] chosen = [.. Enumerable.Range(0, graph.Count).OrderBy(_ => random.Next()).Take(choices)];
            driver.Press("Apply");
            if (isSwitched && !driver.Find("Algorithm").Get<ModeSwitcher>()!.IsOn)
                driver.Press("Algorithm");

            PlayThereAndBack(chosen);
            check(graph, chosen, [.. BoldText().Matches(driver.Message!).Select(match => match.Groups[1].Value).Skip(type.IsDirected && driver.Message!.Contains("path from") ? 2 : 0)]);

            driver.Press("Restart");
            Leave(chosen);
            Assert.Equal(drawn, ThereAndBack.Look(driver));
        }
    }

    private void AssertShortest(Graph graph, IReadOnlyList<int> chosen, IReadOnlyList<string> vertices)
    {
        if (AllPaths.FindShortest(graph, chosen[0], chosen[1]) is not { } length)
        {
            Assert.StartsWith("No path", driver.Message);
            return;
        }
        var path = vertices.Select(letter => graph.Letters.IndexOf(letter)).ToList();
        Assert.Equal((chosen[0], chosen[1], length), (path[0], path[^1], AllPaths.LengthOf(graph, path)));
    }

    private void Draw(Graph graph, ConstructorAlgoType type)
    {
        for (var i = 0; i < graph.Count; i++)
            Board.AddVertex(Stage.ToWorld(Places[i]));
        foreach (var edge in graph.Edges)
        {
            var drawn = Board.AddEdge(Board.Vertices[edge.From], Board.Vertices[edge.To]);
            if (type.Weights is { } range)
                drawn.Weight = random.Next(Math.Max(range.Min, -9), 20);
        }
    }

    /// <summary>Plays a run to its end, back to its beginning and to its end again; every picture has to be the one that was seen first.</summary>
    private void PlayThereAndBack(int[] chosen)
    {
        var seen = new List<IReadOnlyList<string>>();
        Play(seen.Add);
        for (var position = seen.Count - 2; position >= 0; position--)
        {
            driver.Press("UndoButton");
            Assert.Equal(seen[position], ThereAndBack.Look(driver));
        }
        Assert.False(driver.IsEnabled("UndoButton"));
        var next = 0;
        Play(picture => Assert.Equal(seen[next++], picture));

        void Play(Action<IReadOnlyList<string>> see)
        {
            see(ThereAndBack.Look(driver));
            foreach (var vertex in chosen)
            {
                driver.Click(Places[vertex]);
                see(ThereAndBack.Look(driver));
            }
            while (driver.IsEnabled("NextButton"))
            {
                driver.Press("NextButton");
                see(ThereAndBack.Look(driver));
            }
        }
    }

    /// <summary>Leaves at any moment, in the middle of a step or of its way back.</summary>
    private void Leave(int[] chosen)
    {
        foreach (var vertex in chosen)
        {
            driver.Tick(random.Next(4));
            driver.Click(Places[vertex]);
        }
        for (var click = random.Next(6); click >= 0; click--)
        {
            driver.Press(random.Next(3) > 0 ? "NextButton" : "UndoButton");
            driver.Tick(random.Next(30));
        }
        driver.Escape();
    }

    [GeneratedRegex("<b>(\\w+)</b>")]
    private static partial Regex BoldText();

    [GeneratedRegex("^[^.:,]+[.:,]")]
    private static partial Regex FirstPart();
}
