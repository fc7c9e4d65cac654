namespace Merovane.App;

/// <summary>The colours between which a stage indicator changes.</summary>
public static class StageIndicatorColors
{
    public static readonly Color Normal = Color.FromBytes(255, 255, 255, 128);
    public static readonly Color Highlighted = Color.FromHex("#FFD800");
}
