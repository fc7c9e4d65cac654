using Merovane.App.Topics.GraphConstructor;

namespace Merovane.App.Tests.Topics.GraphConstructor;

/// <summary>Whatever a learner does with the board, it holds what a plain record beside it holds.</summary>
public sealed class GestureTests : IDisposable
{
    private readonly AppDriver driver = new();
    private readonly Random random = new(17);
    private DrawnRecord record = DrawnRecord.Empty;

    public GestureTests() => driver.Open(AlgorithmKind.GraphConstructor);

    private GraphComponentManager Board => driver.World.Root.Find<GraphComponentManager>()!;

    public void Dispose() => driver.Dispose();

    [Fact]
    public void Random_gestures_leave_a_sound_graph()
    {
        var (largest, deleted) = (0, 0);
        for (var i = 0; i < 2500; i++)
        {
            switch (random.Next(200))
            {
                case 0:
                    Answer("Clear", record.Letters != "");
                    break;
                case 1:
                    var type = ConstructorAlgoType.All[random.Next(4)];
                    Answer(type.CaptionKey, record.Edges.Count > 0 && type != Board.Type);
                    break;
                case < 6:
                case < 60 when Board.IsDeleting:
                    driver.Press("Mode");
                    break;
                case < 18:
                    DrawUntilEscape();
                    break;
                default:
                    if (!Board.IsDeleting)
                        Draw();
                    else if (Delete())
                        deleted++;
                    break;
            }
            driver.Settle();
            record.AssertShown(Board);
            largest = Math.Max(largest, record.Edges.Count);
        }
        Assert.True(largest > 30 && deleted > 30, $"The test is too tame: {largest} edges at most, {deleted} deletions");
    }

    /// <summary>Presses somewhere and lets go elsewhere, slowly or not.</summary>
    private void Draw()
    {
        var (from, to) = (RandomPoint(), RandomPoint());
        var (start, end) = (VertexAt(from), VertexAt(to));
        var isOnWeight = Board.Edges.Any(edge => edge.Link.Tag is { Text: not "" } tag && tag.StageBounds.Contains(from));
        var isHeld = random.Next(4) == 0;
        driver.World.Pointer.Press(from);
        driver.Tick(isHeld ? 61 : random.Next(10));
        driver.World.Pointer.Move(RandomPoint());
        driver.World.Pointer.Move(to);
        driver.World.Pointer.Release(to);
        if (start == "" && !isOnWeight && DrawingBoardBounds.Board.Contains(from))
            record = record.AddVertex();
        else if (start != "" && end != "" && start != end && !isHeld && !record.AreJoined(start, end))
            AddEdge(start + end);
    }

    private void AddEdge(string name)
    {
        if (Board.Type.Weights is not { } range)
        {
            record = record.AddEdge(name, 1);
            return;
        }
        var weight = driver.World.Root.Find<SignedInputValueScript>()!.GetDisplayValue();
        Assert.InRange(weight, range.Min, range.Max);
        if (random.Next(4) == 0)
            driver.Escape();
        else
        {
            driver.Press("OkButton");
            record = record.AddEdge(name, weight);
        }
    }

    /// <summary>The question whether to leave comes in the middle of a gesture and ends it.</summary>
    private void DrawUntilEscape()
    {
        driver.World.Pointer.Press((5, 400));
        driver.World.Pointer.Release((5, 400));
        if (Board.IsDeleting || Board.Vertices.Count == 0)
            return;
        driver.World.Pointer.Press(AppDriver.MiddleOf(Board.Vertices[0]));
        driver.Tick(random.Next(80));
        driver.World.Pointer.Move(RandomPoint());
        driver.Escape();
        driver.Tick(30 + random.Next(50));
        driver.World.Pointer.Move(RandomPoint());
        driver.Escape();
        driver.World.Pointer.Release(AppDriver.MiddleOf(Board.Vertices[^1]));
    }

    /// <summary>Clicks on something, and now and then takes that back. Nothing can be drawn meanwhile.</summary>
    private bool Delete()
    {
        if (Board.Vertices.Count > 1 && random.Next(5) == 0)
        {
            driver.World.Pointer.Press(AppDriver.MiddleOf(Board.Vertices[0]));
            driver.World.Pointer.Move(AppDriver.MiddleOf(Board.Vertices[^1]));
            driver.World.Pointer.Release(AppDriver.MiddleOf(Board.Vertices[^1]));
            return false;
        }
        var (point, before) = (RandomPoint(), record);
        var name = Board.Edges.LastOrDefault(edge => IsOnTag(edge.Link.Tag, point))?.Name ?? VertexAt(point);
        driver.Click(point);
        if (name != "")
            record = record.Delete(name);
        driver.Tick(random.Next(30));
        record.AssertShown(Board);
        if (name != "" && random.Next(3) > 0)
        {
            driver.Press("Undo deletion");
            record = before;
        }
        return name != "";
    }

    /// <summary>Presses what asks a question first, at least sometimes, and says yes or no.</summary>
    private void Answer(string button, bool isAsked)
    {
        driver.Press(button);
        Assert.Equal(isAsked, BaseDialog.IsAnyVisible);
        if (!isAsked)
            return;
        if (random.Next(2) == 0)
            driver.Escape();
        else
        {
            driver.Press("OkButton");
            record = DrawnRecord.Empty;
        }
    }

    /// <summary>Mostly on or near a vertex, if there is one; sometimes beside the board.</summary>
    private Vector2 RandomPoint()
    {
        var anywhere = new Vector2(random.Next(10, 1320), random.Next(100, 600));
        return Board.Vertices.Count == 0 || random.Next(3) == 0 ? anywhere
            : AppDriver.MiddleOf(Board.Vertices[random.Next(Board.Vertices.Count)]) + (random.Next(-40, 40), random.Next(-40, 40));
    }

    /// <summary>Who draws may miss a vertex a little; who deletes may only click its sign instead.</summary>
    private string VertexAt(Vector2 point)
    {
        return Board.Vertices.OrderBy(vertex => WayTo(vertex).Length).FirstOrDefault(IsMeant)?.Text ?? "";

        bool IsMeant(GcVertex vertex) => WayTo(vertex).Length <= (Board.IsDeleting ? 33 : 48.75f)
            || vertex.BadgeRoom is { } sign && (WayTo(vertex) - sign.Middle).Length <= sign.Width / 2;

        Vector2 WayTo(GcVertex vertex) => point - AppDriver.MiddleOf(vertex);
    }

    private static bool IsOnTag(LinkTag tag, Vector2 point)
    {
        var box = tag.StageBounds;
        return box.Contains(point) || (point - (tag.Text == "" ? box.Middle : (box.Right + 3, box.Y - 3))).Length < 17;
    }
}
