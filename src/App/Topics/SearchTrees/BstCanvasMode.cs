namespace Merovane.App.Topics.SearchTrees;

/// <summary>What the learner is doing with the tree. Examples come with their key.</summary>
public enum BstCanvasMode
{
    Insert,
    InsertExample,
    DeleteExample,
    Delete,
    Observe,
}
