namespace Merovane.App;

/// <summary>How a shaking object swings.</summary>
public enum ShakeType
{
    Horizontal,
    Vertical,

    /// <summary>It gets narrower while it gets higher, and back.</summary>
    Zoom,
}
