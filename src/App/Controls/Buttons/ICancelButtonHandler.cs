namespace Merovane.App;

/// <summary>Hears the Cancel button.</summary>
public interface ICancelButtonHandler
{
    void OnCancelClicked();
}
