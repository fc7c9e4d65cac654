namespace Merovane.App;

/// <summary>Hears the Next button.</summary>
public interface INextButtonHandler
{
    void OnNextClicked();
}
