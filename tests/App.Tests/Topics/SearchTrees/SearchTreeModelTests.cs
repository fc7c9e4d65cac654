using Merovane.App.Topics.SearchTrees;
using static Merovane.App.Topics.SearchTrees.RotationType;

namespace Merovane.App.Tests.Topics.SearchTrees;

public sealed class SearchTreeModelTests
{
    private static readonly AvlCompletedEvent Inserted = new(true);
    private static readonly AvlCompletedEvent Deleted = new(false);

    /// <summary>Keys to insert, one more that is inserted or (negative) deleted, and what that reports.</summary>
    public static readonly TheoryData<bool, int[], int, TreeEvent[]> Operations = new()
    {
        { false, [], 30, [new NodeCreatedEvent(-1, 30)] },
        { false, [30, 20], 10, [new NodeCreatedEvent(20, 10)] },
        { false, [30, 20], 20, [] },
        { false, [30], -30, [new NodeDeletedEvent(30, -1)] },
        { false, [30, 20], -10, [] },
        { false, [30, 20, 10], -20, [new NodeDeletedEvent(20, 10)] },
        { false, [20, 10, 30, 40], -20, [new NodeReplacedBySuccessorEvent(20, 30, -1, true)] },
        { false, [20, 10, 40, 30, 35], -20, [new NodeReplacedBySuccessorEvent(20, 30, 35, false)] },
        {
            true, [30, 20], 10,
            [new NodeCreatedEvent(20, 10), new AvlUnbalancedEvent(30, 2, Right), new RotationEvent(true, 30, 20, false), Inserted]
        },
        {
            true, [10, 30], 20,
            [
                new NodeCreatedEvent(30, 20), new AvlUnbalancedEvent(10, -2, RightLeft),
                new RotationEvent(false, 30, 20, false), new RightChildSetEvent(10, 20),
                new RotationEvent(true, 10, 20, true), Inserted,
            ]
        },
        {
            true, [50, 30, 60, 20, 40, 70, 10], 5,
            [
                new NodeCreatedEvent(10, 5), new AvlUnbalancedEvent(20, 2, Right),
                new RotationEvent(false, 20, 10, false), new LeftChildSetEvent(30, 10), Inserted,
            ]
        },
        // The child that stays in the middle has no side longer: one rotation is enough.
        {
            true, [20, 10, 40, 30, 50], -10,
            [new NodeDeletedEvent(10, -1), new AvlUnbalancedEvent(20, -2, Left), new RotationEvent(true, 20, 40, true), Deleted]
        },
        // The loss climbs: two nodes are balanced, the lower one first.
        {
            true, [50, 20, 80, 10, 30, 70, 90, 40, 60, 85, 95, 99], -10,
            [
                new NodeDeletedEvent(10, -1), new AvlUnbalancedEvent(20, -2, Left),
                new RotationEvent(false, 20, 30, true), new LeftChildSetEvent(50, 30),
                new AvlUnbalancedEvent(50, -2, Left), new RotationEvent(true, 50, 80, true), Deleted,
            ]
        },
        // The successor stands in the place of the deleted node when that is balanced.
        {
            true, [20, 10, 30, 5], -20,
            [new NodeReplacedBySuccessorEvent(20, 30, -1, true), new AvlUnbalancedEvent(30, 2, Right), new RotationEvent(true, 30, 10, false), Deleted]
        },
    };

    [Theory, MemberData(nameof(Operations))]
    public void Each_event_is_reported_in_its_order(bool isSelfBalancing, int[] keys, int operation, TreeEvent[] expected)
    {
        var events = new List<TreeEvent>();
        var tree = Grow(isSelfBalancing, keys);
        _ = operation < 0 ? tree.Delete(-operation, (happened, _) => events.Add(happened)) : tree.Insert(operation, (happened, _) => events.Add(happened));
        Assert.Equal(expected, events);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_tree_holds_what_a_sorted_set_holds(bool isSelfBalancing)
    {
        var random = new Random(7);
        var expected = new SortedSet<int>();
        TreeModel tree = new SearchTreeModel(isSelfBalancing);
        for (var i = 0; i < 3000; i++)
        {
            var (key, before, keysBefore) = (random.Next(100), tree, expected.ToArray());
            TreeModel? last = null;
            if (random.Next(2) == 0)
            {
                expected.Add(key);
                tree = tree.Insert(key, (_, after) => last = after);
            }
            else
            {
                expected.Remove(key);
                tree = tree.Delete(key, (_, after) => last = after);
            }
            Assert.Equal(expected, ReadInOrder(tree.Root));
            Assert.Equal(keysBefore, ReadInOrder(before.Root));
            Assert.Same(tree, last ?? tree);
            if (isSelfBalancing)
                Assert.All(tree.GetNodesBreadthFirst(), static node => Assert.InRange(node.Balance, -1, 1));
        }
    }

    [Theory]
    [InlineData(false, 6, 7, false)]
    [InlineData(false, 6, 0, true)]
    [InlineData(true, 32, 33, true)] // 33 would hang in the seventh row, but one rotation makes room for it.
    [InlineData(true, 63, 64, false)]
    public void A_key_needs_a_place_in_six_rows(bool isSelfBalancing, int count, int key, bool canTake)
    {
        var tree = Grow(isSelfBalancing, [.. Enumerable.Range(1, count)]);
        Assert.Equal(6, tree.Height);
        Assert.Equal(canTake, tree.CanTake(key));
    }

    private static TreeModel Grow(bool isSelfBalancing, int[] keys) =>
        keys.Aggregate((TreeModel)new SearchTreeModel(isSelfBalancing), static (tree, key) => tree.Insert(key));

    private static IEnumerable<int> ReadInOrder(TreeModelNode? node) =>
        node is null ? [] : [.. ReadInOrder(node.Left), node.Key, .. ReadInOrder(node.Right)];
}
