using Merovane.App.Topics.SearchTrees;

namespace Merovane.App.Tests.Topics.SearchTrees;

/// <summary>Keys, letters, balances and badges can be read in every tree, for none of them lies on another one or on a node.</summary>
public sealed class TreeSignsTests : IDisposable
{
    private readonly AppDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void Nothing_is_covered_in_the_examples()
    {
        foreach (var (name, example) in TreeExamples.All)
        {
            var tree = example.Begin(name < TreeExampleCase.InsertCase1 ? new SearchTreeModel(IsSelfBalancing: true) : new RedBlackTreeModel()).Tree;
            Change(Show(tree), tree, (example.ToInsert ?? example.ToDelete)!.Value);
        }
    }

    [Theory]
    [InlineData(TreeKind.Bst)]
    [InlineData(TreeKind.Avl)]
    [InlineData(TreeKind.RedBlack)]
    public void Nothing_is_covered_in_random_large_trees(TreeKind kind)
    {
        for (var seed = 0; seed < 5; seed++)
        {
            var random = new Random(seed);
            TreeModel tree = kind == TreeKind.RedBlack ? new RedBlackTreeModel() : new SearchTreeModel(IsSelfBalancing: kind == TreeKind.Avl);
            for (var i = 0; i < 100; i++)
                if (random.Next(100) is var key && tree.CanTake(key))
                    tree = tree.Insert(key);
            var board = Show(tree);
            for (var i = 0; i < 40; i++)
                tree = Change(board, tree, random.Next(100));
        }
    }

    private BstTree Show(TreeModel tree)
    {
        driver.World.Root.Find<BstTree>()?.Destroy();
        var board = new BstTree(tree is RedBlackTreeModel ? RedBlackLook.Of : static _ => NodeLook.Plain);
        driver.World.Root.Add(board);
        board.Build(tree);
        return board;
    }

    /// <summary>Deletes a key that is there and inserts one that is not, if it finds a place.</summary>
    private TreeModel Change(BstTree board, TreeModel tree, int key)
    {
        var isThere = tree.Find(key) is not null;
        board.Preview(tree, key);
        Check("shown");
        if (isThere || !tree.CanTake(key))
            board.HidePreview();
        if (isThere)
        {
            board.Select(key);
            Check("chosen");
        }
        else if (!tree.CanTake(key))
            return tree;
        var steps = isThere ? TreeSteps.Delete(board, tree, key) : TreeSteps.Insert(board, tree, key);
        for (var i = 0; i < steps.Count; i++)
        {
            steps[i].Play();
            Check(steps.MessageAfter(i + 1)!.BuildMessage());
        }
        board.ClearMarks().Play();
        driver.Settle();
        return steps.Tree;

        void Check(string moment)
        {
            driver.Settle();
            AssertNothingIsCovered(board, $"{key}: {moment}");
        }
    }

    private void AssertNothingIsCovered(BstTree board, string moment)
    {
        var nodes = board.Object.FindAll<Node>().Select(static node => (Node: node, Shape: Round(node.StageBounds))).ToList();
        var signs = nodes.SelectMany(static at => new[] { at.Node.MarkRoom, at.Node.BadgeRoom }.OfType<Box>().Select(room =>
            (at.Node, Shape: Round(room.Moved(at.Node.StageBounds.Middle.X, at.Node.StageBounds.Middle.Y))))).ToList();
        foreach (var (i, sign) in signs.Index())
        {
            AssertApart(sign, (sign.Node, (KeyOf(sign.Node), 0)));
            foreach (var other in signs.Skip(i + 1).Concat(nodes.Where(other => other.Node != sign.Node)))
                AssertApart(sign, other);
        }
        foreach (var (i, node) in nodes.Index())
            foreach (var other in nodes.Skip(i + 1))
                AssertApart(node, other);

        void AssertApart((Node Node, (Box Core, float Radius) Shape) one, (Node Node, (Box Core, float Radius) Shape) other)
        {
            var ((first, firstRadius), (second, secondRadius)) = (one.Shape, other.Shape);
            var across = MathF.Max(first.X, second.X) - MathF.Min(first.Right, second.Right);
            var down = MathF.Max(first.Y, second.Y) - MathF.Min(first.Bottom, second.Bottom);
            var gap = new Vector2(MathF.Max(0, across), MathF.Max(0, down)).Length - firstRadius - secondRadius;
            Assert.True(gap > 0, $"Something of {one.Node.Text} and {other.Node.Text} overlaps by {-gap:F1}. {moment}");
        }
    }

    /// <summary>A disc, a pill or a leaf as what is left of it without its round ends, and their radius.</summary>
    private static (Box Core, float Radius) Round(Box box)
    {
        var radius = MathF.Min(box.Width, box.Height) / 2;
        return (box.Grown(-radius), radius);
    }

    private Box KeyOf(Node node)
    {
        var (middle, scale) = (node.StageBounds.Middle, node.TextScale * node.Scale.X);
        var (width, height) = (driver.World.Service<FontLibrary>().Layout(node.Text, node.Style).Width * scale, 0.72f * node.Style.Size * scale);
        return new(middle.X - width / 2, middle.Y - height / 2, width, height);
    }
}
