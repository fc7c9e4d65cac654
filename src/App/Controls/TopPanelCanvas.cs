namespace Merovane.App;

/// <summary>The upper left corner of every scene and page: the way back and the title.</summary>
public sealed class TopPanelCanvas : Component
{
    private const float TitleLeft = 118;

    // As far as the leftmost of the buttons on the other side.
    private const float TitleWidth = 940;

    private static readonly TextStyle TitleStyle = TextRoles.SceneTitle with { MinSize = 24, MaxLines = 1 };

    private readonly SmallActionButton backButton = FrameButton.Create("Back", "back", 32);
    private readonly Label titleText = new() { Style = TitleStyle, Position = (TitleLeft, 67), Size = (TitleWidth, 0) };

    public TopPanelCanvas() => Object.AddAll([backButton, titleText]);

    /// <summary>Where a title ends on the stage.</summary>
    public static float EndOf(string title) => TitleLeft + TitleStyle.Layout(title, TitleWidth).Width;

    public void SetBackButtonClickListener(Action action) => backButton.Clicked += action;

    public void SetTitle(string text) => titleText.Text = text;
}
