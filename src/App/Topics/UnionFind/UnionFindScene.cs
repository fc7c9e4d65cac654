using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.UnionFind;

/// <summary>Nine elements, each a set of its own, or the forest of an example that the learner has chosen.</summary>
public static class UnionFindScene
{
    private const int Count = 9;

    public static SceneObject Create()
    {
        var example = WorkedExample.Take<UnionFindExample>();
        var sets = example?.Sets ?? new DisjointSets(Count);
        var board = new UnionFindBoard(sets);
        return new SceneObject
        {
            Children =
            [
                board,
                new UnionFindActivity(board, example?.Begin(board) ?? new UnionFindState(sets)),
                new TopicPages(UnionFindPages.CreateInfo, UnionFindPages.CreateCode()),
            ],
        };
    }
}
