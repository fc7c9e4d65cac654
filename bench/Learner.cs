using Merovane.App.Topics.GraphConstructor;
using Merovane.App.Topics.SearchTrees;

namespace Merovane.Bench;

/// <summary>What somebody does with the program, tick by tick.</summary>
internal sealed class Learner(AppDriver app)
{
    private const int TicksToLook = 6;
    private const int Patience = 30;

    private string wanted = "NextButton";
    // To look for it each time would cost more than the program does.
    private SceneObject? button;
    private int waited;

    /// <summary>What is done in which topic, after what.</summary>
    public IEnumerable<(string What, Topic Topic, Action Prepare, Action<int> Act)> Tasks =>
    [
        ("Heap sort played", TopicTable.Get(AlgorithmKind.HeapSort), static () => { }, PlayStep),
        ("Queue lesson played, with its large pictures", TopicTable.Get(AlgorithmKind.Queue), static () => { }, PlayStep),
        ("Shortest paths played", TopicTable.Get(AlgorithmKind.DijkstraAlgorithm), static () => { }, PlayStep),
        ("Red-black tree of 63 nodes played, with all NIL leaves", TopicTable.Get(AlgorithmKind.BstInsertDelete, TreeKind.RedBlack), FillTree, PlayStep),
        ("Bellman-Ford played on 12 vertices with 66 edges", TopicTable.Get(AlgorithmKind.GraphConstructor), StartBellmanFord, ChooseVerticesAndPlay),
        ("Vertex with 11 of 66 edges dragged", TopicTable.Get(AlgorithmKind.GraphConstructor), HoldVertex, DragVertex),
    ];

    public void Scroll(int tick)
    {
        if (tick % 20 == 0)
            app.World.Pointer.Wheel((600, 400), (0, tick / 120 % 2 == 0 ? -1 : 1));
    }

    /// <summary>Forward to the last step, then back to the first.</summary>
    public void PlayStep(int tick)
    {
        if (tick % TicksToLook > 0)
            return;
        if (button is null or { IsDestroyed: true })
            button = app.TryFind(wanted);
        if (button is { IsActiveInHierarchy: true } && button.Get<UiButton>()!.IsEnabled())
        {
            app.Click(AppDriver.MiddleOf(button));
            waited = 0;
        }
        else if (++waited == Patience)
            (wanted, button, waited) = (wanted == "NextButton" ? "UndoButton" : "NextButton", null, 0);
    }

    private static void FillTree()
    {
        var keys = from step in (int[])[32, 16, 8, 4, 2, 1] from key in Enumerable.Range(1, 63) where key % (2 * step) == step select key;
        SceneArguments.SetPayload(new TreeExample("hs_red_black_tree", [.. keys]) { ToDelete = 8 });
        GameController.Instance.OnRandom();
    }

    private void StartBellmanFord()
    {
        DrawCompleteGraph();
        app.Press("Apply");
    }

    private void ChooseVerticesAndPlay(int tick)
    {
        if (tick == 10)
            app.Click(PlaceOfVertex(0));
        else if (tick == 20)
            app.Click(PlaceOfVertex(11));
        else if (tick > 30)
            PlayStep(tick);
    }

    private void HoldVertex()
    {
        DrawCompleteGraph();
        app.World.Pointer.Press(PlaceOfVertex(0));
    }

    private Vector2 PlaceOfVertex(int index) => AppDriver.MiddleOf(app.World.Root.Find<GraphComponentManager>()!.Vertices[index]);

    /// <summary>The largest graph there can be.</summary>
    private void DrawCompleteGraph()
    {
        app.Press("constructor_kind_bellman_ford");
        var graph = app.World.Root.Find<GraphComponentManager>()!;
        for (var i = 0; i < 12; i++)
            graph.AddVertex(new(7 * MathF.Cos(i * MathF.Tau / 12), 2.5f * MathF.Sin(i * MathF.Tau / 12), 0));
        foreach (var start in graph.Vertices)
            foreach (var end in graph.Vertices.Where(end => !graph.AreJoined(start, end) && end != start))
                graph.AddEdge(start, end).Weight = -42;
    }

    private void DragVertex(int tick) =>
        app.World.Pointer.Move((667 + 500 * MathF.Cos(tick / 60f), 347 + 180 * MathF.Sin(tick / 60f)));
}
