namespace Merovane.Engine;

/// <summary>What markup can change about a stretch of text; sizes are shares of the text's own size, indents of its width.</summary>
internal readonly record struct TextFormat(string Font, bool IsBold)
{
    public float Scale { get; init; } = 1;
    public bool IsItalic { get; init; }
    public Color? Color { get; init; }
    public Color? Mark { get; init; }
    public float Indent { get; init; }

    /// <summary>Further indent of the first line after a line break.</summary>
    public float LineIndent { get; init; }
}
