namespace Merovane.App;

/// <summary>How the loading of a font has ended.</summary>
public enum FontLoadResult
{
    /// <summary>Another load was running, so this one has not begun.</summary>
    Loading,
    Successful,

    /// <summary>The font is there, but nobody is left to tell.</summary>
    Destroyed,
    Canceled,
    Failed,
}
