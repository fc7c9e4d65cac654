using Merovane.App.Tests.Topics.Graphs;
using Merovane.App.Topics.Graphs;
using Merovane.App.Topics.SpanningTrees;

namespace Merovane.App.Tests.Topics.SpanningTrees;

public sealed class SpanningTreeLessonTests
{
    private static readonly Graph Chain = Graph.Parse("ABCDEF", "AB3 BC3 CD3 DE3 EF3");

    [Fact]
    public void The_examples_keep_the_rules_of_their_lessons() =>
        Assert.All(ExampleGraphs.SpanningTrees, static example => Assert.True(KeepsRules(example.Graph)));

    /// <summary>Few different weights give many ties. At the end the edges of the tree are marked, and no others.</summary>
    [Theory]
    [InlineData(AlgorithmKind.Mst)]
    [InlineData(AlgorithmKind.MstKruskal)]
    public void Any_graph_that_keeps_the_rules_is_played_there_and_back(AlgorithmKind kind)
    {
        var random = new Random(20);
        var graphs = RandomGraphs.Create(int.MaxValue, 6)
            .Select(graph => graph with { Edges = [.. graph.Edges.Select(edge => edge with { Weight = random.Next(1, 5) })] });
        SideBySide.Play(ExampleGraphs.SpanningTrees.Select(static example => example.Graph).Append(Chain).Concat(graphs.Where(KeepsRules)).Take(16), graph =>
        {
            using var driver = GraphLesson.Open(kind, kind == AlgorithmKind.Mst ? SpanningTreeScene.CreatePrim : SpanningTreeScene.CreateKruskal, graph);
            ThereAndBack.Play(driver);
            ImpatientClicks.Play(driver, () =>
            {
                var board = driver.World.Root.Find<GraphBoard>()!;
                var tree = kind == AlgorithmKind.Mst ? Prim.FindTree(graph) : Kruskal.FindTree(graph);
                Assert.Equal(
                    tree.Select(edge => graph.Find(edge.From, edge.To)!).ToHashSet(),
                    graph.Edges.Where(edge => board[edge].Describe().Contains($"{Palette.TreeEdge}")).ToHashSet());
            });
        });
    }

    /// <summary>In a chain the queue is empty after every edge, which is no end yet.</summary>
    [Fact]
    public void Prim_is_finished_once()
    {
        using var driver = GraphLesson.Open(AlgorithmKind.Mst, SpanningTreeScene.CreatePrim, Chain);
        Assert.Single(ReadMessages(driver), static message => message.StartsWith("All vertices are joined"));
    }

    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_sentence_fits_into_the_dock(TranslationLanguage language)
    {
        using var driver = new AppDriver();
        FontAssetManager.Instance.SwitchLanguage(language);
        driver.World.TickUntil(() => LocalizationManager.Instance.CurrentLanguage == language && StringXmlLoader.Instance.AllStringsLoaded);
        var fonts = driver.World.Service<FontLibrary>();
        foreach (var kind in new[] { AlgorithmKind.Mst, AlgorithmKind.MstKruskal })
        {
            GameManager.Instance.Open(TopicTable.Get(kind));
            driver.Settle();
            Assert.All(ReadMessages(driver), message => Assert.True(fonts.Layout(message, TextRoles.StepMessage, 910).LineCount <= 3, message));
            GameManager.Instance.StopCurrentScene();
            driver.Settle();
        }
    }

    /// <summary>All that a lesson says, from its first picture to its last step.</summary>
    private static List<string> ReadMessages(AppDriver driver)
    {
        var messages = new List<string> { driver.Message! };
        while (driver.IsEnabled("NextButton"))
        {
            driver.World.WithoutMotion(GameController.Instance.OnNextClicked);
            driver.Settle();
            messages.Add(driver.Message!);
        }
        Assert.InRange(messages.Count, 20, 200);
        return messages;
    }

    private static bool KeepsRules(Graph graph) =>
        graph.Letters == "ABCDEF" && graph.Edges.Count is >= 5 and <= 12 && GraphWalk.ReachesAll(graph) && graph.Edges.All(static edge => edge.From != edge.To)
        && graph.Edges.Select(static edge => (Math.Min(edge.From, edge.To), Math.Max(edge.From, edge.To))).Distinct().Count() == graph.Edges.Count;
}
