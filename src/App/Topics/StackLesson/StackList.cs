using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.StackLesson;

/// <summary>A list whose first node is the top of a stack. The head stands beside the list and always leads to a node.</summary>
internal sealed class StackList : Component
{
    private readonly ListReference head = new("head") { Position = Stage.ToWorldWay((-163, 0)) };
    private readonly Line nodes = new(static (index, _) => (ListRow.Distance * index, 0)) { Speed = 0.5f, StartsFarthest = true };

    public StackList(params IEnumerable<string> texts)
    {
        Object.AddAll([head, nodes]);
        nodes.Set(texts.Select(static text => new ListNode { Text = text }));
        foreach (var (node, next) in nodes.Order.Zip(nodes.Order.Skip(1)))
            ((ListNode)node).Next.Set((ListNode)next);
        LeadTo(nodes.Order[0]);
    }

    /// <summary>The head holds on to the first node until the new one is there and leads to it. Both happen at once, or two arrows would be seen one behind the other.</summary>
    /// <param name="asItAppears">What happens beside the list when the new node appears.</param>
    public Animation Push(string text, Animation asItAppears) => done =>
    {
        var (node, next) = (new ListNode { Text = text, Alpha = 0 }, (ListNode)nodes.Order[0]);
        InTurn(
            nodes.Insert(0, node),
            Together(node.FadeTo(1), node.Next.Aim(next, seconds: Bend.ShortTime).Then(() => LeadTo(node)), asItAppears))(done);
    };

    public Animation Pop() => done =>
    {
        var node = nodes.Order[0];
        LeadTo(nodes.Order[1]);
        InTurn(node.FadeTo(0, 0.125f), nodes.Remove(node), AtOnce(node.Object.Leave))(done);
    };

    /// <summary>The arrow runs straight behind the nodes, where it can change over at once.</summary>
    private void LeadTo(Component first) => head.Next.Set((ListNode)first);
}
