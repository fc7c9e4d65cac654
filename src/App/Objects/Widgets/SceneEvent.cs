namespace Merovane.App;

/// <summary>Lets a widget tell its scene what has happened to it.</summary>
public sealed class SceneEvent
{
    private Action<SceneEventKind>? listeners;

    public void AddListener(Action<SceneEventKind> listener) => listeners += listener;

    public void RemoveAllListeners() => listeners = null;

    public void Invoke(SceneEventKind kind) => listeners?.Invoke(kind);
}
