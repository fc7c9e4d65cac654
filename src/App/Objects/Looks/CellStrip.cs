namespace Merovane.App;

/// <summary>Where a cell has the strip with its index.</summary>
public enum CellStrip
{
    Below,
    Left,
    None,
}
