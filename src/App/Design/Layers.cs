namespace Merovane.App;

/// <summary>The orders of the canvases over the home screen and the topics, from the bottom to the top.</summary>
public static class Layers
{
    public const int Frame = 20;
    public const int Dialog = 30;

    /// <summary>A hint may speak of a dialog too.</summary>
    public const int Hint = 35;
    public const int Message = 40;
}
