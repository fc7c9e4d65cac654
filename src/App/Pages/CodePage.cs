namespace Merovane.App;

/// <summary>The code of a topic and, in the upper right corner, the choices that hold for all code.</summary>
public sealed class CodePage : Component
{
    private const float Top = 104;

    private readonly CodeRepositoryButton repositoryButton = new();

    public CodePage(CheckTheCodeContent content)
    {
        Name = "CheckTheCode";
        var view = new ScrollView { Position = (0, Top), Size = (Stage.Width, Stage.Height - Top), ReachesOut = true, Content = content };
        Object.AddAll([
            view, StageScrollBar.For(view),
            new SceneObject("Choices")
            {
                Position = (802, 24),
                Size = (500, 64),
                Components = [new Row { Spacing = 16, Align = HorizontalAlign.Right }],
                Children = [new ProgrammingLanguageSwitcher(content), new SyntaxThemeSwitcher(content), repositoryButton],
            }]);
    }

    protected override void OnEnable() => repositoryButton.Refresh();
}
