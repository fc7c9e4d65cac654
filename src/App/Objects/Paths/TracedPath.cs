namespace Merovane.App;

/// <summary>
/// The lines of a walk from place to place, each growing behind the one arrow head of the path. When a line is taken
/// back the head returns to the end of the line before, so that the picture is the one seen on the way there.
/// </summary>
internal sealed class TracedPath(Component host, LineArrow arrow, string lineName)
{
    private readonly List<(Polyline Line, Vector3 End)> pieces = [];

    /// <summary>Where the last line starts, if there is one.</summary>
    public Vector3? LastStart => pieces.Count > 0 ? pieces[^1].Line[0] : null;

    public void Draw(Vector3 start, Vector3 end, float width, float speed, Action<Polyline>? done)
    {
        Motion.Stop(arrow);
        var line = LineDrawing.CreateLine(start, arrow.StartColor, width, lineName, host);
        pieces.Add((line, end));
        arrow.IsActive = true;
        MoveTip(line, start, end, speed, () =>
        {
            PlaceTip(line, end);
            done?.Invoke(line);
        });
    }

    /// <summary>Takes the last line back to its start and removes it; without a line nothing is left to do.</summary>
    public void UnDraw(float speed, Action? done)
    {
        Motion.Stop(arrow);
        if (pieces.Count == 0)
        {
            done?.Invoke();
            return;
        }
        var (line, end) = pieces[^1];
        MoveTip(line, end, line[0], speed, () =>
        {
            pieces.RemoveAt(pieces.Count - 1);
            line.Destroy();
            arrow.IsActive = pieces.Count > 0;
            if (arrow.IsActive)
                PlaceTip(pieces[^1].Line, pieces[^1].End);
            done?.Invoke();
        });
    }

    /// <summary>Removes everything at once. Whoever waits for a line is told before, since no end will come.</summary>
    public void Clear()
    {
        Motion.Stop(arrow);
        foreach (var (line, _) in pieces)
            line.Destroy();
        pieces.Clear();
        arrow.IsActive = false;
    }

    private void MoveTip(Polyline line, Vector3 from, Vector3 to, float speed, Action done) =>
        Mover.Play(line, arrow, () => from, tip => PlaceTip(line, tip), to, speed * Mover.UnitSpeed, done);

    /// <summary>The line ends where the head begins; near the start the head is as short as the way behind it.</summary>
    private void PlaceTip(Polyline line, Vector3 tip)
    {
        line[1] = Vector3.MoveTowards(tip, line[0], arrow.ArrowLength);
        arrow.Draw(line[1], tip);
    }
}
