namespace Merovane.App;

/// <summary>A straight line that joins two things, from its start, point 0, to its end, point 1.</summary>
public class Edge : Polyline
{
    private const float GrowingSpeed = 15;

    private Action? showCallback;
    private float alpha = 1;

    public virtual void SetStartPosition(Vector3 position) => this[0] = position;

    public virtual void SetEndPosition(Vector3 position) => this[1] = position;

    public void SetZ(float z)
    {
        SetStartPosition(this[0].WithZ(z));
        SetEndPosition(this[1].WithZ(z));
    }

    public void SetZToInitialValue() => SetZ(0.1f);

    public void MakeZeroLengthAtStartPosition() => this[1] = this[0];

    public void SetInitialPositions(float offsetX, float offsetY)
    {
        this[0] += (offsetX, offsetY);
        this[1] += (offsetX, offsetY);
    }

    /// <summary>Moves the start at so many units a second.</summary>
    public void MoveStartPositionSmoothlyTo(Vector3 target, float speed, Action? done = null) => Mover.PlayPoint(this, 0, target, speed, null, done);

    public void MoveEndPositionSmoothlyTo(Vector3 target, float speed, Action? done = null) => Mover.PlayPoint(this, 1, target, speed, null, done);

    /// <summary>Moves the start as fast as objects move at this speed.</summary>
    public void MoveStartPositionTo(Vector3 target, float speed, Action? done = null) => MoveStartPositionSmoothlyTo(target, speed * Mover.UnitSpeed, done);

    public void MoveEndPositionTo(Vector3 target, float speed, Action? done = null) => MoveEndPositionSmoothlyTo(target, speed * Mover.UnitSpeed, done);

    /// <summary>Lets the edge grow out of its start to the target.</summary>
    public void Show(Vector3 target, Action? done)
    {
        IsActive = true;
        MakeZeroLengthAtStartPosition();
        MoveEndPositionSmoothlyTo(target.WithZ(this[0].Z), GrowingSpeed, () =>
        {
            showCallback?.Invoke();
            done?.Invoke();
        });
    }

    /// <summary>Sets what runs whenever the edge has grown, before the completion of that growth.</summary>
    public void SetShowCallback(Action? callback) => showCallback = callback;

    public void SetActiveWithAnimation()
    {
        IsActive = true;
        AnimateToOpaque(1);
    }

    public void MakeTransparentNow() => Tweens.HideLine(this);

    public void MakeOpaqueNow() => Tweens.ShowLine(this);

    public void AnimateToTransparent(float speed, Action? done = null) => FadeIfSeen(1, 0, speed, done);

    public void AnimateToOpaque(float speed, Action? done = null) => FadeIfSeen(0, 1, speed, done);

    public void AnimateAlpha(float startAlpha, float endAlpha, float duration, Action? done = null)
    {
        alpha = endAlpha;
        LineDrawing.FadeLine(this, startAlpha, endAlpha, duration, done);
    }

    /// <summary>Where the last <see cref="AnimateAlpha"/> led.</summary>
    public float GetAlpha() => alpha;

    public void SetColor(Color color) => Tweens.SetLineColor(this, color);

    /// <summary>Lets the colour drift to another one until somebody sets it.</summary>
    public void SetColorAnimation(Color color, float speed) => Tweens.TintLineAtSpeed(this, GetColor(), color, speed);

    public Color GetColor() => EndColor with { A = Alpha };

    private void FadeIfSeen(float startAlpha, float endAlpha, float speed, Action? done)
    {
        if (IsActiveInHierarchy)
            Tweens.FadeLineAtSpeed(this, startAlpha, endAlpha, speed, done);
        else
            done?.Invoke();
    }
}
