using System.Collections.Immutable;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SearchTrees;

public sealed partial class BstTree
{
    private const float WidenTime = 0.15f;
    private const float PaintTime = 0.1f;

    private ImmutableDictionary<PathEdge, (NilLeaf Leaf, Link Line)> nilLeaves = ImmutableDictionary<PathEdge, (NilLeaf, Link)>.Empty;

    /// <summary>Gives the nodes of a red-black tree their colours and shows exactly what is marked on it now.</summary>
    public Animation Explain(RedBlackMarks marks, TreeLayout layout) => done =>
    {
        var hidden = HideNilLeaves(nilLeaves.Keys.Except(marks.NilLeaves.Keys));
        var shown = ShowNilLeaves(marks.NilLeaves.Keys.Except(nilLeaves.Keys), layout);
        Together(
            hidden, shown,
            Together(layout.Tree.GetNodesBreadthFirst().Select(Paint)),
            Together(nodes.Select(node => Label(node.Value, marks.Labels.TryGetValue(node.Key, out var label) ? label : null))),
            Together(marks.NilLeaves.Select(leaf => Label(nilLeaves[leaf.Key].Leaf, leaf.Value))),
            Together(lines.Select(line => Widen(line.Value, layout.Tree.FindEdgeTo(line.Key)!.Value))),
            Together(nilLeaves.Select(leaf => Widen(leaf.Value.Line, leaf.Key))))(done);

        Animation Widen(Link line, PathEdge edge) => line.Widen(marks.Path.Contains(edge) ? layout.BoldWidth : LineWidth, WidenTime);
    };

    private Animation ShowNilLeaves(IEnumerable<PathEdge> places, TreeLayout layout)
    {
        var added = places.ToDictionary(static place => place, place => CreateNilLeaf(place, layout));
        this.Change(static at => ref at.nilLeaves, nilLeaves.AddRange(added));
        return Together(added.Values.Select(static leaf => Together(Appear(leaf.Leaf), Appear(leaf.Line))));
    }

    private Animation HideNilLeaves(IEnumerable<PathEdge> places)
    {
        var gone = places.ToDictionary(static place => place, place => nilLeaves[place]);
        this.Change(static at => ref at.nilLeaves, nilLeaves.RemoveRange(gone.Keys));
        return Together(gone.Values.Select(static leaf => Together(Fade(leaf.Leaf), Fade(leaf.Line)).Then(() => Leave(leaf.Leaf, leaf.Line))));
    }

    private (NilLeaf Leaf, Link Line) CreateNilLeaf(PathEdge place, TreeLayout layout)
    {
        var leaf = new NilLeaf(place, layout);
        Object.Add(leaf);
        return (leaf, Join(nodes[place.Key], leaf));
    }

    private Animation Paint(TreeModelNode model)
    {
        var (node, look) = (nodes[model.Key], lookOf(model));
        return node.Look.Color == look.Color ? Nothing : node.ChangeLook(look, PaintTime);
    }

    private static Animation Label(Node node, NodeLabel? label)
    {
        if (label is not { } shown)
            return node.Mark(null);
        var (letter, color) = RedBlackLook.Of(shown);
        return node.Mark(letter, color);
    }
}
