namespace Merovane.Engine;

/// <summary>Where a line of a layout lies, seen from the layout's upper left corner.</summary>
internal readonly record struct TextLine(float Left, float Baseline, float Width);
