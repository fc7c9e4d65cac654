namespace Merovane.App;

/// <summary>A text of the program to be read in quiet.</summary>
public sealed class DocumentPage : Component
{
    private const float TextWidth = 1100;
    private const float Margin = 32;

    private readonly StagePage page;
    private readonly ScrollView view = new() { Position = (0, 104), Size = (Stage.Width, Stage.Height - 104), ReachesOut = true };
    private readonly Label text = new() { Style = TextRoles.CodePageText, Color = Palette.Ink, Position = ((Stage.Width - TextWidth) / 2, Margin), Size = (TextWidth, 0) };
    private readonly Func<string> buildText;
    private readonly IReadOnlyList<DocumentLink> links;

    public DocumentPage(string titleKey, Func<string> buildText, params IReadOnlyList<DocumentLink> links)
    {
        this.buildText = buildText;
        this.links = links;
        page = new StagePage(titleKey, Palette.Page, () => page!.Close());
        view.Content = new SceneObject("Text") { Children = [text] };
        Object.Add(page);
        page.Content.AddAll([view, StageScrollBar.For(view), .. links.Select(static link => link.Button.Object)]);
    }

    public void Open()
    {
        StringXmlLoader.Instance.FinishLoading();
        LoadTexts();
        foreach (var link in links)
            link.Refresh();
        page.Open();
    }

    public void ReloadTexts()
    {
        if (page.IsOpen)
            LoadTexts();
    }

    private void LoadTexts()
    {
        page.LoadTitle();
        text.Text = buildText();
        view.Content!.Size = (Stage.Width, text.Layout.Height + 2 * Margin);
    }
}
