namespace Merovane.App;

/// <summary>Where a button has its icon when it has a label too.</summary>
public enum IconPlace
{
    AfterLabel,
    BeforeLabel,
    AboveLabel,

    /// <summary>At the left edge, so that buttons below each other line up.</summary>
    AtEdge
}
