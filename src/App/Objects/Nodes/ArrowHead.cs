namespace Merovane.App;

/// <summary>The measures of an arrow head, in stage units; without a length there is none.</summary>
internal readonly record struct ArrowHead(float Length, float Width);
