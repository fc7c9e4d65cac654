namespace Merovane.App;

/// <summary>How high a row of a table is, and how its cells are written.</summary>
public sealed record SheetRow(float Height, TextStyle Style)
{
    public Color Color { get; init; } = Palette.Ink;

    /// <summary>A thin line below it.</summary>
    public bool HasRule { get; init; }
}
