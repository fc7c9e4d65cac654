namespace Merovane.App.Topics.Graphs;

/// <summary>What all lessons on an example graph share: the graph with its figures above the dock, the choice of examples, the pages.</summary>
public static class GraphScene
{
    private const float FadeTime = 0.2f;

    /// <param name="figures">What stands beside the graph, and how strong it is in the first picture.</param>
    public static SceneObject Create(
        ExamplesDialog examples,
        LocalizedMessage initialMessage,
        GraphBoard board,
        IReadOnlyList<(Component Figure, float Alpha)> figures,
        Action<StepTable> writeSteps,
        Func<IReadOnlyList<InfoTab>> createInfo,
        CheckTheCodeContent code)
    {
        foreach (var (figure, _) in figures)
            figure.Object.Attach(new CanvasGroup { Alpha = 0 });
        return new SceneObject
        {
            Children =
            [
                board,
                .. figures.Select(static figure => figure.Figure.Object),
                new GraphActivity
                {
                    InitialMessage = initialMessage,
                    WriteSteps = writeSteps,
                    FirstPicture = Animations.Together([board.Show(), .. figures.Select(static figure => figure.Figure.FadeTo(figure.Alpha, FadeTime))]),
                },
                examples,
                new TopicPages(createInfo, code),
            ],
        };
    }

    /// <summary>A queue of vertices. When one has left, the others move up one after another.</summary>
    /// <param name="place">The middle of the first box on the stage.</param>
    public static QueueDs CreateQueue(Vector2 place, float captionSize) => new()
    {
        Position = Stage.ToWorld(place), BoxSize = (60, 50), Pitch = 66, FadeTime = 0.2f, MovesUpInTurn = true, Boxes = { Speed = 0.5f },
        Caption = { Text = TextLookup.Get("caption_queue"), TextSize = captionSize },
    };
}
