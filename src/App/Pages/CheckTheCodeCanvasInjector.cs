namespace Merovane.App;

/// <summary>Puts a topic's code page where the menu opens it, for as long as the topic is there.</summary>
public sealed class CheckTheCodeCanvasInjector : Component
{
    private CodePage? page;

    public required CheckTheCodeContent Content { get; init; }

    protected override void OnCreate()
    {
        page = new CodePage(Content);
        GameController.Instance.ScrollableCodeHost.Add(page);
    }

    protected override void OnDestroy() => page?.Destroy();
}
