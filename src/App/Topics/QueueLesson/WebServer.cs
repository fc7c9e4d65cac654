using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>Three computers send requests to a server, where they wait for one of three workers. Each worker answers straight to the left.</summary>
internal sealed class WebServer : LessonPicture
{
    private const float LineSpeed = 4.5f * Stage.UnitsPerWorldUnit;

    private static readonly Color LineColor = Color.FromBytes(112, 112, 112);
    private static readonly Color[] Colors = [Color.FromHex("#EBB95C"), Color.FromHex("#F7776A"), Color.FromHex("#88C5EA")];

    // The rows from above in which requests are sent, and in which workers are ready: each with its delay.
    private static readonly (int Row, float Delay)[] Sent = [(1, 0), (0, 0.2f), (2, 0.5f)];
    private static readonly (int Row, float Delay)[] Ready = [(0, 0), (2, 0.2f), (1, 0.3f)];

    private readonly DrawnLine[] requests = CreateLines(226, 343, -12);
    private readonly DrawnLine[] answers = CreateLines(1068, 366, 14);
    private readonly DrawnLine[] deliveries = CreateLines(346, 232, 14);
    private readonly Worker[] workers = [.. Colors.Select(static (color, row) => new Worker(color) { Position = Stage.ToWorld((1128, Y(row))) })];
    private readonly QueueDs queue = new() { Position = Stage.ToWorld((890, 263)), Capacity = 3, Pitch = -120, FrameColor = Palette.Slate };

    public WebServer() => Object.AddAll([
        new Shape { Position = Stage.ToWorld((785, 322)), Size = (866, 396), Radius = 18, Color = Palette.Shelf },
        new Label { Text = TextLookup.Get("queue_caption_server"), Style = TextRoles.ChartCaption, Color = Palette.Label, Position = Stage.ToWorld((666, 155)), Size = (580, 30) },
        .. Colors.SelectMany(CreateClient),
        .. requests.Concat(answers).Concat(deliveries).Select(static line => line.Object),
        .. workers.Select(static worker => worker.Object),
        queue]);

    public Animation SendRequests() => Together(Sent.Select(sent => InTurn(requests[sent.Row].GrowAtSpeed(LineSpeed), Enqueue(Colors[sent.Row])).After(this, sent.Delay)));

    /// <summary>One request after another is taken by a worker, who begins at once.</summary>
    public Animation Work() => InTurn(Sent.Select(sent => queue.Dequeue().Then(workers[sent.Row].Start)));

    public Animation Answer() => Together(Ready.Select(ready =>
        InTurn(workers[ready.Row].Finish(), answers[ready.Row].GrowAtSpeed(LineSpeed), deliveries[ready.Row].GrowAtSpeed(LineSpeed)).After(this, ready.Delay)));

    private static float Y(int row) => 188 + 136 * row;

    private static IEnumerable<SceneObject> CreateClient(Color color, int row) => [
        new Picture { Source = "Images/Queue/Computer", Size = (120, 76), Position = Stage.ToWorld((158, Y(row) + 2)) },
        new Shape { Size = (78, 48), Radius = 4, Color = color, Position = Stage.ToWorld((158, Y(row) - 5)) }];

    private static DrawnLine[] CreateLines(float from, float to, float above) =>
        [.. Enumerable.Range(0, 3).Select(row => new DrawnLine((from, Y(row) + above), (to, Y(row) + above)) { Color = LineColor, Width = 2.25f, Arrow = 18, IsDrawn = false })];

    private Animation Enqueue(Color color) => done => queue.Enqueue(new ValueBox { Size = queue.BoxSize, Color = color, Alpha = 0 })(done);
}
