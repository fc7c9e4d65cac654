namespace Merovane.App;

/// <summary>What lies under raised things.</summary>
public static class Shadows
{
    /// <summary>Under everything that can be pressed or moved.</summary>
    public static readonly Shadow Lip = new(4, 0, Palette.Shade.Faded(0.22f));

    /// <summary>How far a thing that stands on its lip reaches beyond its box.</summary>
    public const float LipReach = 5;

    /// <summary>Under what can be pressed on a darkened stage.</summary>
    public static readonly Shadow MenuLip = new(4, 0, Palette.Shade.Faded(0.5f));

    /// <summary>Under the one primary button.</summary>
    public static readonly Shadow BlueLip = new(4, 0, Palette.BlueLip);

    /// <summary>Under what floats over the board: the dock, a hint.</summary>
    public static readonly Shadow Soft = new(8, 9, Palette.Shade.Faded(0.22f));

    /// <summary>Under dialogs.</summary>
    public static readonly Shadow Deep = new(16, 18, Palette.Shade.Faded(0.5f));
}
