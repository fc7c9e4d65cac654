namespace Merovane.App;

/// <summary>Hears the Undo button.</summary>
public interface IUndoButtonHandler
{
    void OnUndoClicked();
}
