namespace Merovane.App;

/// <summary>All that says the state of a node. A chosen one keeps its colour and gets a ring around it.</summary>
public sealed record NodeLook(Color Color, NodeRing Ring = NodeRing.None, Badge Badge = Badge.None, bool IsChosen = false)
{
    public static readonly NodeLook Plain = new(Palette.Paper);
    public static readonly NodeLook Considered = new(Palette.Look, NodeRing.Ink);
    public static readonly NodeLook Visited = new(Palette.Visited, NodeRing.Ink);
    public static readonly NodeLook VisitedDepthFirst = new(Palette.VisitedDepthFirst, NodeRing.Ink);
    public static readonly NodeLook VisitedBreadthFirst = new(Palette.VisitedBreadthFirst, NodeRing.Ink);

    internal bool HasDarkRing => Ring is NodeRing.Ink or NodeRing.Way;

    internal Color TextColor => Palette.InkOn(Color);
}
