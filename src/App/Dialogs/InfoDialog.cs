namespace Merovane.App;

/// <summary>
/// The dialog that explains: the pages of a topic under tabs, a single content that scrolls,
/// or a short text. It lives as long as the program; what it shows belongs to whoever shows it.
/// </summary>
public sealed class InfoDialog : BaseDialog
{
    // Above and below, the height of the lines adds to the margin.
    private static readonly Vector2 TextMargin = (60, 52);

    private readonly ScrollableDialogView view;
    private readonly ScrollableContentDialogManager scrollableContentDialogManager;
    private SceneObject? singleContent;

    public InfoDialog()
    {
        view = new ScrollableDialogView(Hide);
        scrollableContentDialogManager = new(view);
        Object.Add(view);
    }

    /// <summary>Shows up to four tabs; a single one needs no name.</summary>
    public void ShowMultiPageDialog(params IReadOnlyList<InfoTab> tabs)
    {
        if (tabs.Count is < 1 or > 4)
            throw new ArgumentException($"Wrong button count. Must be from 1 to 4. Current is {tabs.Count}.");
        if (Prepare(DialogSize.GetSize(DialogWidth.Wide), false))
            scrollableContentDialogManager.Init(tabs);
    }

    /// <summary>Removes the pages; new ones of the same kind will open where the learner was.</summary>
    public void DestroyMultiPageDialogContentButKeepState()
    {
        scrollableContentDialogManager.DestroyContentButKeepState();
        Hide();
    }

    /// <summary>Removes the pages and forgets where the learner was.</summary>
    public void DestroyMultiPageDialogContent()
    {
        scrollableContentDialogManager.DestroyContent();
        Hide();
    }

    /// <summary>How far the content has been scrolled.</summary>
    public float ContentY { get => view.ContentY; set => view.ContentY = value; }

    /// <summary>Shows one content, at wish on a sheet that is only as high as it needs.</summary>
    public void ShowRectInsideSingleScrollableView(SceneObject content, DialogWidth width, bool isStretchable = false)
    {
        singleContent = content;
        var size = DialogSize.GetSize(width);
        if (!Prepare(isStretchable ? (size.X, MathF.Min(size.Y, content.Size.Y)) : size, true))
            return;
        view.Show(content);
        view.ScrollToTop();
    }

    public void DestroySingleScrollViewContent() => singleContent?.Destroy();

    /// <summary>Shows a text on a sheet that is only as high as it needs; a long one scrolls.</summary>
    public void ShowStaticStretchableText(string key)
    {
        var width = DialogSize.GetSize(DialogWidth.Normal).X;
        var text = new Label
        {
            Style = TextRoles.DialogText, Color = Palette.Ink, Text = TextLookup.Get(key),
            Position = TextMargin, Size = (width - 2 * TextMargin.X, 0),
        };
        DestroySingleScrollViewContent();
        ShowRectInsideSingleScrollableView(
            new("Text") { Size = (width, text.Layout.Height + 2 * TextMargin.Y), Children = [text] }, DialogWidth.Normal, isStretchable: true);
    }

    /// <summary>Opens the dialog with an empty sheet of this size; false when another dialog is open.</summary>
    private bool Prepare(Vector2 size, bool isBlurPanelClickable)
    {
        if (!IsActive && !TryOpen())
            return false;
        SetBlurPanelClickable(isBlurPanelClickable);
        scrollableContentDialogManager.Leave();
        view.SetSize(size);
        return true;
    }
}
