namespace Merovane.App;

/// <summary>Grows the lines of a path that somebody else steps along.</summary>
public sealed class DynamicLineAnimator : Component
{
    private TracedPath? path;

    public required LineArrow Arrow { get; init; }
    public float Width { get; init; } = 0.3f;

    /// <summary>At 1 the tip moves 9 units a second.</summary>
    public float Speed { get; init; } = 1;

    private TracedPath Path => path ??= new TracedPath(this, Arrow, "TraversalLine");

    public void DrawLine(Vector3 startPosition, Vector3 endPosition, Action<Polyline>? onLineDrawn) =>
        Path.Draw(startPosition, endPosition, Width, Speed, onLineDrawn);

    /// <summary>Takes the last line back to its start and removes it.</summary>
    public void ChangeLine(Action? onLineChanged) => Path.UnDraw(Speed, onLineChanged);

    public void Clear() => Path.Clear();
}
