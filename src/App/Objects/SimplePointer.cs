namespace Merovane.App;

/// <summary>A pointer to one box of a row.</summary>
public sealed class SimplePointer : FadeInOutComponent
{
    private readonly PointerPill pill = new();
    private readonly Func<int, float> getPositionX;

    /// <param name="getPositionX">Tells where the box with an index stands.</param>
    public SimplePointer(Func<int, float> getPositionX)
    {
        this.getPositionX = getPositionX;
        Object.Add(pill);
        IsActive = false;
    }

    public string Text { get => pill.Text; set => pill.Text = value; }

    public bool PointsDown { get => pill.PointsDown; set => pill.PointsDown = value; }

    /// <summary>Lets two pointers stand side by side at the same box.</summary>
    public float Shift { get => pill.Position.X; set => pill.Position = (value, 0); }

    /// <summary>The box it was sent to last.</summary>
    public int Index { get; private set; }

    public Animation ShowAt(int index) => done =>
    {
        WorldPosition = Go(index);
        Show(done);
    };

    public Animation MoveTo(int index, float speed) => done => AppUtils.MoveTo(Object, Go(index), speed, done);

    private Vector3 Go(int index)
    {
        Index = index;
        return WorldPosition.WithX(getPositionX(index));
    }
}
