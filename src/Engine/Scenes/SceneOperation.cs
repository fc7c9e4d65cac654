namespace Merovane.Engine;

/// <summary>A scene on its way in or out; it tells when it is done.</summary>
public sealed class SceneOperation
{
    public event Action<SceneOperation>? Completed;

    internal void Complete() => Completed?.Invoke(this);
}
