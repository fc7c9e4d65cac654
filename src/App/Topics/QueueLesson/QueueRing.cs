using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>A queue on an array whose ends walk in a ring, to play with. It remembers what it holds, whatever the lesson does.</summary>
internal sealed class QueueRing : PlayGround
{
    private const int CellCount = 6;
    private const float Y = 508;
    private const float StepAside = 0.15f;

    private readonly Storage array = new(CellCount) { Position = Stage.ToWorld((367, 274)) };
    private readonly PointerPill frontPointer = CreatePointer("queue_caption_front", 216, pointsDown: true);
    private readonly PointerPill rearPointer = CreatePointer("queue_caption_rear", 362, pointsDown: false);
    private readonly QueueDs queue = QueueBoard.CreateQueue(Y);
    private int front;
    private int rear = CellCount - 1;

    public QueueRing() : base(QueueBoard.EnqueueButton(Y), QueueBoard.DequeueButton(Y))
    {
        Toys.AddAll([
            queue,
            new Picture { Source = "Images/Queue/Ring", Size = (820, 162), Position = Stage.ToWorld((667, 209)) },
            array, frontPointer, rearPointer]);
        string[] values = ["8", "3", "5", "0"];
        queue.Set(values);
        foreach (var value in values)
            array.Fill(rear = Next(rear), value).Play();
        rearPointer.Position = PlaceOf(rearPointer, rear);
    }

    protected override bool IsFull => queue.IsFull;

    protected override bool IsEmpty => queue.IsEmpty;

    protected override bool MayAdd => Moving == (0, 0);

    protected override bool MayTake => MayAdd;

    /// <summary>First the cell, then the pointer, then the queue below.</summary>
    protected override Animation Add(string value)
    {
        var before = rear;
        rear = Next(rear);
        return InTurn(array.Fill(rear, value), MovePointer(rearPointer, rear, before, frontPointer, front), queue.Enqueue(value));
    }

    protected override Animation Take()
    {
        var before = front;
        front = Next(front);
        return InTurn(array.Clear(before), MovePointer(frontPointer, front, before, rearPointer, rear), queue.Dequeue());
    }

    private static int Next(int cell) => (cell + 1) % CellCount;

    private static PointerPill CreatePointer(string key, float tip, bool pointsDown) =>
        new() { Text = TextLookup.Get(key), PointsDown = pointsDown, Position = Stage.ToWorld((367, tip)) };

    /// <summary>Where both meet on one cell, the one that arrives stops beside its middle. The other one goes back to the middle when it is alone again.</summary>
    private Animation MovePointer(PointerPill pointer, int cell, int before, PointerPill other, int otherCell) => done =>
    {
        var place = PlaceOf(pointer, cell);
        if (cell == otherCell)
            place += (pointer.Position.X > place.X ? StepAside : -StepAside, 0);
        else
            other.MoveTo(PlaceOf(other, otherCell), 0.125f).Play();
        pointer.MoveTo(place, cell < before ? 1 : 0.5f)(done);
    };

    private Vector3 PlaceOf(PointerPill pointer, int cell) => (array.Position + Storage.PlaceOf(cell)) with { Y = pointer.Position.Y };
}
