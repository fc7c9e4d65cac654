using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>The graph that the learner draws: its vertices by letter, and its edges as they came.</summary>
public sealed class GraphComponentManager : Component
{
    private const string Letters = "ABCDEFGHIJKL";

    private readonly TouchCatcher catcher;
    private readonly List<GcVertex> vertices = [];
    private readonly List<GcEdge> edges = [];
    private readonly TagRoom room;

    public GraphComponentManager()
    {
        room = new TagRoom(this);
        Object.Add(catcher = new TouchCatcher(this));
    }

    /// <summary>The learner has led an edge from one vertex to another.</summary>
    public required Action<GcVertex, GcVertex> Joined { init => catcher.Joined = value; }

    /// <summary>A vertex or an edge was clicked while they can be deleted.</summary>
    public required DeletionListener Deleted { private get; init; }

    public IReadOnlyList<GcVertex> Vertices => vertices;

    public IReadOnlyList<GcEdge> Edges => edges;

    public bool IsFull => vertices.Count == Letters.Length;

    /// <summary>What the graph is drawn for.</summary>
    public ConstructorAlgoType Type { get; set; } = ConstructorAlgoType.DfsBfs;

    /// <summary>Everything carries a mark, and a click takes it away.</summary>
    public bool IsDeleting { get; private set; }

    public Link this[Node one, Node other] => edges.First(edge => edge.Touches(one) && edge.Touches(other)).Link;

    /// <summary>Puts a vertex on the board, as near to a place as the others allow, and gives it the first free letter.</summary>
    public void AddVertex(Vector3 place)
    {
        var letter = Letters.First(letter => !vertices.Exists(vertex => vertex.Text[0] == letter));
        Put(new GcVertex($"{letter}", catcher) { Position = FindRoom(place, vertices) });
    }

    /// <summary>Brings a vertex to a place on the board. Those that stand there give way.</summary>
    public void MoveVertex(GcVertex vertex, Vector3 place)
    {
        vertex.Position = DrawingBoardBounds.Limit(place).WithZ(vertex.Position.Z);
        foreach (var other in vertices.Where(other => other != vertex && DrawingBoardBounds.AreTooNear(other.Position, vertex.Position)))
            other.Position = FindRoom(other.Position, vertices.Where(neighbour => neighbour != other));
        room.Arrange();
    }

    /// <summary>One edge at most joins two vertices, in whichever direction.</summary>
    public bool AreJoined(GcVertex one, GcVertex other) => edges.Exists(edge => edge.Touches(one) && edge.Touches(other));

    public bool HasWeightAt(Vector3 place) => edges.Exists(edge => !edge.Link.Tag.IsEmpty && edge.Link.Tag.StageBounds.Contains(Stage.ToStage(place)));

    public GcEdge AddEdge(GcVertex start, GcVertex end)
    {
        var edge = new GcEdge(start, end, Type.IsDirected);
        Put(edge);
        return edge;
    }

    public void Weigh(GcEdge edge, int weight)
    {
        edge.Weight = weight;
        room.Arrange();
    }

    public void TakeAway(GcEdge edge)
    {
        edges.Remove(edge);
        edge.Link.Object.Leave();
        room.Arrange();
    }

    public void Clear()
    {
        edges.ForEach(static edge => edge.Link.Object.Leave());
        edges.Clear();
        vertices.ForEach(static vertex => vertex.Object.Leave());
        vertices.Clear();
    }

    /// <summary>Lets the learner draw, or delete what there is.</summary>
    public void Edit(bool isDeleting)
    {
        IsDeleting = isDeleting;
        catcher.IsActive = !isDeleting;
        vertices.ForEach(Prepare);
        edges.ForEach(Prepare);
    }

    /// <summary>The graph stays as it is. Vertices can be clicked as long as somebody wants to hear their numbers.</summary>
    public void LetChoose(Action<int>? choose)
    {
        catcher.IsActive = false;
        foreach (var (number, vertex) in vertices.Index())
            vertex.Clicked = choose is null ? null : () => choose(number);
    }

    /// <summary>Ends what the pointer is doing on the board.</summary>
    public void StopDrawing() => catcher.Stop();

    /// <summary>The graph as algorithms see it: vertices and edges by letter, in whatever order they were drawn.</summary>
    public Graph ToGraph() => new(
        string.Concat(vertices.Select(static vertex => vertex.Text)),
        [.. edges.Select(Read).OrderBy(static edge => edge.From).ThenBy(static edge => edge.To)],
        Type.IsDirected);

    private GraphEdge Read(GcEdge edge)
    {
        int start = vertices.IndexOf(edge.Start), end = vertices.IndexOf(edge.End);
        return Type.IsDirected || start < end ? new(start, end, edge.Weight) : new(end, start, edge.Weight);
    }

    private void Delete(GcVertex vertex)
    {
        var cut = edges.FindAll(edge => edge.Touches(vertex));
        cut.ForEach(TakeAway);
        vertices.Remove(vertex);
        vertex.Object.Leave();
        Deleted("gc_vertex_deleted", vertex.Text, () =>
        {
            Put(vertex);
            cut.ForEach(Put);
        });
    }

    private void Delete(GcEdge edge)
    {
        TakeAway(edge);
        Deleted("gc_edge_deleted", edge.Name, () => Put(edge));
    }

    private void Put(GcVertex vertex)
    {
        vertices.Insert(vertices.Count(other => other.Text[0] < vertex.Text[0]), vertex);
        Prepare(vertex);
        Object.Add(vertex);
        room.Arrange();
    }

    private void Put(GcEdge edge)
    {
        edges.Add(edge);
        Prepare(edge);
        Object.Add(edge.Link);
        room.Arrange();
    }

    private void Prepare(GcVertex vertex)
    {
        vertex.Look = NodeLook.Plain with { Badge = IsDeleting ? Badge.Delete : Badge.None };
        vertex.Clicked = IsDeleting ? () => Delete(vertex) : null;
    }

    private void Prepare(GcEdge edge) => edge.MarkForDeletion(IsDeleting ? () => Delete(edge) : null);

    private static Vector3 FindRoom(Vector3 wish, IEnumerable<GcVertex> others) =>
        DrawingBoardBounds.FindRoom(wish, [.. others.Select(static other => other.Position)]);
}
