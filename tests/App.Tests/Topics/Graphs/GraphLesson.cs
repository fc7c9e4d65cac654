using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

/// <summary>Opens a lesson on a graph of the test's own, whose vertices stand in a ring.</summary>
internal static class GraphLesson
{
    public static AppDriver Open(AlgorithmKind kind, Func<GraphExamples, SceneObject> build, Graph graph)
    {
        var example = new ExampleGraph(graph)
        {
            Places = [.. Enumerable.Range(0, graph.Count).Select(vertex => PlaceOf(vertex * MathF.Tau / graph.Count))],
        };
        var topic = TopicTable.Get(kind) with { Build = () => build(new GraphExamples("OwnGraph", [example])) };
        var driver = new AppDriver(adjust: options => options with { Topics = [topic] });
        driver.Open(topic);
        return driver;
    }

    /// <summary>Presses Next and Undo at any moment. Whenever all rests, the boxes of a stack or a queue stand at the places of their numbers.</summary>
    public static void StepQuickly(AppDriver driver)
    {
        var boxes = driver.World.Root.Find<Line>()!;
        var random = new Random(5);
        for (var click = 1; click <= 60; click++)
        {
            driver.Press(random.Next(3) > 0 ? "NextButton" : "UndoButton");
            driver.Tick(random.Next(40));
            if (click % 5 > 0)
                continue;
            driver.Settle();
            Assert.Equal(Enumerable.Range(0, boxes.Order.Count).Select(boxes.PlaceOf), boxes.Order.Select(static box => box.Position));
        }
    }

    private static Vector2 PlaceOf(float angle) => (330 + 220 * MathF.Cos(angle), 350 + 180 * MathF.Sin(angle));
}
