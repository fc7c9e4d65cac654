namespace Merovane.App;

/// <summary>A thin ring inside the white rim of a node.</summary>
public enum NodeRing
{
    None,

    /// <summary>Visited, or considered.</summary>
    Ink,

    /// <summary>On the way that is followed just now.</summary>
    Way,

    /// <summary>Tells a red node from a black one without its colour.</summary>
    Paper,
}
