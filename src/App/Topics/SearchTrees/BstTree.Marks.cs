using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SearchTrees;

public sealed partial class BstTree
{
    private const float DimmedAlpha = 0.25f;

    private readonly RotationArrow arrow = new() { Alpha = 0 };

    /// <summary>Marks a node that is out of balance and lets everything beside and above it recede.</summary>
    public Animation ShowUnbalanced(int key, int balance, TreeModel tree) => done => Together(
        nodes[key].ChangeLook(nodes[key].Look with { Badge = Badge.Attention }, FadeTime),
        nodes[key].Mark(AppUtils.NumberText(balance), Palette.Slate),
        Dim(other => tree.GetPathTo(other).All(passed => passed.Key != key)))(done);

    /// <summary>Shows which way a node will turn. A node that was out of balance is no longer marked, for the repair begins.</summary>
    public Animation ShowArrow(int key, bool isLeft, Color color) => done =>
    {
        arrow.Point(nodes[key], isLeft, color);
        Together(HideUnbalanced(), arrow.FadeTo(1))(done);
    };

    /// <summary>Shows for every node by how many rows its left side is higher than its right one.</summary>
    public Animation ShowBalances(TreeModel tree) => done =>
        Together(tree.GetNodesBreadthFirst().Select(node => nodes[node.Key].Mark(AppUtils.NumberText(node.Balance), Palette.Slate)))(done);

    /// <summary>Takes all marks away when an operation is over.</summary>
    public Animation ClearMarks() => done => Together(nodes.Values.Select(static node => node.Mark(null)).Append(HideNilLeaves(nilLeaves.Keys)))(done);

    private Animation HideUnbalanced() => nodes.Values.FirstOrDefault(static node => node.Look.Badge == Badge.Attention) is not { } marked
        ? Nothing
        : Together(marked.ChangeLook(marked.Look with { Badge = Badge.None }, FadeTime), marked.Mark(null), Dim(static _ => false));

    private Animation Dim(Func<int, bool> isDimmed)
    {
        var dimmed = nodes.Where(node => isDimmed(node.Key)).Select(static node => (Component)node.Value).ToHashSet();
        return Together(
            Together(nodes.Values.Select(node => node.FadeTo(AlphaOf(node), FadeTime))),
            Together(lines.Values.Select(line => line.FadeTo(MathF.Min(AlphaOf(line.From), AlphaOf(line.To)), FadeTime))));

        float AlphaOf(Component node) => dimmed.Contains(node) ? DimmedAlpha : 1;
    }
}
