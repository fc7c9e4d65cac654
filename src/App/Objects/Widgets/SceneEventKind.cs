namespace Merovane.App;

/// <summary>What a widget tells its scene.</summary>
public enum SceneEventKind
{
    WidgetReady,
}
