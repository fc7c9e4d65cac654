using Merovane.App.Topics.GraphConstructor;
using Merovane.App.Topics.SearchTrees;

namespace Merovane.Bench;

/// <summary>What a tick costs while the learner uses the program.</summary>
internal sealed class UseCost : IDisposable
{
    private const int WarmUp = 300;
    private const int Ticks = 1200;

    private readonly AppDriver app = new(adjust: ShowAllCards);
    private readonly FrameTimes frames;
    private string button = "NextButton";

    private UseCost(int scale) => frames = new FrameTimes(scale);

    public static void Measure(int scale)
    {
        using var use = new UseCost(scale);
        use.Play("Home screen scrolled", use.Scroll);
        use.Play("Options menu opened and closed", use.ToggleOptions);
        foreach (var lesson in new[] { AlgorithmKind.HeapSort, AlgorithmKind.QuickSort })
        {
            GameManager.Instance.Open(TopicTable.Get(lesson));
            use.app.Settle();
            use.Play($"{lesson} played", use.PlayStep);
            use.app.Press("Info");
            use.Play($"{lesson} explained", use.Scroll);
            use.app.GoHome();
        }

        // As many nodes as find room, and every NIL leaf.
        GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.BstInsertDelete, TreeKind.RedBlack));
        use.app.Settle();
        var keys = from step in (int[])[32, 16, 8, 4, 2, 1] from key in Enumerable.Range(1, 63) where key % (2 * step) == step select key;
        SceneArguments.SetPayload(new TreeExample("hs_red_black_tree", [.. keys]) { ToDelete = 8 });
        GameController.Instance.OnRandom();
        use.app.Settle();
        use.Play("Red-black tree of 63 nodes played", use.PlayStep);
        use.app.GoHome();

        GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.GraphConstructor));
        use.app.Settle();
        use.DrawCompleteGraph();
        use.Play("Vertex with 11 of 66 edges dragged", use.DragVertex);
    }

    public void Dispose()
    {
        frames.Dispose();
        app.Dispose();
    }

    /// <summary>The home screen as it is with every topic, whether it is built or not.</summary>
    private static AppOptions ShowAllCards(AppOptions options) =>
        options with { Topics = options.Topics.Select(static topic => topic with { Build = topic.Build ?? (static () => new SceneObject()) }) };

    private void Play(string what, Action<int> act)
    {
        for (var tick = -WarmUp; tick < Ticks; tick++)
        {
            if (tick == 0)
                frames.Clear();
            act(tick + WarmUp);
            frames.Run(app.World);
        }
        frames.Report(what);
        app.Settle();
    }

    private void DrawCompleteGraph()
    {
        app.Press("constructor_kind_bellman_ford");
        var graph = app.World.Root.Find<GraphComponentManager>()!;
        for (var i = 0; i < 12; i++)
            graph.AddVertex(new(7 * MathF.Cos(i * MathF.Tau / 12), 2.5f * MathF.Sin(i * MathF.Tau / 12), 0));
        foreach (var start in graph.Vertices)
            foreach (var end in graph.Vertices.Where(end => !graph.AreJoined(start, end) && end != start))
                graph.AddEdge(start, end).Weight = -42;
        app.World.Pointer.Press(AppDriver.MiddleOf(graph.Vertices[0]));
        app.Tick(61);
    }

    private void DragVertex(int tick) =>
        app.World.Pointer.Move((667 + 500 * MathF.Cos(tick / 60f), 347 + 180 * MathF.Sin(tick / 60f)));

    private void Scroll(int tick)
    {
        if (tick % 20 == 0)
            app.World.Pointer.Wheel((600, 400), (0, tick / 120 % 2 == 0 ? -1 : 1));
    }

    private void ToggleOptions(int tick)
    {
        if (tick % 60 == 0)
            app.Press(tick / 60 % 2 == 0 ? "Options" : "Close options");
    }

    /// <summary>Forward to the last step, then back to the first.</summary>
    private void PlayStep(int tick)
    {
        if (app.TryFind(button) is not null && app.IsEnabled(button))
            app.Press(button);
        else if (!app.World.IsMoving)
            button = button == "NextButton" ? "UndoButton" : "NextButton";
    }
}
