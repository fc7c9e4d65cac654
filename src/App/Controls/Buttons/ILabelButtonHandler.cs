namespace Merovane.App;

/// <summary>Hears which of several label buttons was clicked.</summary>
public interface ILabelButtonHandler
{
    void OnLabelClicked(int id);
}
