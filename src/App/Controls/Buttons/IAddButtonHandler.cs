namespace Merovane.App;

/// <summary>Hears the Add button.</summary>
public interface IAddButtonHandler
{
    void OnAddClicked();
}
