using Merovane.App.Topics.GraphConstructor;

namespace Merovane.App.Tests.Topics.GraphConstructor;

public sealed class GestureTests : IDisposable
{
    private readonly AppDriver driver = new();
    private readonly Random random = new(17);

    public GestureTests()
    {
        GameManager.Instance.StartGraphConstructorScene();
        driver.Settle();
    }

    private GraphComponentManager Graph => driver.World.Root.Find<GraphComponentManager>()!;

    public void Dispose() => driver.Dispose();

    /// <summary>Whatever the pointer does, the board holds what a plain record beside it holds.</summary>
    [Fact]
    public void Random_gestures_leave_a_sound_graph()
    {
        var (letters, edges) = ("", new HashSet<string>());
        for (var i = 0; i < 600; i++)
        {
            var (from, to) = (RandomPoint(), RandomPoint());
            var (start, end) = (LetterAt(from), LetterAt(to));
            var isHeld = random.Next(4) == 0;
            driver.World.Pointer.Press(from);
            driver.Tick(isHeld ? 61 : random.Next(10));
            driver.World.Pointer.Move(RandomPoint());
            driver.World.Pointer.Move(to);
            driver.World.Pointer.Release(to);
            driver.Settle();

            if (start == "" && DrawingBoardBounds.Board.Contains(from) && letters.Length < 12)
                letters = string.Concat((letters + "ABCDEFGHIJKL".First(letter => !letters.Contains(letter))).Order());
            else if (start != "" && end != "" && start != end && !isHeld && !edges.Contains(end + start))
                edges.Add(start + end);
            AssertShown(letters, edges);
        }
        Assert.Equal(12, letters.Length);
        Assert.True(edges.Count > 40);
    }

    private void AssertShown(string letters, HashSet<string> edges)
    {
        Assert.Equal(letters, string.Concat(Graph.Vertices.Select(static vertex => vertex.Text)));
        Assert.Equal(edges.Order(), Graph.Edges.Select(static edge => edge.Start.Text + edge.End.Text).Order());
        Assert.Equal(letters.Length, driver.World.Root.FindAll<GcVertex>().Count);
        Assert.Equal(edges.Count, driver.World.Root.FindAll<Link>().Count);
        foreach (var vertex in Graph.Vertices)
        {
            Assert.Equal(vertex.Position, DrawingBoardBounds.Limit(vertex.Position));
            Assert.DoesNotContain(Graph.Vertices, other => other != vertex && DrawingBoardBounds.AreTooNear(other.Position, vertex.Position));
        }
    }

    /// <summary>Mostly on or near a vertex, if there is one; sometimes beside the board.</summary>
    private Vector2 RandomPoint()
    {
        var anywhere = new Vector2(random.Next(10, 1320), random.Next(100, 600));
        return Graph.Vertices.Count == 0 || random.Next(3) == 0 ? anywhere
            : AppDriver.MiddleOf(Graph.Vertices[random.Next(Graph.Vertices.Count)]) + (random.Next(-30, 30), random.Next(-30, 30));
    }

    private string LetterAt(Vector2 point) => Graph.Vertices.FirstOrDefault(vertex => (AppDriver.MiddleOf(vertex) - point).Length < 33)?.Text ?? "";
}
