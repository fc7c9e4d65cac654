namespace Merovane.Engine;

/// <summary>A scene on its way in or out; it tells when it is done.</summary>
public sealed class SceneOperation
{
    /// <summary>Raised in any case, also when an error has kept the scene out.</summary>
    public event Action<SceneOperation>? Completed;

    public bool HasFailed { get; private set; }

    internal void Run(Action work)
    {
        try
        {
            work();
        }
        catch
        {
            HasFailed = true;
            throw;
        }
        finally
        {
            Completed?.Invoke(this);
        }
    }
}
