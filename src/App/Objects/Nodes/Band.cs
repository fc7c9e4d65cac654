namespace Merovane.App;

/// <summary>A broad coloured line along a link: a way, a spanning tree.</summary>
/// <param name="IsArrow">It is an arrow over the white line, in place of a band under it.</param>
internal sealed record Band(Color Color, float Width, bool IsArrow);
