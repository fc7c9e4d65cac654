namespace Merovane.App;

/// <summary>Puts a topic's code page where the menu opens it, for as long as the topic is there.</summary>
public sealed class CheckTheCodeCanvasInjector : Component
{
    public required CheckTheCodeContent Content { get; init; }

    protected override void OnCreate()
    {
        GameController.Instance.ScrollableCodeHost.Add(new CodePage(Content));
        GameManager.Instance.DebugPanel.SetText("Attach to parent");
    }
}
