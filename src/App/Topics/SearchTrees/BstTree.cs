using System.Collections.Immutable;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>A search tree on the board, and the node that shows where a new key would hang. Steps are built from its animations.</summary>
public sealed partial class BstTree : Component
{
    private const float LineWidth = 6;

    private static readonly Color NewKey = Color.FromHex("#B5E77B");
    private static readonly Color TooDeep = Color.FromHex("#FF7156");

    private readonly Func<TreeModelNode, NodeLook> lookOf;
    private ImmutableDictionary<int, TreeNode> nodes = ImmutableDictionary<int, TreeNode>.Empty;

    // Each line by the key at its lower end.
    private ImmutableDictionary<int, Link> lines = ImmutableDictionary<int, Link>.Empty;
    private TreeNode? preview;
    private Link? previewLine;

    /// <param name="lookOf">How a node looks while nothing is special about it.</param>
    public BstTree(Func<TreeModelNode, NodeLook> lookOf)
    {
        this.lookOf = lookOf;
        Object.Add(arrow);
    }

    /// <summary>Hears the key of a node that is clicked.</summary>
    public Action<int>? NodeClicked { get; set; }

    public void Build(TreeModel tree)
    {
        var layout = new TreeLayout(tree, tree.Height);
        foreach (var node in tree.GetNodesBreadthFirst())
        {
            nodes = nodes.Add(node.Key, Create(node.Key, layout, lookOf(node)));
            if (tree.FindParent(node.Key) is { } parent)
                lines = lines.Add(node.Key, Join(nodes[parent.Key], nodes[node.Key]));
        }
    }

    /// <summary>Shows where a key would hang, or the node that has it already.</summary>
    public void Preview(TreeModel tree, int key)
    {
        var isNew = preview is null;
        HidePreview();
        if (nodes.TryGetValue(key, out var present))
        {
            present.Look = present.Look with { Badge = Badge.Attention };
            return;
        }
        var layout = new TreeLayout(tree.Add(key, null), tree.Height);
        preview = Create(key, layout, tree.CanTake(key) ? new(NewKey) : new(TooDeep, Badge: Badge.NotAllowed));
        preview.Position = layout.GetPreviewPlace(key);
        if (tree.FindParent(key) is { } parent)
            (previewLine = Join(nodes[parent.Key], preview)).IsDotted = true;
        if (isNew)
            Together(Appear(preview), Appear(previewLine)).Play();
    }

    public void HidePreview()
    {
        preview?.Destroy();
        previewLine?.Destroy();
        (preview, previewLine) = (null, null);
        foreach (var node in nodes.Values)
            node.Look = node.Look with { Badge = Badge.None };
    }

    /// <summary>Marks the node that shall be deleted, or none.</summary>
    public void Select(int? key)
    {
        foreach (var (nodeKey, node) in nodes)
            node.Look = node.Look with { IsChosen = nodeKey == key, Badge = nodeKey == key ? Badge.Delete : Badge.None };
    }

    private TreeNode Create(int key, TreeLayout layout, NodeLook look)
    {
        var node = new TreeNode(layout.GetSide(key), layout.Scale, layout.SignSize)
        {
            Name = $"Node {key}", Text = AppUtils.NumberText(key), Look = look, Position = layout.Places[key], Clicked = () => NodeClicked?.Invoke(key),
        };
        Object.Add(node);
        return node;
    }

    private Link Join(Node parent, Node child)
    {
        var line = new Link(parent, child) { Width = LineWidth };
        Object.Add(line);
        return line;
    }

    /// <summary>Brings all nodes to their places and sizes in a tree.</summary>
    private Animation Arrange(TreeLayout layout)
    {
        var places = nodes.ToDictionary(static node => (Node)node.Value, node => layout.Places[node.Key]);
        foreach (var (place, (leaf, _)) in nilLeaves)
            places.Add(leaf, layout.GetPlace(place));
        return Together(
            Node.Arrange(places),
            Together(nodes.Select(node => node.Value.Fit(layout.GetSide(node.Key), layout.Scale, layout.SignSize))),
            Together(nilLeaves.Select(leaf => leaf.Value.Leaf.Fit(leaf.Key, layout))));
    }
}
