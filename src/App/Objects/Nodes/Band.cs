namespace Merovane.App;

/// <summary>A broad coloured line along a link: a walk, a path, a spanning tree.</summary>
/// <param name="StartsAtEnd">It grows from the far end of the link, for the walk came from there.</param>
/// <param name="HidesLine">It lies over the white line in a casing of its own, in place of under it.</param>
internal sealed record Band(Color Color, float Width, bool StartsAtEnd, bool HidesLine);
