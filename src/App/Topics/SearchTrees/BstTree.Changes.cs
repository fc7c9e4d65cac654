using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SearchTrees;

public sealed partial class BstTree
{
    private const float LeadTime = 0.25f;
    private const float FadeTime = 0.125f;

    /// <summary>The node that showed where the key would hang becomes part of the tree.</summary>
    public Animation Add(int key, TreeLayout layout) => done =>
    {
        var node = preview!;
        this.Change(static at => ref at.nodes, nodes.Add(key, node));
        this.Change(static at => ref at.preview, null);
        if (previewLine is { } line)
        {
            line.IsDotted = false;
            this.Change(static at => ref at.lines, lines.Add(key, line));
            this.Change(static at => ref at.previewLine, null);
        }
        Together(node.ChangeLook(lookOf(layout.Tree.Find(key)!)), Arrange(layout))(done);
    };

    /// <summary>Takes a node away. The next one that is there takes its place, and the one after that the place of the next.</summary>
    public Animation TakeAway(TreeLayout layout, params int[] keysOrNone) => done =>
    {
        var keys = keysOrNone.Where(nodes.ContainsKey).ToArray();
        var gone = nodes[keys[0]];
        var (oldLines, newLines) = (lines, lines.RemoveRange(keys));
        for (var i = 1; i < keys.Length; i++)
            if (oldLines.TryGetValue(keys[i - 1], out var line))
                newLines = newLines.Add(keys[i], line);
        var spare = oldLines.GetValueOrDefault(keys[^1]);
        this.Change(static at => ref at.nodes, nodes.Remove(keys[0]));
        this.Change(static at => ref at.lines, newLines);
        Together(Fade(gone), Fade(spare), Follow(layout)).Then(() => Leave(gone, spare))(done);
    };

    /// <summary>Turns a node down to a side. The turning pair keeps its line; the one to the parent goes, until something is linked there again.</summary>
    public Animation Rotate(RotationEvent turn, TreeLayout layout) => done =>
    {
        var spare = lines.GetValueOrDefault(turn.Key);
        this.Change(static at => ref at.lines, lines.Remove(turn.PivotKey).SetItem(turn.Key, lines[turn.PivotKey]));
        arrow.Alpha = 0;
        Together(Fade(spare), Follow(layout)).Then(() => Leave(spare))(done);
    };

    /// <summary>Hangs a node under its parent, where there is no line yet.</summary>
    public Animation Link(int parentKey, int childKey) => done =>
    {
        var line = Join(nodes[parentKey], nodes[childKey]);
        this.Change(static at => ref at.lines, lines.Add(childKey, line));
        line.Grow()(done);
    };

    /// <summary>Brings the nodes to their places and lets each line swing to the pair that it joins now.</summary>
    private Animation Follow(TreeLayout layout) => Together(
        Arrange(layout),
        Together(lines.Select(line => Lead(line.Value, nodes[layout.Tree.FindParent(line.Key)!.Key], nodes[line.Key]))));

    private static Animation Lead(Link line, Node parent, Node child)
    {
        // After a turn the parent may be at the far end. What stays joined keeps its end, or the line would flip over.
        var (from, to) = line.From == child || line.To == parent ? (child, parent) : (parent, child);
        return (line.From, line.To) == (from, to) ? Nothing : line.Lead(from, to, LeadTime);
    }

    private static Animation Appear(Renderer? part) => part is null ? Nothing : AtOnce(() => part.Alpha = 0).Then(part.FadeTo(1, FadeTime));

    private static Animation Fade(Component? part) => part?.FadeTo(0, FadeTime) ?? Nothing;

    private static void Leave(params Component?[] parts)
    {
        foreach (var part in parts)
            part?.Object.Leave();
    }
}
