using Merovane.App.Topics.GraphConstructor;

namespace Merovane.App.Tests.Topics.GraphConstructor;

public sealed class ConstructorTests : IDisposable
{
    private readonly TemporaryFolder preferences = new();
    private AppDriver driver;

    public ConstructorTests() => driver = Start();

    public void Dispose()
    {
        driver.Dispose();
        preferences.Dispose();
    }

    [Fact]
    public void The_board_says_how_to_draw_until_somebody_has_drawn()
    {
        Assert.NotNull(driver.TryFind("Empty notice"));
        driver.Click((300, 300));
        Assert.Null(driver.TryFind("Empty notice"));

        driver.Dispose();
        driver = Start();
        Assert.Null(driver.TryFind("Empty notice"));

        // It is saved only once: on a slow disk every vertex would have to wait for it.
        var choices = Path.Combine(preferences.Path, "preferences.json");
        File.Delete(choices);
        driver.Click((300, 300));
        Assert.False(File.Exists(choices));
    }

    [Fact]
    public void There_is_no_thirteenth_vertex()
    {
        for (var i = 0; i < 13; i++)
            driver.Click((100 + 90 * i, 300));
        Assert.Equal(12, driver.World.Root.FindAll<GcVertex>().Count);
        Assert.Contains("There is room for 12 vertices, and all of them are here.", Texts());

        // Soon they no longer are.
        driver.Tick(30);
        driver.Press("Mode");
        Assert.False(GameController.Instance.HintPanel.IsVisible());
    }

    [Fact]
    public void What_was_deleted_can_be_had_back_for_four_seconds()
    {
        driver.Click((300, 300));
        driver.Press("Mode");
        driver.Press("Vertex A");
        for (var left = 4; left > 0; left--)
        {
            driver.Tick(30);
            Assert.Contains($"A deleted · {left}", Texts());
            driver.Tick(30);
        }
        // It fades already: a click changes nothing any more.
        driver.Tick(2);
        driver.PressAndSettle("Undo deletion");
        Assert.Null(driver.TryFind("Vertex A"));
        Assert.DoesNotContain("A deleted · 1", Texts());

        // Nothing is left to be deleted, so the next press draws again.
        driver.Click((300, 300));
        driver.Click((300, 300));
        Assert.NotNull(driver.TryFind("Vertex A"));
    }

    [Fact]
    public void A_vertex_that_comes_back_looks_as_before()
    {
        driver.Click((300, 300));
        driver.Press("Mode");
        var before = Look();
        driver.Press("Vertex A");
        // Pressed in time, but let go when the four seconds are over.
        driver.Tick(235);
        var undo = AppDriver.MiddleOf(driver.Find("Undo deletion"));
        driver.World.Pointer.Press(undo);
        driver.Tick(20);
        driver.World.Pointer.Release(undo);
        Assert.Equal(before, Look());

        string Look()
        {
            driver.World.Pointer.Leave();
            driver.Settle();
            return driver.Find("Vertex A").Get<GcVertex>()!.Describe();
        }
    }

    [Fact]
    public void An_unsteady_hand_can_hold_and_move_a_vertex()
    {
        driver.Click((300, 300));
        driver.World.Pointer.Press((300, 300));
        driver.World.Pointer.Move((310, 305));
        driver.Tick(61);
        driver.World.Pointer.Move((510, 405));
        driver.World.Pointer.Release((510, 405));
        driver.Settle();
        Assert.Equal((500, 400), AppDriver.MiddleOf(driver.Find("Vertex A")));
    }

    /// <summary>Half a weight would read like another one.</summary>
    [Fact]
    public void Near_vertices_and_the_weight_between_them_can_be_read()
    {
        driver.Press("constructor_kind_dijkstra");
        var graph = driver.World.Root.Find<GraphComponentManager>()!;
        graph.AddVertex(Stage.ToWorld((300, 300)));
        graph.AddVertex(Stage.ToWorld((390, 300)));
        var edge = graph.AddEdge(graph.Vertices[0], graph.Vertices[1]);
        edge.Weight = 88;
        driver.Settle();
        var looks = driver.World.Seen<Renderer>().ToList();
        Assert.All(graph.Vertices, vertex =>
        {
            Assert.True(looks.IndexOf(vertex) < looks.IndexOf(edge.Link.Tag));
            Assert.False(vertex.StageBounds.Grown(-20).Meets(edge.Link.Tag.StageBounds));
        });
    }

    [Theory]
    [InlineData("constructor_kind_traversal", "A B C A 0 1 0 B 1 0 0 C 0 0 0")]
    [InlineData("constructor_kind_spanning_tree", "A B C A ∞ 50 ∞ B 50 ∞ ∞ C ∞ ∞ ∞")]
    [InlineData("constructor_kind_bellman_ford", "A B C A ∞ ∞ ∞ B 0 ∞ ∞ C ∞ ∞ ∞")]
    public void The_matrix_shows_the_edges_of_each_kind(string kind, string matrix)
    {
        driver.Press(kind);
        driver.Click((300, 300));
        driver.Press("Matrix");
        Assert.False(BaseDialog.IsAnyVisible);
        driver.Click((500, 300));
        driver.Click((700, 300));
        driver.World.Pointer.Press((500, 300));
        driver.World.Pointer.Move((300, 300));
        driver.World.Pointer.Release((300, 300));
        if (driver.World.Root.Find<SignedInputValueScript>() is { } dial)
        {
            dial.SetValue((dial.GetMin() + dial.GetMax()) / 2);
            driver.Press("OkButton");
        }
        driver.PressAndSettle("Matrix");
        var cells = driver.World.Root.Find<MatrixTable>()!.Object.FindAll<Label>().OrderBy(static label => label.Position.Y).ThenBy(static label => label.Position.X);
        Assert.Equal(matrix, string.Join(' ', cells.Select(static label => label.Text)));
    }

    /// <summary>What only shows itself when something is done: questions, pages, and what the runs say.</summary>
    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_text_has_room(TranslationLanguage language)
    {
        driver.GoHome();
        driver.Speak(language);
        driver.Open(AlgorithmKind.GraphConstructor);
        See("Info", "Next page", "Next page");
        foreach (var type in ConstructorAlgoType.All)
        {
            driver.Press(type.CaptionKey);
            driver.Click((300, 300));
            driver.Click((500, 300));
            driver.World.Pointer.Press((300, 300));
            driver.World.Pointer.Move((500, 300));
            driver.World.Pointer.Release((500, 300));
            if (type.Weights is not null)
                See("OkButton");
            See("Matrix");
            See("Apply");
            See(type == ConstructorAlgoType.All[0] ? "constructor_kind_dijkstra" : "constructor_kind_traversal");
            See("Clear", "OkButton");
        }

        void See(params string[] buttons)
        {
            TextsFitTests.AssertAllFit(driver, buttons[0]);
            foreach (var button in buttons)
            {
                driver.Press(button);
                TextsFitTests.AssertAllFit(driver, button);
            }
            if (BaseDialog.IsAnyVisible || driver.TryFind("NextButton") is not null)
                driver.Escape();
            driver.Settle();
        }
    }

    private IEnumerable<string> Texts() => driver.World.Seen<Label>().Select(static label => label.Text);

    private AppDriver Start()
    {
        var started = new AppDriver(preferences.Path);
        started.Open(AlgorithmKind.GraphConstructor);
        return started;
    }
}
