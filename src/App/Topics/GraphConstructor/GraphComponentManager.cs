namespace Merovane.App.Topics.GraphConstructor;

/// <summary>The graph that the learner draws: its vertices by letter, and its edges as they came.</summary>
public sealed class GraphComponentManager : Component
{
    private const string Letters = "ABCDEFGHIJKL";

    private readonly TouchCatcher catcher;
    private readonly List<GcVertex> vertices = [];
    private readonly List<GcEdge> edges = [];

    public GraphComponentManager() => Object.Add(catcher = new TouchCatcher(this));

    /// <summary>The learner has led an edge from one vertex to another.</summary>
    public required Action<GcVertex, GcVertex> Joined { init => catcher.Joined = value; }

    public IReadOnlyList<GcVertex> Vertices => vertices;

    public IReadOnlyList<GcEdge> Edges => edges;

    public bool IsFull => vertices.Count == Letters.Length;

    /// <summary>Puts a vertex on the board, as near to a place as the others allow, and gives it the first free letter.</summary>
    public void AddVertex(Vector3 place)
    {
        var index = vertices.TakeWhile((vertex, i) => vertex.Text[0] == Letters[i]).Count();
        var vertex = new GcVertex($"{Letters[index]}", catcher) { Position = FindRoom(place, vertices), Clicked = static () => { } };
        vertices.Insert(index, vertex);
        Object.Add(vertex);
    }

    public GcVertex? VertexAt(Vector3 place) => vertices.Find(vertex => vertex.IsAt(place));

    /// <summary>Brings a vertex to a place on the board. Those that stand there give way.</summary>
    public void MoveVertex(GcVertex vertex, Vector3 place)
    {
        vertex.Position = DrawingBoardBounds.Limit(place).WithZ(vertex.Position.Z);
        foreach (var other in vertices.Where(other => other != vertex && DrawingBoardBounds.AreTooNear(other.Position, vertex.Position)))
            other.Position = FindRoom(other.Position, vertices.Where(neighbour => neighbour != other));
    }

    /// <summary>One edge at most joins two vertices, in whichever direction.</summary>
    public bool AreJoined(GcVertex one, GcVertex other) => edges.Exists(edge => edge.Joins(one, other));

    public void AddEdge(GcVertex start, GcVertex end)
    {
        var edge = new GcEdge(start, end);
        edges.Add(edge);
        Object.Add(edge.Link);
    }

    /// <summary>Ends what the pointer is doing on the board.</summary>
    public void StopDrawing() => catcher.Stop();

    private static Vector3 FindRoom(Vector3 wish, IEnumerable<GcVertex> others) =>
        DrawingBoardBounds.FindRoom(wish, [.. others.Select(static other => other.Position)]);
}
