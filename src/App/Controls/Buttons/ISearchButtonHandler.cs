namespace Merovane.App;

/// <summary>Hears the Search button.</summary>
public interface ISearchButtonHandler
{
    void OnSearchClicked();
}
