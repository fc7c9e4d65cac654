namespace Merovane.Engine;

/// <summary>How much of the room that is left lies before whatever is aligned there: nothing, half or all of it.</summary>
internal static class AlignShares
{
    public static float Share(this HorizontalAlign align) => (int)align / 2f;

    public static float Share(this VerticalAlign align) => align switch
    {
        VerticalAlign.Top => 0,
        VerticalAlign.Bottom => 1,
        _ => 0.5f,
    };
}
