using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.UnionFind;

/// <summary>Writes the steps of a union or a find. Both lead up to a root first, then hang all they have passed directly under it.</summary>
public sealed class UnionFindSteps
{
    private readonly UnionFindBoard board;
    private readonly StepTable steps = new();
    private DisjointSets sets;

    private UnionFindSteps(UnionFindBoard board, DisjointSets sets) => (this.board, this.sets) = (board, sets);

    /// <param name="isExample">The learner has not chosen the elements, and is told more.</param>
    public static SetOperation Unite(UnionFindBoard board, DisjointSets sets, int first, int second, bool isExample = false)
    {
        var writer = new UnionFindSteps(board, sets);
        if (sets.IsRoot(first) && sets.IsRoot(second))
            writer.steps.Add("uf_show_both_root_labels", Together(board.ShowRoot(first), board.ShowRoot(second)));
        else
        {
            writer.Find(first);
            writer.Find(second);
        }
        writer.Unite(first, second, isExample);
        return writer.End(first, second);
    }

    public static SetOperation Find(UnionFindBoard board, DisjointSets sets, int element)
    {
        var writer = new UnionFindSteps(board, sets);
        writer.Find(element);
        return writer.End(element);
    }

    private SetOperation End(params int[] elements) => new([.. elements.Select(board.NameOf)], steps, sets);

    private void Find(int element)
    {
        var path = sets.PathOf(element);
        if (path.Count == 1)
        {
            Add("uf_show_root_label", element, board.ShowRoot(element));
            return;
        }
        var root = path[^1];
        Add("uf_selected_node_is_not_root", element, board.Visit(element, from: null));
        for (var i = 1; i < path.Count - 1; i++)
            Add("uf_visit_node", path[i], board.Visit(path[i], path[i - 1]));
        Add(path.Count == 2 ? "uf_root_is_found_find_complete" : "uf_root_is_found", root, board.Visit(root, path[^2]).Then(board.ShowRoot(root)));

        sets = sets.Compress(element, moved => steps.Add("uf_path_compression", board.Compress(moved, root)));
        if (path.Count == 2)
            Add("uf_no_path_compression", element, board.Leave(path));
        else
            steps.Add("uf_hide_compressed_path", board.Leave(path));
    }

    private void Unite(int first, int second, bool isExample) => sets = sets.Unite(first, second, (root, below, rank) => steps.Add(
        rank == sets.Ranks[root] ? "uf_union_operation_diff_rank"
        : isExample ? "uf_union_operation_example_equal_rank" : "uf_union_operation_manual_equal_rank",
        board.Unite(root, below, rank)));

    private void Add(string key, int element, Animation play) => steps.Add(key, [board.NameOf(element)], play);
}
