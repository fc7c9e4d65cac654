namespace Merovane.App.Topics.TreeTraversal;

/// <summary>The two modes of the dialog side by side, the current one raised.</summary>
public sealed class ModeTabs : Component
{
    private static readonly ButtonStyle Other = ButtonStyle.Entry with { Radius = 14, Fill = Color.Transparent, IconSize = 30 };

    private static readonly ButtonStyle Current = Other with
    {
        Fill = Palette.Paper,
        HoverFill = Palette.Paper,
        Lip = Shadows.Lip,
        Content = Palette.Ink,
        IconContent = Palette.Blue,
    };

    private readonly SmallActionButton setTab;
    private readonly SmallActionButton removeTab;

    public ModeTabs()
    {
        Size = (366, 60);
        Object.Attach(new Shape { Color = Palette.Shelf, Radius = 18 });
        setTab = CreateTab("SetMode", "manual", "tree_constructor_set", 4, isRemoving: false);
        removeTab = CreateTab("RemoveMode", "delete", "tree_constructor_remove", 185, isRemoving: true);
        Object.AddAll([setTab, removeTab]);
    }

    /// <summary>Tells whether a click removes now.</summary>
    public required Action<bool> Switched { get; init; }

    private bool IsRemoving => removeTab.Style == Current;

    public void Choose(bool isRemoving)
    {
        setTab.Style = isRemoving ? Other : Current;
        removeTab.Style = isRemoving ? Current : Other;
        setTab.Arrange();
        removeTab.Arrange();
        Switched(isRemoving);
    }

    private SmallActionButton CreateTab(string name, string icon, string key, float x, bool isRemoving) => new()
    {
        Name = name, Icon = icon, CaptionKey = key, Position = (x, 4), Size = (177, 52), Style = Other,
        Callback = () =>
        {
            // A click on the current one leaves the node chosen that is.
            if (isRemoving != IsRemoving)
                Choose(isRemoving);
        },
    };
}
