namespace Merovane.Engine;

/// <summary>Which height of a text stands at the point where it is drawn.</summary>
public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,

    /// <summary>The middle of the capital letters: a label in a box looks centred this way.</summary>
    CapHeight,

    /// <summary>The baseline of the first line.</summary>
    Baseline
}
