using Merovane.App.Topics.TreeTraversal;
using static Merovane.App.Topics.TreeTraversal.WalkEventKind;

namespace Merovane.App.Tests.Topics.TreeTraversal;

public sealed class TreeWalkTests
{
    private static readonly Dictionary<string, TraversalType> Types = new()
    {
        ["pre"] = TraversalType.PreOrder, ["in"] = TraversalType.InOrder, ["post"] = TraversalType.PostOrder, ["level"] = TraversalType.BreadthFirst,
    };

    [Theory]
    [InlineData("pre", "7 24 92 1 9 11 84 53 62 76 72 33 13 32 83")]
    [InlineData("in", "1 92 9 24 84 11 53 7 72 76 33 62 32 13 83")]
    [InlineData("post", "1 9 92 84 53 11 24 72 33 76 32 83 13 62 7")]
    [InlineData("level", Trees.Usual)]
    public void Every_walk_visits_in_its_order(string type, string usualOrder)
    {
        Assert.Equal(usualOrder, string.Join(' ', Visits(type, Trees.Read(Trees.Usual)).Select(place => Trees.Read(Trees.Usual)[place])));
        Assert.All(Trees.All, tree => Assert.Equal(type == "level" ? tree.Places : Recurse(tree, BinaryTree.Root), Visits(type, tree)));

        IEnumerable<int> Recurse(BinaryTree tree, int? place) => place is not { } node ? [] :
        [
            .. type == "pre" ? new[] { node } : [], .. Recurse(tree, tree.LeftOf(node)),
            .. type == "in" ? new[] { node } : [], .. Recurse(tree, tree.RightOf(node)),
            .. type == "post" ? new[] { node } : [],
        ];
    }

    /// <summary>There is room for so many boxes beside the tree.</summary>
    [Theory]
    [InlineData("pre", 4)]
    [InlineData("in", 4)]
    [InlineData("post", 4)]
    [InlineData("level", 8)]
    public void What_waits_has_room(string type, int room)
    {
        foreach (var tree in Trees.All)
        {
            var waiting = 0;
            foreach (var walkEvent in Types[type].Walk(tree).Where(walkEvent => type != "post" || walkEvent.Kind != Visited))
                Assert.InRange(waiting += walkEvent.Kind == Put ? 1 : -1, 0, room);
        }
    }

    [Theory]
    [InlineData("pre", "5", "start_at_root, pop_the_node_root_no_children 5")]
    [InlineData("pre", "1 2 3 4", "start_at_root, pop_the_node_root 1, push_right_first, push_left_first 1 2, "
        + "pop_the_node_first_mention 2, push_left_only_child 4 2 4, pop_the_node_leaf 4 3, stack_empty 3")]
    [InlineData("pre", "1 2 - 3 4", "start_at_root, pop_the_node_root 1, push_left_only_child 2 1 2, pop_the_node_first_mention 2, push_right_first, push_left 3 2 3, "
        + "pop_the_node_leaf 3 4, stack_empty 4")]
    [InlineData("in", "5", "start_at_root, stack_empty 5")]
    [InlineData("in", "1 2 3 - - 4", "start_at_root, push_left_leaf 2, pop_first 2, pop_the_node_has_right_child 1 3, push_right 3, push_left_leaf 4, "
        + "pop_the_left_child_without_right_child 4, stack_empty 3")]
    [InlineData("in", "5 5 5", "start_at_root, push_left_leaf 5, pop_first 5, pop_the_node_has_right_child 5 5, push_right_without_left_children 5, stack_empty 5")]
    [InlineData("post", "5", "start_at_root, stack_empty 5, visit_root")]
    [InlineData("post", "1 2 3 - 4", "start_at_root, pop_the_root 1, push_left 2, push_right 3, pop_the_leaf 3, pop_the_node 2, push_only_child 4, stack_empty 4, "
        + "visit_nodes, visit_nodes, visit_nodes, visit_root")]
    [InlineData("level", "5", "start_at_root 5, queue_empty 5")]
    [InlineData("level", "1 2 3 - 4", "start_at_root 1, dequeue_root 1, enqueue_left 2, enqueue_right 3, dequeue_node 2, enqueue_only_child 4, dequeue_leaf 3, queue_empty 4")]
    public void Every_step_is_explained(string type, string tree, string messages)
    {
        var (walked, events) = (Trees.Read(tree), Types[type].Walk(Trees.Read(tree)).ToList());
        var said = events.Select((_, index) => Types[type].MessageOf(new(walked, events, index)));
        Assert.Equal(messages.Split(", "), said.Select(static message => string.Join(' ', [AfterPrefix(message.Key), .. message.Arguments])));

        static string AfterPrefix(string key) => key.Replace("tree_preorder_", "").Replace("tree_in_order_", "").Replace("tree_post_order_", "").Replace("tree_breadth_first_", "");
    }

    [Fact]
    public void A_random_tree_keeps_its_root_and_reaches_the_lowest_row()
    {
        foreach (var tree in Enumerable.Range(0, 1000).Select(static seed => RandomTree.Create(new Random(seed))))
        {
            Assert.Equal(50, tree[BinaryTree.Root]);
            Assert.All(tree.Places.Skip(1), place => Assert.True(tree.Has((place - 1) / 2)));
            Assert.Contains(tree.Places, static place => place >= 7);
        }
    }

    private static IEnumerable<int> Visits(string type, BinaryTree tree) =>
        Types[type].Walk(tree).Where(static walkEvent => walkEvent.Kind == Visited).Select(static walkEvent => walkEvent.Place);
}
