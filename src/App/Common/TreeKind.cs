namespace Merovane.App;

/// <summary>The variants of the one search-tree scene.</summary>
public enum TreeKind
{
    Bst,
    Avl,
    RedBlack,
}
