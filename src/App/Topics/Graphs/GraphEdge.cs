namespace Merovane.App.Topics.Graphs;

/// <summary>Joins two vertices, given by their numbers. In a directed graph it leads from the first to the second.</summary>
public sealed record GraphEdge(int From, int To, int Weight = 1)
{
    public bool Touches(int vertex) => From == vertex || To == vertex;

    public int OtherEndThan(int vertex) => From == vertex ? To : From;
}
