namespace Merovane.App;

/// <summary>The orders of the canvases, from the bottom to the top. A topic's own canvas lies below its frame.</summary>
public static class Layers
{
    public const int Home = 0;
    public const int Topic = 10;
    public const int Frame = 20;
    public const int Dialog = 30;

    /// <summary>A hint may speak of a dialog too.</summary>
    public const int Hint = 35;
    public const int Message = 40;
}
