namespace Merovane.App;

/// <summary>How wide the view of a dialog is.</summary>
public enum DialogWidth
{
    Normal,
    Wide,
    Narrow,
}
