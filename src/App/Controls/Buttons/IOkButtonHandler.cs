namespace Merovane.App;

/// <summary>Hears the OK button.</summary>
public interface IOkButtonHandler
{
    void OnOkClicked();
}
