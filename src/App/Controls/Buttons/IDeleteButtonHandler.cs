namespace Merovane.App;

/// <summary>Hears the Delete button.</summary>
public interface IDeleteButtonHandler
{
    void OnDeleteClicked();
}
