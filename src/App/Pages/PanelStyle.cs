namespace Merovane.App;

/// <summary>Where a page is read: in the code view or in a dialog of one of three widths.</summary>
public enum PanelStyle
{
    CheckTheCode,
    InfoDialog,
    InfoDialogWide,
    InfoDialogNarrow,
}
