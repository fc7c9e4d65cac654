namespace Merovane.App;

/// <summary>A broad coloured line along a link: a walk, a path, a spanning tree.</summary>
/// <param name="Origin">From where on the link it grows: 0 is the first end, 1 the last one.</param>
/// <param name="HidesLine">It lies over the white line in a casing of its own, in place of under it.</param>
internal sealed record Band(Color Color, float Width, float Origin, bool HidesLine);
