namespace Merovane.App;

/// <summary>The colour schemes in which source code can be read.</summary>
public enum SyntaxTheme
{
    Magula,
    Xcode,
    A11YLight,
    RailsCasts,
    Obsidian,
    AtomOneDarkReasonable,
    GruvBoxDark,
}
