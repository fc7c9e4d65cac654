namespace Merovane.App;

/// <summary>The head of an arrow: a line that narrows from its base, point 0, to its tip, point 1.</summary>
public class LineArrow : Polyline
{
    private Vector3 initialPosition;

    public LineArrow()
    {
        HasRoundEnds = false;
        StartWidth = 0.55f;
        EndWidth = 0;
    }

    /// <summary>The way from the tip back to the base.</summary>
    public float ArrowLength { get; init; } = 0.4f;

    /// <summary>The point that lies a length before the end of a line which has this angle to the x axis.</summary>
    public static Vector3 GetArrowPosition(double angle, Vector3 startPosition, Vector3 endPosition, float length, float z)
    {
        float x = (float)Math.Cos(angle) * length, y = (float)Math.Sin(angle) * length;
        return (endPosition.X + (startPosition.X > endPosition.X ? x : -x), endPosition.Y + (startPosition.Y > endPosition.Y ? y : -y), z);
    }

    public Vector3 GetArrowBasePosition(double angle, Vector3 startPosition, Vector3 tip, float z) =>
        GetArrowPosition(angle, startPosition, tip, ArrowLength, z);

    /// <summary>Puts the head on the line between two points, its tip this far before the second one.</summary>
    public void SetPosition(Vector3 startPosition, Vector3 endPosition, float z, float arrowShiftFromStartPointLength)
    {
        var angle = VectorMath.LineAngle(startPosition, endPosition);
        var tip = GetArrowPosition(angle, startPosition, endPosition, arrowShiftFromStartPointLength, z);
        Draw(GetArrowBasePosition(angle, startPosition, tip, z), tip);
    }

    /// <summary>Puts the head into the same place, but lets it point back to the start.</summary>
    public void SetPositionBackwardDirection(Vector3 startPosition, Vector3 endPosition, float z, float arrowShiftFromStartPointLength)
    {
        SetPosition(startPosition, endPosition, z, arrowShiftFromStartPointLength);
        Draw(this[1], this[0]);
    }

    public void Draw(Vector3 start, Vector3 end)
    {
        this[0] = start;
        this[1] = end;
    }

    /// <summary>Slides the head to the place that <see cref="SetPosition"/> gives it, at so many units a second.</summary>
    public void MoveTo(Vector3 startPosition, Vector3 endPosition, float speed, float arrowShiftFromStartPointLength, float zCoordinate, Action? done = null)
    {
        var angle = VectorMath.LineAngle(startPosition, endPosition);
        var target = GetArrowPosition(angle, startPosition, endPosition, arrowShiftFromStartPointLength, zCoordinate);
        Mover.PlayPoint(this, 1, target, speed, tip => this[0] = GetArrowBasePosition(angle, startPosition, tip, zCoordinate), done);
    }

    public void SetZ(float z) => Draw(this[0].WithZ(z), this[1].WithZ(z));

    /// <summary>Shrinks the head to nothing where it was created.</summary>
    public void Restart() => Draw(initialPosition, initialPosition);

    public Vector3 GetTailPosition() => this[0];

    public void SetColor(Color color) => Tweens.SetLineColor(this, color);

    public void MakeTransparentNow() => Tweens.HideLine(this);

    public void MakeOpaqueNow() => Tweens.ShowLine(this);

    public void AnimateToTransparent(float speed, Action? done = null) => Tweens.FadeLineAtSpeed(this, 1, 0, speed, done);

    public void AnimateToOpaque(float speed, Action? done = null) => Tweens.FadeLineAtSpeed(this, 0, 1, speed, done);

    public void AnimateAlpha(float startAlpha, float endAlpha, float duration, Action? done = null) =>
        Tweens.FadeLineOverDuration(this, startAlpha, endAlpha, duration, done);

    public void AnimateAlpha(float startAlpha, float endAlpha, float duration, CompletionLatch latch, Action? done) =>
        AnimateAlpha(startAlpha, endAlpha, duration, () => latch.CountDown(done));

    protected override void OnCreate()
    {
        initialPosition = WorldPosition;
        Restart();
    }
}
