namespace Merovane.App;

/// <summary>Numbers that never name a real thing.</summary>
public static class ReservedIds
{
    public const int None = -1;
    public const int Unknown = -2;
}
