namespace Merovane.App;

/// <summary>The upper left corner of every scene and page: the way back and the title.</summary>
public sealed class TopPanelCanvas : Component
{
    private readonly SmallActionButton backButton = FrameButton.Create("Back", "back", 32);
    private readonly Label titleText = new() { Style = TextRoles.SceneTitle, Position = (118, 67) };

    public TopPanelCanvas() => Object.AddAll([backButton, titleText]);

    public void SetBackButtonClickListener(Action action) => backButton.Clicked += action;

    public void SetTitle(string text) => titleText.Text = text;
}
