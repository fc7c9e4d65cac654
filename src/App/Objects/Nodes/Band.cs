namespace Merovane.App;

/// <summary>A broad coloured line along a link: a walk, a path, a spanning tree.</summary>
/// <param name="Origin">From where on the link it grows: 0 is the first end, 1 the last one.</param>
/// <param name="IsArrow">It is an arrow over the white line, in place of a band under it.</param>
internal sealed record Band(Color Color, float Width, float Origin, bool IsArrow);
