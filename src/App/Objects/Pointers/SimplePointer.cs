namespace Merovane.App;

/// <summary>A pointer that goes from cell to cell of a row. It can also stand beside either end of it.</summary>
/// <param name="placeOf">Where the cell with an index stands; the pointer keeps its own height.</param>
public sealed class SimplePointer(Func<int, Vector3> placeOf) : PointerPill
{
    private const float ShowTime = 0.25f;
    private int index = -1;

    /// <summary>Lets two pointers stand side by side at the same cell.</summary>
    public float Shift { get; init; }

    /// <summary>The cell it was sent to last.</summary>
    public int Index => index;

    /// <summary>Appears at a cell.</summary>
    public Animation ShowAt(int newIndex) => done =>
    {
        Position = SendTo(newIndex);
        this.FadeTo(1, ShowTime)(done);
    };

    public Animation MoveTo(int newIndex, float speed = 1) => done => Moves.MoveTo(this, SendTo(newIndex), speed)(done);

    public Animation Hide() => this.FadeTo(0, ShowTime / 2);

    protected override void OnCreate() => Alpha = 0;

    private Vector3 SendTo(int newIndex)
    {
        this.Change(static at => ref at.index, newIndex);
        return Position.WithX(placeOf(newIndex).X + Shift);
    }
}
