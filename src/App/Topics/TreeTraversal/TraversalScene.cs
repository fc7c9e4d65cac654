namespace Merovane.App.Topics.TreeTraversal;

/// <summary>The scene of each of the four walks: the tree, and beside it a stack, a stack with an output stack, or a queue.</summary>
public static class TraversalScene
{
    public static SceneObject Create(TraversalType type)
    {
        var board = CreateBoard(type);
        return new SceneObject
        {
            Children =
            [
                board,
                new TraversalActivity { Type = type, Board = board, InitialMessage = type.InitialMessage },
                new TopicPages(type.Pages.CreateInfo, type.Pages.CreateCode()),
            ],
        };
    }

    private static TraversalBoard CreateBoard(TraversalType type)
    {
        if (type == TraversalType.BreadthFirst)
            return new TraversalBoard(NodeLook.VisitedBreadthFirst) { Queue = CreateQueue(), FirstLeaf = 292 };
        return type == TraversalType.PostOrder
            ? new TraversalBoard(NodeLook.VisitedDepthFirst) { Stack = CreateStack(1105), Output = CreateOutput() }
            : new TraversalBoard(NodeLook.VisitedDepthFirst) { Stack = CreateStack(1166) };
    }

    private static StackDs CreateStack(float x) => new()
    {
        Name = "Stack", Position = Stage.ToWorld((x, 411)), Capacity = 4, DimAlpha = 0.55f, Caption = { Text = TextLookup.GetPlain("caption_stack") },
    };

    private static StackDs CreateOutput() => new()
    {
        Name = "Output", Position = Stage.ToWorld((1246, 523)), Capacity = BinaryTree.PlaceCount, BoxSize = (84, 25), Pitch = 27.5f, TextSize = 22,
        Gap = (12, 10.5f), DimAlpha = 0.55f, Speed = 1.5f, Caption = { Text = TextLookup.GetPlain("tree_caption_output") },
    };

    private static QueueDs CreateQueue() => new()
    {
        Name = "Queue", Position = Stage.ToWorld((130, 152)), Capacity = 8, BoxSize = (58, 50), Pitch = 64,
        Caption = { Text = TextLookup.GetPlain("caption_queue"), Position = Stage.ToWorld((132, 224)) - Stage.ToWorld((130, 152)) },
    };
}
