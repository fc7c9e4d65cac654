namespace Merovane.App;

/// <summary>A pointer above a column, with the band that marks the column.</summary>
internal sealed class ColumnPointer(ColumnBand band) : PointerPill
{
    public ColumnBand Band => band;

    public Animation Mark(bool isOn, float seconds) => band.FadeTo(isOn ? 1 : 0, seconds);

    public override string Describe() => $"{base.Describe()}{(band.Alpha > 0 ? $" marked {band.Alpha:F2}" : "")}";
}
