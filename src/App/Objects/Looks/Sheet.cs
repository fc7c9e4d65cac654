namespace Merovane.App;

/// <summary>A white ground on the board for what needs one: charts, comparisons, code, coloured drawings.</summary>
public sealed class Sheet : Shape
{
    public Sheet()
    {
        Radius = 18;
        Shadow = Shadows.Lip;
    }
}
