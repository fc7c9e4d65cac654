namespace Merovane.App.Topics.GraphConstructor;

/// <summary>
/// Makes a drawing of what the pointer does from a press on a vertex until its release: once it has left the vertex
/// an edge follows it, and a vertex that was held long enough goes with it.
/// </summary>
public sealed class TouchCatcher : Component
{
    private const float HoldTime = 1;
    private const float MovedDepth = -2;

    // A finger does not hit exactly, and no other vertex would find room so near to the middle of one.
    private const float ReachOfVertex = 0.65f;

    private static readonly NodeLook Moved = NodeLook.Plain with { IsChosen = true };

    private readonly Shape tip = new() { Name = "Tip", Color = Color.Transparent };
    private readonly GraphComponentManager graph;
    private GcVertex? pressed;
    private Vector3 lastPlace;
    private Vector3? grip;
    private Link? line;
    private Routine? hold;

    public TouchCatcher(GraphComponentManager graph)
    {
        this.graph = graph;
        Object.Add(tip);
    }

    /// <summary>An edge has been led from one vertex to another.</summary>
    public Action<GcVertex, GcVertex>? Joined { get; set; }

    /// <summary>The vertex that is meant by a place on it or just beside it.</summary>
    public GcVertex? VertexAt(Vector3 place)
    {
        return graph.Vertices.Where(vertex => DistanceTo(vertex) <= ReachOfVertex).MinBy(DistanceTo);

        float DistanceTo(GcVertex vertex) => Vector3.Distance(place.WithZ(0), vertex.Position.WithZ(0));
    }

    /// <summary>Begins to draw, where that is possible now.</summary>
    public void Press(GcVertex vertex, Vector3 place)
    {
        Stop();
        if (!IsActiveInHierarchy)
            return;
        (pressed, lastPlace) = (vertex, place);
        hold = StartRoutine(Wait.AndCall(HoldTime, Grip));
    }

    public void Drag(Vector3 place)
    {
        lastPlace = place;
        if (pressed is null)
            return;
        if (grip is { } held)
            graph.MoveVertex(pressed, place + held);
        else if (line is not null || VertexAt(place) != pressed)
            DrawLine(pressed, place);
    }

    /// <summary>Only at a vertex does an edge end.</summary>
    public void Release(Vector3 place)
    {
        var (start, end) = (pressed, line is null ? null : VertexAt(place));
        Stop();
        if (start is not null && end is not null && start != end)
            Joined?.Invoke(start, end);
    }

    /// <summary>Forgets what was begun: an edge that leads nowhere yet goes, a vertex stays where it is.</summary>
    public void Stop()
    {
        hold?.Stop();
        line?.Destroy();
        if (grip is not null && pressed is not null)
            (pressed.Look, pressed.Position) = (NodeLook.Plain, pressed.Position.WithZ(0));
        (pressed, grip, line) = (null, null, null);
    }

    protected override void OnDisable() => Stop();

    private void Grip()
    {
        grip = pressed!.Position - lastPlace;
        (pressed.Look, pressed.Position) = (Moved, pressed.Position.WithZ(MovedDepth));
    }

    private void DrawLine(GcVertex start, Vector3 place)
    {
        hold?.Stop();
        tip.Position = DrawingBoardBounds.Limit(place, margin: 0);
        if (line is null)
            Object.Add(line = new Link(start, tip) { Name = "Line", HasArrow = graph.Type.IsDirected });
    }
}
