namespace Merovane.App;

/// <summary>
/// Shows the pages of the info dialog one at a time and remembers where the learner was,
/// even when the pages themselves are made anew.
/// </summary>
public sealed class ScrollableContentDialogManager
{
    private static readonly Color[] TabColors = [Palette.GroupBlue, Palette.GroupYellow, Palette.GroupGreen, Palette.GroupPink];

    private readonly ScrollableDialogView view;
    private readonly PanelDialogButton[] panelDialogButtons;
    private readonly PageNavigation navigation;
    private IReadOnlyList<InfoTab> tabs = [];
    private TabPageState[] tabPageStates = [];
    private int currentTab;
    private bool isShown;

    public ScrollableContentDialogManager(ScrollableDialogView view)
    {
        this.view = view;
        panelDialogButtons = Array.ConvertAll(TabColors, static color => new PanelDialogButton { Color = color });
        for (var i = 0; i < panelDialogButtons.Length; i++)
        {
            var tab = i;
            panelDialogButtons[i].Clicked += () => OpenTab(tab);
        }
        navigation = new PageNavigation(view.ScrollToTop, () => Turn(-1), () => Turn(1));
        view.Tabs.AddAll(panelDialogButtons.Select(static button => button.Object));
        view.Buttons.Add(navigation);
        HideNavigation();
    }

    private TabPageState State => tabPageStates[currentTab];

    private IReadOnlyList<SceneObject> Pages => tabs[currentTab].Pages;

    /// <summary>Shows the page at which the learner was, else the first one.</summary>
    public void Init(IReadOnlyList<InfoTab> newTabs)
    {
        ReplaceTabs(newTabs);
        if (!tabs.Select(static tab => tab.Pages.Count).SequenceEqual(tabPageStates.Select(static state => state.Offsets.Length)))
            (tabPageStates, currentTab) = (tabs.Select(static tab => new TabPageState(tab.Pages.Count)).ToArray(), 0);
        for (var i = 0; i < panelDialogButtons.Length; i++)
        {
            panelDialogButtons[i].IsActive = tabs.Count > 1 && i < tabs.Count;
            panelDialogButtons[i].Text = i < tabs.Count ? tabs[i].Name : "";
        }
        navigation.IsActive = tabs.Any(static tab => tab.Pages.Count > 1);
        ShowPage();
    }

    /// <summary>Leaves the pages for something else in the same view; they come back where they were.</summary>
    public void Leave()
    {
        SaveScroll();
        isShown = false;
        HideNavigation();
    }

    public void DestroyContentButKeepState()
    {
        Leave();
        ReplaceTabs([]);
    }

    public void DestroyContent()
    {
        DestroyContentButKeepState();
        tabPageStates = [];
    }

    /// <summary>Pages that are not shown again have no other home.</summary>
    private void ReplaceTabs(IReadOnlyList<InfoTab> newTabs)
    {
        foreach (var page in tabs.SelectMany(static tab => tab.Pages).Except(newTabs.SelectMany(static tab => tab.Pages)))
            page.Destroy();
        tabs = newTabs;
    }

    private void Turn(int by)
    {
        SaveScroll();
        State.CurrentPage += by;
        ShowPage();
    }

    private void OpenTab(int tab)
    {
        SaveScroll();
        currentTab = tab;
        ShowPage();
    }

    private void ShowPage()
    {
        for (var i = 0; i < panelDialogButtons.Length; i++)
            panelDialogButtons[i].IsSelected = i == currentTab;
        navigation.SetPage(State.CurrentPage + 1, Pages.Count, TabColors[currentTab]);
        view.Show(Pages[State.CurrentPage]);
        view.ContentY = State.Offsets[State.CurrentPage];
        isShown = true;
    }

    // Not by the page itself: when a scene ends, it may have gone already.
    private void SaveScroll()
    {
        if (isShown)
            State.Offsets[State.CurrentPage] = view.ContentY;
    }

    private void HideNavigation()
    {
        navigation.IsActive = false;
        foreach (var button in panelDialogButtons)
            button.IsActive = false;
    }
}
