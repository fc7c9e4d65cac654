namespace Merovane.Engine;

/// <summary>How a text is set. Its width and its colour are told where it is laid out and drawn.</summary>
public sealed record TextStyle(string Font, float Size)
{
    /// <summary>From one baseline to the next; the font's own distance when not given.</summary>
    public float? LineHeight { get; init; }

    public bool IsBold { get; init; }

    public HorizontalAlign Align { get; init; }

    public VerticalAlign VerticalAlign { get; init; }

    /// <summary>A longer text ends in an ellipsis.</summary>
    public int? MaxLines { get; init; }

    /// <summary>Lets a text that does not fit shrink, down to this size.</summary>
    public float? MinSize { get; init; }

    /// <summary>Lets a line that wraps go on this far behind its first letter, in shares of the size. Code is read so.</summary>
    public float? WrapIndent { get; init; }

    /// <summary>Rather ends lines where a reader pauses, and makes them much the same length.</summary>
    public bool BreaksWell { get; init; }

    /// <summary>Only colours and italics are markup: all else in angle brackets is code.</summary>
    public bool IsCode { get; init; }

    /// <summary>Shows markup as it is written, for text from outside.</summary>
    public bool IsPlain { get; init; }

    /// <summary>A text set so with the fonts of the world, within a width and a height.</summary>
    public TextLayout Layout(string text, float maxWidth = float.PositiveInfinity, float maxHeight = float.PositiveInfinity) =>
        World.Current.Service<FontLibrary>().Layout(text, this, maxWidth, maxHeight);
}
