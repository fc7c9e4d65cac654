namespace Merovane.App;

/// <summary>The cards of all topics that can be opened, four in a row.</summary>
public sealed class MainMenu : Component
{
    private const int Columns = 4;
    private const float Left = 51;
    private const float Gap = 16;
    private const float RowStep = 204;

    /// <summary>Where the cards vanish on their way up.</summary>
    private const float ViewTop = 104;

    private const float FirstRow = 126 - ViewTop;
    private const float BottomMargin = 40;

    private readonly IReadOnlyList<MainMenuButton> buttons;

    public MainMenu(IEnumerable<Topic> topics)
    {
        buttons = topics.Select(static topic => new MainMenuButton(topic)).ToList();
        for (var i = 0; i < buttons.Count; i++)
            buttons[i].Position = (Left + i % Columns * (MainMenuButton.Width + Gap), FirstRow + i / Columns * RowStep);
        var rows = (buttons.Count + Columns - 1) / Columns;
        var view = new ScrollView
        {
            Position = (0, ViewTop),
            Size = (Stage.Width, Stage.Height - ViewTop),
            ReachesOut = true,
            Content = new SceneObject("Cards") { Size = (Stage.Width, FirstRow + rows * RowStep - Gap + BottomMargin), Children = [.. buttons.Select(static button => button.Object)] },
        };
        Object.AddAll([view, StageScrollBar.For(view)]);
    }

    public void UpdateTitles()
    {
        foreach (var button in buttons)
            button.LoadTitle();
    }
}
