namespace Merovane.App;

/// <summary>A scene that lies on the home screen or on another scene.</summary>
/// <param name="SwitchesGameState">Whether the program is in a topic from its loading to its closing.</param>
public sealed record SceneRecord(Topic Topic, bool SwitchesGameState)
{
    public string SceneName => Topic.SceneName;
}
