using Merovane.App.Topics.GraphConstructor;
using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.GraphConstructor;

public sealed class FlagTests : IDisposable
{
    private readonly AppDriver driver = new();

    public FlagTests() => driver.Open(AlgorithmKind.GraphConstructor);

    public void Dispose() => driver.Dispose();

    /// <param name="y">Where the vertex stands that gets the flag.</param>
    /// <param name="neighbours">The places that edges lead to from there, as steps of 100 units: right, down.</param>
    [Theory]
    [InlineData(350, "", 0, -1)]
    [InlineData(150, "", 0, 1)] // too near to the title
    [InlineData(350, "0 -2", 0, 1)]
    [InlineData(350, "0 -2, 0 2", 1, 0)]
    [InlineData(350, "0 -2, 0 2, 2 0", -1, 0)]
    [InlineData(350, "0 -1, 0 1, 1 0, -3 0", -1, 0)] // an edge is better covered than a vertex
    [InlineData(350, "0 -2, 1 -2, 0 2, 1 2, 2 0, -2 0", 0, -1)] // between two vertices nobody would know whose it is
    [InlineData(350, "1 0, -1 0", 0, -1)] // but it is better to stand near two vertices than on one
    [InlineData(540, "0 -1, 3 0, -1 0", 1, 0)]
    [InlineData(350, "1 0", 1, -1, 70)] // at the side of the board it slides inwards
    [InlineData(350, "-1 0, 0 -1", -1, 1, 1264)]
    public void A_flag_stands_where_it_covers_least(float y, string neighbours, int right, int down, float x = 600)
    {
        var graph = driver.World.Root.Find<GraphComponentManager>()!;
        graph.AddVertex(Stage.ToWorld((x, y)));
        var vertex = graph.Vertices[0];
        foreach (var way in neighbours.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(static way => way.Split(' ').Select(float.Parse).ToArray()))
        {
            graph.AddVertex(Stage.ToWorld((x + 100 * way[0], y + 100 * way[1])));
            graph.AddEdge(vertex, graph.Vertices[^1]);
        }
        var place = new FlagRoom(graph).Find(new StartFlag { Text = "start" }, vertex, []) - (x, y);
        Assert.Equal((right, down), (Math.Sign(MathF.Round(place.X)), Math.Sign(MathF.Round(place.Y))));
    }
}
