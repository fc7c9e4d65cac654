namespace Merovane.App.Topics.SearchTrees;

/// <summary>What red-black trees look like: the nodes, and the letters that say what a node is to the one that is repaired.</summary>
public static class RedBlackLook
{
    public static readonly NodeLook Red = new(Palette.RedNode, NodeRing.Paper);
    public static readonly NodeLook Black = new(Palette.BlackNode);

    public static NodeLook Of(TreeModelNode node) => node.IsBlack ? Black : Red;

    public static (string Letter, Color Color) Of(NodeLabel label) => label switch
    {
        NodeLabel.Current => ("C", Color.FromHex("#FFE47C")),
        NodeLabel.Parent => ("P", Color.FromHex("#7CD9FF")),
        NodeLabel.GrandParent => ("G", Color.FromHex("#AFFF7C")),
        NodeLabel.Uncle => ("U", Color.FromHex("#E9A8FF")),
        NodeLabel.Sibling => ("S", Color.FromHex("#A1A8FF")),
        _ => throw new ArgumentOutOfRangeException(nameof(label), label, null),
    };
}
