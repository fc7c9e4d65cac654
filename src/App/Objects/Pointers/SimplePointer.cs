namespace Merovane.App;

/// <summary>A pointer that goes from cell to cell of a row. It can also stand beside either end of it.</summary>
public sealed class SimplePointer : StateableItemSprite
{
    private readonly int arrayLength;
    private readonly Func<int, float> getPositionX;
    private readonly PointerPill pill;
    private readonly ShakeComponent shake;
    private int index = -1;
    private IPointerMovingListener? movingListener;

    /// <param name="arrayLength">The number of cells in the row.</param>
    /// <param name="getPositionX">Tells where the cell with an index stands; -1 and the length mean the places beside the ends.</param>
    public SimplePointer(int arrayLength, Func<int, float> getPositionX)
    {
        this.arrayLength = arrayLength;
        this.getPositionX = getPositionX;
        pill = Object.Attach(new PointerPill());
        shake = Object.Attach(new ShakeComponent { ShakeType = ShakeType.Horizontal, Amplitude = 0.2f, Speed = 40 });
        IsActive = false;
    }

    public string Text { get => pill.Text; set => pill.Text = value; }

    public bool PointsDown { get => pill.PointsDown; set => pill.PointsDown = value; }

    /// <summary>Lets two pointers stand side by side at the same cell.</summary>
    public float Shift { get; set; }

    public int GetArrayLength() => arrayLength;

    public float GetPositionX(int index) => getPositionX(index);

    /// <summary>The cell it was sent to last.</summary>
    public int GetIndex() => index;

    public float GetAlpha() => pill.Alpha;

    public bool IsTransparent() => GetAlpha() < 1;

    /// <summary>Whether it is shown once the fade under way has ended.</summary>
    public bool IsShownInFuture() => IsShown();

    public void SetMovingListener(IPointerMovingListener? listener) => movingListener = listener;

    public void SetPositionAt(int newIndex) => WorldPosition = SendTo(newIndex);

    /// <summary>Moves to a cell; the longer the way, the faster it is.</summary>
    public void MoveToPosition(int newIndex, Action? done = null) => MoveToPosition(newIndex, 0, done);

    /// <param name="delay">Seconds that pass before it sets out.</param>
    public void MoveToPosition(int newIndex, float delay, Action? done)
    {
        var move = GetMoveToPositionRoutine(newIndex, delay) ?? Animations.Nothing;
        move(() => done?.Invoke());
    }

    /// <summary>Announces the move and leaves it to the caller to play it; there is none for a pointer that stands there already.</summary>
    public Animation? GetMoveToPositionRoutine(int newIndex, float delay = 0)
    {
        var speed = GetMoveSpeed(Math.Abs(newIndex - index));
        var place = SendTo(newIndex);
        return MathF.Abs(place.X - WorldPosition.X) > 0.001f ? Announce(place, speed, delay) : null;
    }

    public void MoveToLeftOutRangePosition() => Announce(SendTo(-1), 1)(static () => { });

    public void MoveToRightOutRangePosition() => Announce(SendTo(GetArrayLength()), 1)(static () => { });

    /// <summary>Moves to a cell at a speed of the caller's choice, without a word to the listener.</summary>
    public Animation MoveTo(int newIndex, float speed) => done => AppUtils.MoveTo(Object, SendTo(newIndex), speed, done);

    /// <summary>Draws the eye to the pointer where it stands.</summary>
    public void StartShaking()
    {
        SetPositionAt(index);
        shake.StartShaking();
    }

    private static float GetMoveSpeed(int distance) => distance < 7
        ? 1 + 0.25f * Math.Max(0, distance - 1)
        : throw new ArgumentException($"Wrong diff: {distance}");

    /// <summary>Ends what the pointer is doing, so that the listener hears of that end before it hears of the next start.</summary>
    private Vector3 SendTo(int newIndex)
    {
        shake.StopShaking();
        Motion.Stop(Object);
        index = newIndex;
        return WorldPosition.WithX(GetPositionX(index) + Shift);
    }

    private Animation Announce(Vector3 place, float speed, float delay = 0)
    {
        movingListener?.OnPointerStartedMoving(Name);
        return done => Mover.PlayInRow(Object, place, speed, () =>
        {
            done();
            movingListener?.OnPointerStopMoving(Name);
        }, delay);
    }
}
