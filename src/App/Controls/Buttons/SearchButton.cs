namespace Merovane.App;

/// <summary>Starts a search.</summary>
public sealed class SearchButton : UiButton
{
    public SearchButton() => (Style, Icon) = (ButtonStyle.Icon, "search");

    public ISearchButtonHandler? SearchButtonListener { get; set; }

    protected override void OnClick()
    {
        SearchButtonListener?.OnSearchClicked();
        base.OnClick();
    }
}
