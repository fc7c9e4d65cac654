namespace Merovane.App.Topics.TreeTraversal;

public enum WalkEventKind
{
    /// <summary>The node goes on the stack or joins the queue.</summary>
    Put,

    /// <summary>It goes from the stack on the output stack.</summary>
    Moved,

    /// <summary>It is taken from where it waited and visited.</summary>
    Visited,
}
