namespace Merovane.App;

/// <summary>The values of a dialog side by side. One of them is current; a ring moves to it.</summary>
public sealed class ValueRow : Component
{
    public const float Width = 915;

    private const float Gap = 16;
    private const float MarkReach = 8.5f;

    // Stage units a second, from one value to the next.
    private const float StepSpeed = 270;

    private readonly float stepTime;
    private readonly ValueCell[] cells;
    private readonly Shape currentItemMark = new() { Color = Color.Transparent, Radius = 21.5f, Outline = Palette.Ink, OutlineWidth = 5, Growth = MarkReach };

    public ValueRow(int itemsCount)
    {
        var pitch = (Width - Width / itemsCount) / itemsCount;
        stepTime = pitch / StepSpeed;
        cells = new ValueCell[itemsCount];
        for (var i = 0; i < itemsCount; i++)
        {
            var index = i;
            cells[i] = new ValueCell(i, pitch - Gap) { Position = ((Width - pitch * itemsCount + Gap) / 2 + i * pitch, 0) };
            cells[i].Clicked += () => MoveTo(index);
        }
        currentItemMark.Size = cells[0].Size;
        Size = (Width, ValueCell.Height);
        Object.AddAll([.. cells.Select(static cell => cell.Object), currentItemMark]);
    }

    /// <summary>Tells that the learner has made another value the current one.</summary>
    public event Action? Moved;

    /// <summary>The free room on either side of the values.</summary>
    public float Margin => cells[0].Position.X;

    /// <summary>The middle of the upper edge of a value.</summary>
    public Vector2 TopOf(int index) => (Position.X + cells[index].Position.X + cells[index].Size.X / 2, Position.Y);

    public int CurrentIndex { get; private set; }

    public int CurrentValue { get => cells[CurrentIndex].Value; set => cells[CurrentIndex].Value = value; }

    public List<int> GetValues() => cells.Select(static cell => cell.Value).ToList();

    public void Fill(Func<int, int> valueAt)
    {
        for (var i = 0; i < cells.Length; i++)
            cells[i].Value = valueAt(i);
    }

    /// <summary>Makes the first value current without a motion.</summary>
    public void Reset()
    {
        MarkCurrent(0);
        Motion.Stop(currentItemMark.Object);
        currentItemMark.Position = cells[0].Position;
    }

    /// <summary>Makes a value current; the ring is as long on its way wherever it goes, and wherever it still is.</summary>
    public void MoveTo(int index)
    {
        if (index != CurrentIndex)
            currentItemMark.GlideTo(cells[index].Position, stepTime).Play();
        MarkCurrent(index);
        Moved?.Invoke();
    }

    private void MarkCurrent(int index)
    {
        cells[CurrentIndex].IsCurrent = false;
        CurrentIndex = index;
        cells[index].IsCurrent = true;
    }
}
