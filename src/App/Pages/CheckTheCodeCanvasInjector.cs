namespace Merovane.App;

/// <summary>Puts a topic's code page where the menu opens it, for as long as the topic is there.</summary>
public sealed class CheckTheCodeCanvasInjector : Component
{
    private const float Top = 104;

    private SceneObject? page;

    public required CheckTheCodeContent Content { get; init; }

    protected override void OnCreate()
    {
        var view = new ScrollView { Position = (0, Top), Size = (Stage.Width, Stage.Height - Top), Content = Content };
        page = new SceneObject("CheckTheCode") { Children = [view, StageScrollBar.For(view)] };
        GameController.Instance.ScrollableCodeHost.Add(page);
    }

    protected override void OnDestroy() => page?.Destroy();
}
