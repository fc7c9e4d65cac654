namespace Merovane.App;

/// <summary>
/// A panel that a scene opens over itself: examples to choose from, a log, a short explanation.
/// Closed and opened again it is scrolled as it was.
/// </summary>
public sealed class SimpleScrollableDialog : Overlay
{
    private const float EmptyTextMargin = 60;

    private readonly SceneObject content;
    private readonly ScrollableDialogView view;
    private readonly PanelDialogButton bookmark = new() { IsInteractable = false, IsSelected = true };
    private readonly Label emptyText = new()
    {
        Style = TextRoles.DialogText with { Align = HorizontalAlign.Center, VerticalAlign = VerticalAlign.Middle },
        Color = Palette.Label,
        IsActive = false,
    };

    public SimpleScrollableDialog(SceneObject content)
    {
        this.content = content;
        view = new ScrollableDialogView(Hide);
        view.Tabs.Add(bookmark);
        view.Object.Add(emptyText);
        Object.Add(view);
        SetBlurPanelClickable(true);
    }

    public void Show(DialogWidth width, BookmarkStyle? bookmarkStyle = null) => Show(DialogSize.GetSize(width), bookmarkStyle);

    /// <summary>Opens the panel unless a dialog is open.</summary>
    public void Show(Vector2 size, BookmarkStyle? bookmarkStyle = null)
    {
        if (BaseDialog.IsAnyVisible)
            return;
        Open();
        view.SetSize(size);
        view.Show(content);
        (emptyText.Position, emptyText.Size) = ((EmptyTextMargin, 0), size - (2 * EmptyTextMargin, 0));
        bookmark.IsActive = bookmarkStyle is not null;
        if (bookmarkStyle is not null)
            (bookmark.Color, bookmark.Text) = (bookmarkStyle.Color, bookmarkStyle.Text);
    }

    /// <summary>Says in the middle of the panel that there is nothing yet.</summary>
    public void ShowEmptyState(string text)
    {
        emptyText.Text = text;
        emptyText.IsActive = true;
    }

    public void HideEmptyState() => emptyText.IsActive = false;

    public void ScrollToBottom() => view.ScrollToBottom();
}
