namespace Merovane.App;

/// <summary>Draws a walk as a chain of lines and takes them back one by one, the last first.</summary>
public sealed class LineDrawer : Component
{
    private TracedPath? path;
    private Vector3? lastPoint;

    public required LineArrow Arrow { get; init; }
    public float Width { get; init; } = 0.3f;
    public float Z { get; init; } = 0.09f;

    /// <summary>At 1 the tip moves 9 units a second.</summary>
    public float LineSpeed { get; init; } = 1;

    private TracedPath Path => path ??= new TracedPath(this, Arrow, "Line");

    public void DrawLine(Vector3 startPosition, Vector3 endPosition, Action? callback) =>
        Path.Draw(startPosition.WithZ(Z), endPosition.WithZ(Z), Width, LineSpeed, _ => callback?.Invoke());

    /// <summary>Goes on from where the walk has come to; the first point only begins it.</summary>
    public void DrawLine(Vector3 endPosition, Action? callback)
    {
        var start = lastPoint;
        lastPoint = endPosition;
        if (start is { } startPosition)
            DrawLine(startPosition, endPosition, callback);
        else
            callback?.Invoke();
    }

    /// <summary>Goes back by one line, or forgets the first point when there is none left.</summary>
    public void UnDrawLine(Action? callback)
    {
        lastPoint = Path.LastStart;
        Path.UnDraw(LineSpeed, callback);
    }

    public void DestroyAllLines()
    {
        lastPoint = null;
        Path.Clear();
    }
}
