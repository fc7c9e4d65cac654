namespace Merovane.App.Topics.TreeTraversal;

/// <summary>A search tree of which whole branches and single leaves are missing.</summary>
public static class RandomTree
{
    private static readonly BinaryTree FullTree = new([50, 32, 83, 16, 45, 65, 91, 10, 21, 39, 47, 64, 70, 88, 96]);

    /// <summary>The root always stays, and at least one node in the lowest row.</summary>
    public static BinaryTree Create(Random random)
    {
        var tree = CutOneChild(FullTree, BinaryTree.Root, 30);
        foreach (var child in tree.ChildrenOf(BinaryTree.Root).ToList())
            tree = CutOneChild(tree, child, 50);
        var leaves = tree.Places.Where(static place => LevelOrder.Locate(place).Level == 3).ToList();
        leaves.RemoveAt(random.Next(leaves.Count));
        return leaves.Where(_ => Chance(80)).Aggregate(tree, static (rest, leaf) => rest.Without(leaf));

        BinaryTree CutOneChild(BinaryTree whole, int place, int percent)
        {
            var child = Chance(50) ? whole.LeftOf(place) : whole.RightOf(place);
            return Chance(percent) ? whole.Without(child!.Value) : whole;
        }

        bool Chance(int percent) => random.Next(100) < percent;
    }
}
