using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>A list with head and tail, and below it the queue that it holds.</summary>
internal sealed class QueueOnList : LessonPicture
{
    private static readonly string[] Values = ["4", "5", "0", "1"];

    private readonly ListRow list = new() { Position = Stage.ToWorld((667, 290)), Tail = new("tail", endsInside: true) };
    private readonly QueueDs queue = QueueBoard.CreateQueue(468);

    public QueueOnList()
    {
        Object.AddAll([list, queue]);
        list.Set([.. Values.Select(static text => new ListNode { Text = text })]);
        queue.Set(Values);
    }

    /// <summary>The head moves on before the first node goes, or nothing would lead to the list any more.</summary>
    public Animation Dequeue() => done =>
    {
        var (first, second) = (list.Nodes[0], list.Nodes[1]);
        InTurn(
            list.Head.Next.Aim(second), list.Follow(list.Head),
            first.FadeTo(0, 0.125f), list.Remove(first), AtOnce(first.Object.Leave),
            queue.Dequeue())(done);
    };

    public Animation Enqueue(string text) => done =>
    {
        var (last, node) = (list.Nodes[^1], new ListNode { Text = text, Alpha = 0 });
        list.Object.Add(node);
        node.Position = last.Position + (ListRow.Distance, 0);
        InTurn(
            node.FadeTo(1), last.Next.Aim(node, seconds: Bend.ShortTime),
            list.Tail!.Next.Aim(node), list.Insert(list.Nodes.Count, node),
            queue.Enqueue(text))(done);
    };
}
