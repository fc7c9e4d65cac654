using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.StackLesson;

/// <summary>A list whose first node is the top of a stack. The head stands beside the place of the first node, whichever that is.</summary>
internal sealed class StackList : Component
{
    private readonly ListNode firstPlace = new() { Alpha = 0 };
    private readonly ListReference head = new("head") { Position = Stage.ToWorldWay((-163, 0)) };
    private readonly Line nodes = new(static (index, _) => (ListRow.Distance * index, 0)) { Speed = 0.5f, StartsFarthest = true };

    public StackList(params IEnumerable<string> texts)
    {
        Object.AddAll([firstPlace, head, nodes]);
        head.Next.Set(firstPlace);
        nodes.Set(texts.Select(static text => new ListNode { Text = text }));
        foreach (var (node, next) in nodes.Order.Zip(nodes.Order.Skip(1)))
            ((ListNode)node).Next.Set((ListNode)next);
    }

    /// <param name="asItAppears">What happens beside the list when the new node appears.</param>
    public Animation Push(string text, Animation asItAppears) => done =>
    {
        var (node, next) = (new ListNode { Text = text, Alpha = 0 }, (ListNode)nodes.Order[0]);
        nodes.Insert(0, node).Then(Together(node.FadeTo(1), node.Next.Aim(next), asItAppears))(done);
    };

    public Animation Pop() => done =>
    {
        var node = nodes.Order[0];
        InTurn(node.FadeTo(0, 0.125f), nodes.Remove(node), AtOnce(node.Object.Leave))(done);
    };
}
