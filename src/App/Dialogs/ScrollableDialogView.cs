namespace Merovane.App;

/// <summary>
/// A sheet on which one content at a time is read; what is higher than the sheet scrolls.
/// Tabs stand at its left edge, buttons at the right one: the first of them closes the dialog.
/// </summary>
public sealed class ScrollableDialogView : Component
{
    private const float TabsTop = 96;
    private const float ButtonGap = 12;
    private const float BarMargin = 40;
    private const float BarWidth = 8;

    private readonly DialogFrame sheet = new() { Color = Palette.Page };
    private readonly ScrollView scrollView = new();
    private readonly ScrollBar scrollBar;

    public ScrollableDialogView(Action close)
    {
        scrollBar = new ScrollBar(scrollView) { Color = Palette.ScrollThumb, ActiveColor = Palette.Slate };
        sheet.Object.AddAll([scrollView, scrollBar]);
        Buttons.Add(new SideButton("close", close) { Name = "Close dialog" });
        Object.AddAll([Tabs, sheet, Buttons]);
    }

    public SceneObject Tabs { get; } = new("Tabs") { Position = (-PanelDialogButton.Width, TabsTop), Components = [new Column { Spacing = 16 }] };

    public SceneObject Buttons { get; } = new("Buttons");

    public SceneObject? Content => scrollView.Content;

    /// <summary>How far the content has been scrolled.</summary>
    public float ContentY { get => scrollView.ContentY; set => scrollView.ContentY = value; }

    /// <summary>Gives the sheet a size in the middle of the stage.</summary>
    public void SetSize(Vector2 size)
    {
        Position = ((Stage.Width - size.X) / 2, (Stage.Height - size.Y) / 2);
        sheet.Size = size;
        scrollView.Size = size;
        scrollBar.Position = (size.X - BarWidth - 11, BarMargin);
        scrollBar.Size = (BarWidth, size.Y - 2 * BarMargin);
        Buttons.Position = (size.X + ButtonGap, -1);
    }

    /// <summary>Shows a content in place of the one before; one that is there already stays where it is scrolled to.</summary>
    public void Show(SceneObject content)
    {
        if (content != Content)
        {
            Content?.IsActive = false;
            scrollView.Content = content;
        }
        content.IsActive = true;
    }

    public void ScrollToTop() => scrollView.NormalizedPosition = 1;

    public void ScrollToBottom() => scrollView.NormalizedPosition = 0;
}
