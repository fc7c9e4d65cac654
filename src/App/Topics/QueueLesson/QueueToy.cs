using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>The queue to play with, below the sentence that says what it is. Nobody joins or leaves while somebody leaves.</summary>
internal sealed class QueueToy : PlayGround
{
    private const float Y = 438;

    private readonly QueueDs queue;

    public QueueToy() : this(QueueBoard.CreateQueue(Y))
    {
    }

    private QueueToy(QueueDs queue) : base(QueueBoard.EnqueueButton(Y), QueueBoard.DequeueButton(Y), queue)
    {
        this.queue = queue;
        queue.Set("7", "4", "2", "0", "1", "5");
        Object.AddAll([
            new DefinitionSheet("queue_fifo_title", "queue_fifo", new(290, 142, 754, 170)),
            new Tag { Text = TextLookup.Get("queue_caption_front"), Position = Stage.ToWorld((362, 512)) },
            new Tag { Text = TextLookup.Get("queue_caption_rear"), Position = Stage.ToWorld((972, 512)) }]);
    }

    protected override bool IsFull => queue.IsFull;

    protected override bool IsEmpty => queue.IsEmpty;

    protected override bool MayAdd => Moving.Out == 0;

    protected override bool MayTake => Moving == (0, 0);

    protected override Animation Add(string value) => queue.Enqueue(value);

    protected override Animation Take() => queue.Dequeue();
}
