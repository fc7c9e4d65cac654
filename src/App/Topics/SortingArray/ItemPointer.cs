namespace Merovane.App.Topics.SortingArray;

/// <summary>A pointer to one box of the row.</summary>
public sealed class ItemPointer : FadeInOutComponent
{
    private readonly PointerPill pill = new();

    public ItemPointer()
    {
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
        return WorldPosition.WithX(SortArray.GetItemX(index));
    }
}
