namespace Merovane.App.Tests;

public sealed class ListRowTests : StageTest
{
    private readonly ListRow row = new() { Tail = new ListReference("tail", endsInside: true) };

    [Fact]
    public void Whoever_comes_or_goes_the_nodes_stand_side_by_side_around_the_middle_with_head_and_tail_above()
    {
        Add(row);
        var names = new List<string> { "B", "D" };
        row.Set(new ListNode { Text = "B" }, new ListNode { Text = "D" });
        var random = new Random(1);
        for (var i = 0; i < 40; i++)
        {
            var index = random.Next(names.Count + 1);
            if (names.Count < 2 || names.Count < 5 && random.Next(2) == 0)
            {
                names.Insert(index, $"{i}");
                Insert(index, new ListNode { Text = $"{i}" });
            }
            else
            {
                index = Math.Min(index, names.Count - 1);
                names.RemoveAt(index);
                Remove(index);
            }
            AssertOrder(names);
        }
    }

    private void Insert(int index, ListNode node)
    {
        Play(row.Present(index, node));
        Assert.Equal(-2, node.Position.Y);
        var x = node.Position.X;
        if (index == 0)
            Play(row.Head.Next.Aim(node));
        if (index == row.Nodes.Count)
            Play(row.Tail!.Next.Aim(node));
        Play(row.Insert(index, node));
        // The others make room on both sides, so that it has only to rise.
        Assert.Equal(x, node.Position.X, 0.001f);
    }

    private void Remove(int index)
    {
        var (node, nodes) = (row.Nodes[index], row.Nodes);
        if (index == 0)
            Play(row.Head.Next.Aim(nodes[1]).Then(row.Follow(row.Head)));
        if (index == nodes.Count - 1)
            Play(row.Tail!.Next.Aim(nodes[^2]).Then(row.Follow(row.Tail)));
        Play(node.FadeTo(0).Then(row.Remove(node)));
    }

    private void AssertOrder(IReadOnlyList<string> names)
    {
        Assert.Equal(names, row.Nodes.Select(static node => node.Text));
        foreach (var (index, node) in row.Nodes.Index())
        {
            Assert.Equal(ListRow.Distance * (index - (names.Count - 1) / 2f), node.Position.X, 0.001f);
            Assert.Equal(0, node.Position.Y, 0.001f);
        }
        Assert.Equal(row.Nodes[0].Position.X, row.Head.Position.X, 0.001f);
        Assert.Equal(row.Nodes[^1].Position.X + 0.477f, row.Tail!.Position.X, 0.001f);
    }
}
