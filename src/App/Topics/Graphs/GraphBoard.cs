using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Graphs;

/// <summary>An example graph as a lesson shows it: vertices, edges and weights in their places, and the flags.</summary>
public sealed class GraphBoard : Component
{
    private const float DimmedAlpha = 0.12f;
    private const float GrowingSpeed = 6;
    private const float StartFlagTime = 1 / 3f;
    private const float WeightTime = 2 / 3f;
    private const float PulseDepth = 0.05f;
    private const float MarkTime = 0.2f;

    private static readonly NodeLook Done = NodeLook.Plain with { Badge = Badge.Settled };

    private readonly Node[] vertices;
    private readonly Dictionary<GraphEdge, Link> links;
    private readonly VertexFlag visitingFlag = new() { Alpha = 0 };
    private readonly StartFlag? startFlag;
    private readonly PulsingAnimation pulse = new() { Size = (66, 66), Alpha = 0 };
    private readonly BadgeSign legend = new(Badge.Settled) { Text = TextLookup.Get("paths_legend_visited"), Alpha = 0 };
    private GraphEdge? highlighted;

    public GraphBoard(ExampleGraph example)
    {
        Graph = example.Graph;
        VertexTime = Graph.IsDirected ? 0.22f : 1 / 6f;
        vertices = [.. example.Places.Select((place, vertex) => new Node
        {
            Text = Graph[vertex], Style = TextRoles.Vertex, Position = Stage.ToWorld(place), Size = (66, 66), Alpha = 0,
        })];
        links = Graph.Edges.ToDictionary(static edge => edge,
            edge => new Link(vertices[edge.From], vertices[edge.To]) { HasArrow = Graph.IsDirected, Alpha = 0 });
        foreach (var (edge, place) in Graph.Edges.Zip(example.WeightPlaces))
        {
            Vector2 from = example.Places[edge.From], to = example.Places[edge.To];
            (links[edge].Tag.Text, links[edge].Tag.Share) = (AppUtils.NumberText(edge.Weight), (place - from).Length / (to - from).Length);
        }
        Object.AddAll([.. links.Values, pulse, .. vertices, visitingFlag, legend]);
        if (example.StartFlag is { } flagPlace)
            Object.Add(startFlag = new StartFlag
            {
                Text = TextLookup.Get("caption_start"), Position = Stage.ToWorld(flagPlace).WithZ(-0.1f), Alpha = 0,
            });
    }

    public Graph Graph { get; }

    /// <summary>How long the vertices take to appear.</summary>
    public float VertexTime { get; init; }

    /// <summary>How long it takes to dim what is not being explained.</summary>
    public float DimmingTime { get; init; } = 0.25f;

    /// <summary>How long the visiting flag takes to come or to go.</summary>
    public float FlagTime { get; init; } = 0.2f;

    /// <summary>How many world units a second the ends of a highlight move.</summary>
    public float HighlightSpeed { get; init; } = 10;

    /// <summary>Where the mark of a done vertex is explained, once there is one.</summary>
    public Vector3 LegendPlace { init => legend.Position = value; }

    public Node this[int vertex] => vertices[vertex];

    public Link this[GraphEdge edge] => links[edge];

    /// <summary>The first picture. Edges without arrows grow from their middles; the others all arrive at the same time.</summary>
    public Animation Show() => done =>
    {
        var shortest = links.Values.Min(LengthOf);
        // Weights take longer than the lines they stand on, and nobody waits for them.
        Together(links.Values.Select(static link => AtOnce(() => link.Tag.Alpha = 0).Then(link.Tag.FadeTo(1, WeightTime)))).Play();
        Together([
            .. vertices.Select(vertex => vertex.FadeTo(1, VertexTime)),
            .. links.Values.Select(link => AtOnce(() => link.Alpha = 1)
                .Then(Graph.IsDirected ? link.Grow(speed: GrowingSpeed * LengthOf(link) / shortest) : link.Grow(0.5f, GrowingSpeed))),
            startFlag?.FadeTo(1, StartFlagTime) ?? Nothing,
        ])(done);
    };

    /// <summary>Dims everything but these vertices and edges.</summary>
    public Animation Focus(Func<int, bool> isVertexInFocus, Func<GraphEdge, bool> isEdgeInFocus) => done => Together([
        .. vertices.Select((vertex, number) => vertex.FadeTo(isVertexInFocus(number) ? 1 : DimmedAlpha, DimmingTime)),
        .. links.Select(link => link.Value.FadeTo(isEdgeInFocus(link.Key) ? 1 : DimmedAlpha, DimmingTime)),
    ])(done);

    public Animation FocusOnAll() => Focus(static _ => true, static _ => true);

    /// <summary>Puts the visiting flag on a vertex, or takes it away. It does not fly: it goes here and comes there.</summary>
    public Animation Flag(int? vertex) => done => InTurn(
        visitingFlag.FadeTo(0, FlagTime),
        AtOnce(() => visitingFlag.Position = vertex is { } at ? vertices[at].Position.WithZ(-0.2f) : visitingFlag.Position),
        visitingFlag.FadeTo(vertex is null ? 0 : 1, FlagTime))(done);

    /// <summary>Highlights an edge and its weight in place of the one before, or none.</summary>
    public Animation Highlight(GraphEdge? edge) => done =>
    {
        var before = highlighted;
        this.Change(static at => ref at.highlighted, edge);
        Together(
            before is null || before == edge ? Nothing : links[before].Highlight(false, HighlightSpeed),
            edge is null ? Nothing : links[edge].Highlight(true, HighlightSpeed))(done);
    };

    /// <summary>Marks a vertex of which nothing more is to be learned.</summary>
    public Animation MarkDone(int vertex) => Together(vertices[vertex].ChangeLook(Done, MarkTime), legend.FadeTo(1, MarkTime));

    public Animation RemoveMarks() =>
        Together([.. vertices.Select(static vertex => vertex.ChangeLook(NodeLook.Plain, MarkTime)), legend.FadeTo(0, MarkTime)]);

    /// <summary>Lets rings run out from a vertex until another one is named, or none.</summary>
    public Animation Pulse(int? vertex) => done =>
    {
        if (vertex is { } at)
            pulse.Position = vertices[at].Position.WithZ(PulseDepth);
        pulse.FadeTo(vertex is null ? 0 : 1)(done);
    };

    private static float LengthOf(Link link) => Vector3.Distance(link.From.Position, link.To.Position);
}
