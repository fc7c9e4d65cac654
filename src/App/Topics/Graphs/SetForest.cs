using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Graphs;

/// <summary>Disjoint sets on the board: each is a tree below its root. It lies on the middle of the row of roots.</summary>
public sealed class SetForest : Component
{
    private const float Diameter = ForestShape.NodeSize * Stage.UnitsPerWorldUnit;

    // A finger does not hit exactly. Half of the way to the next node is meant for this one.
    private const float ClickMargin = ForestShape.SiblingGap / 2 * Stage.UnitsPerWorldUnit;

    private const float DimmedAlpha = 0.2f;
    private const float HideTime = 0.125f;
    private const float ShowTime = 0.25f;

    // High enough for an arrow between two nodes to have a shaft.
    private const float RowHeight = 100 / Stage.UnitsPerWorldUnit;

    private static readonly Color[] Colors = [.. new[]
    {
        "#FA9191", "#FFED90", "#ADF39A", "#A2DAEF", "#EC9AE5", "#FFFFFF", "#8BC58B", "#F5B462", "#65A8F5", "#F2FF64", "#94FFEB",
    }.Select(Color.FromHex)];

    private readonly Node[] nodes;

    // From each node to its parent; that of a root is not seen.
    private readonly Link[] lines;
    private ForestShape shape;

    public SetForest(DisjointSets sets)
    {
        shape = ForestShape.Of(sets);
        nodes = [.. shape.Places.Select((_, element) => new Node
        {
            Name = $"Node {(char)('A' + element)}",
            Text = $"{(char)('A' + element)}",
            Look = new(Colors[element]),
            Size = (Diameter, Diameter),
            RimWidth = 3,
            ClickMargin = ClickMargin,
            MarkPlace = (30, -30),
            Position = PlaceOf(element),
        })];
        lines = [.. nodes.Select((node, element) => new Link(node, nodes[sets.Parents[element]]) { Width = 6, Alpha = shape.IsRoot(element) ? 0 : 1 })];
        Object.AddAll([.. lines, .. nodes]);
    }

    public IReadOnlyList<Node> Nodes => nodes;

    /// <summary>The line from an element to its parent.</summary>
    public Link LineOf(int element) => lines[element];

    /// <summary>Hangs an element with all below it under another one. This tree goes, the others make room, and it comes again in its new place.</summary>
    public Animation Hang(int element, int parent) => done =>
    {
        this.Change(static at => ref at.shape, shape.Hang(element, parent));
        var moved = shape.TreeOf(element).ToList();
        InTurn(
            Fade(moved, 0, HideTime),
            Glide(PlacesOf(Enumerable.Range(0, nodes.Length).Except(moved))),
            Node.Arrange(PlacesOf(moved), 0),
            lines[element].Lead(nodes[element], nodes[parent], 0),
            Fade(moved, 1, ShowTime))(done);
    };

    /// <summary>Dims all but two nodes, and every line.</summary>
    public Animation Focus(int first, int second) => done => Together(
        Together(nodes.Select((node, element) => node.FadeTo(element == first || element == second ? 1 : DimmedAlpha))),
        FadeLines(DimmedAlpha))(done);

    public Animation FocusOnAll() => done => Together(Together(nodes.Select(static node => node.FadeTo(1))), FadeLines(1))(done);

    private Animation FadeLines(float alpha) => Together(lines.Where((_, element) => !shape.IsRoot(element)).Select(line => line.FadeTo(alpha)));

    /// <summary>Fades elements that all have a parent.</summary>
    private Animation Fade(IEnumerable<int> elements, float alpha, float seconds) =>
        Together(elements.Select(element => Together(nodes[element].FadeTo(alpha, seconds), lines[element].FadeTo(alpha, seconds))));

    private Dictionary<Node, Vector3> PlacesOf(IEnumerable<int> elements) =>
        elements.ToDictionary(element => nodes[element], PlaceOf);

    private Vector3 PlaceOf(int element) => (shape.Places[element].X, RowHeight * shape.Places[element].Y);

    /// <summary>All arrive together. Longer ways take longer, but not as much longer as they are.</summary>
    private static Animation Glide(Dictionary<Node, Vector3> places)
    {
        var farthest = places.Max(static place => Vector3.Distance(place.Key.Position, place.Value));
        return Node.Arrange(places, farthest / (Moves.UnitSpeed * (0.25f + (farthest - 0.75f) / 4.5f)));
    }
}
