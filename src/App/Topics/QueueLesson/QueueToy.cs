using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>The queue to play with, below the sentence that says what it is. Nobody joins or leaves while somebody leaves.</summary>
internal sealed class QueueToy : PlayGround
{
    private const float Y = 438;
    private const float TagY = 512;
    private const float LowerTagY = 556;

    private readonly QueueDs queue = QueueBoard.CreateQueue(Y);
    private readonly Tag front = new() { Text = TextLookup.Get("queue_caption_front") };
    private readonly Tag rear = new() { Text = TextLookup.Get("queue_caption_rear") };

    public QueueToy() : base(QueueBoard.EnqueueButton(Y), QueueBoard.DequeueButton(Y))
    {
        queue.Set("7", "4", "2", "0", "1", "5");
        (front.Position, rear.Position) = (PlaceBelow(0, TagY), RearPlace);
        Toys.AddAll([queue, front, rear]);
        Object.Add(new DefinitionSheet("queue_fifo_title", "queue_fifo", new(290, 142, 754, 170)));
    }

    protected override bool IsFull => queue.IsFull;

    protected override bool IsEmpty => queue.IsEmpty;

    protected override bool MayAdd => Moving.Out == 0;

    protected override bool MayTake => Moving == (0, 0);

    private int Last => Math.Max(0, queue.Boxes.Order.Count - 1);

    /// <summary>Below the last value, and below the other tag if that is the first one too.</summary>
    private Vector3 RearPlace => PlaceBelow(Last, Last == 0 ? LowerTagY : TagY);

    /// <summary>Nobody has to wait until the tag stands at the new value.</summary>
    protected override Animation Add(string value) => queue.Enqueue(value).Then(() => PointAtEnds(0).Play());

    /// <summary>The tag starts with the last value, which is the last to move up.</summary>
    protected override Animation Take() => Together(queue.Dequeue(), done => PointAtEnds(Last * queue.Boxes.Delay)(done));

    private Animation PointAtEnds(float delay)
    {
        var alpha = queue.IsEmpty ? 0 : 1;
        // Around the corner, or it would cross the other tag.
        var (from, to) = (rear.Position, RearPlace);
        var corner = new Vector3(MathF.Max(from.X, to.X), MathF.Min(from.Y, to.Y), 0);
        return Together(
            front.FadeTo(alpha), rear.FadeTo(alpha),
            rear.MoveTo(corner, queue.Boxes.Speed).Then(rear.MoveTo(to, queue.Boxes.Speed, delay)));
    }

    private Vector3 PlaceBelow(int index, float y) => (queue.Position + queue.Boxes.PlaceOf(index)).WithY(Stage.ToWorld((0, y)).Y);
}
