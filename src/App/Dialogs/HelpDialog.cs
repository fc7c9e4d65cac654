namespace Merovane.App;

/// <summary>A short guide of a scene: pages to be turned, from the first one every time.</summary>
public sealed class HelpDialog : BaseDialog
{
    private readonly IReadOnlyList<SceneObject> pages;
    private readonly ScrollableDialogView view;
    private readonly PageNavigation navigation;
    private int currentPage;

    public HelpDialog(params IReadOnlyList<SceneObject> pages)
    {
        this.pages = pages;
        view = new ScrollableDialogView(Hide);
        navigation = new PageNavigation(view.ScrollToTop, () => ShowPage(currentPage - 1), () => ShowPage(currentPage + 1)) { IsActive = pages.Count > 1 };
        view.Buttons.Add(navigation);
        Object.Add(view);
        view.SetSize(DialogSize.GetSize(DialogWidth.Wide));
        SetBlurPanelClickable(true);
    }

    /// <summary>Opens the guide unless a dialog is open; false when it stayed closed.</summary>
    public bool Show()
    {
        if (!TryOpen())
            return false;
        ShowPage(0);
        return true;
    }

    private void ShowPage(int page)
    {
        currentPage = page;
        navigation.SetPage(page + 1, pages.Count, Palette.GroupBlue);
        view.Show(pages[page]);
        view.ScrollToTop();
    }
}
