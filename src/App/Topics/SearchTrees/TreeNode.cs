using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>
/// A node of a search tree. Its letter, balance or badge stands above it and leans away from its parent: there it covers
/// neither a line nor a key. Small nodes have large text for their size.
/// </summary>
internal class TreeNode : Node
{
    private const float LetterLean = 30;
    private const float BalanceLean = 16;

    private const float LeastText = 0.6f;

    // Keys have to stay within the node.
    private const float LargestText = 1.32f;

    private const float Gap = 1;
    private const float FitTime = 0.25f;

    private TreeSide side;
    private float leaning;
    private float signSize;

    /// <param name="side">On which side of its parent it hangs.</param>
    /// <param name="scale">The size of all nodes of the tree.</param>
    /// <param name="signSize">The diameter of letters, balances and badges.</param>
    public TreeNode(TreeSide side, float scale, float signSize)
    {
        (this.side, leaning, this.signSize) = (side, LeaningOf(side), signSize);
        Scale = Vector3.One * scale;
    }

    public override float TextScale => Math.Clamp(LeastText / Scale.X, 1, LargestText);

    /// <summary>Where its signs lean to: -1 is left, 1 right, and on the way to the other side they pass the top.</summary>
    protected float Leaning => leaning;

    protected override float SignSize => signSize;

    protected override Vector2 MarkMiddle => PlaceAt(IsBalance ? BalanceLean : LetterLean) + (PillShift, 0);

    private bool IsBalance => ShownMark is { } mark && !char.IsLetter(mark.Text[0]);

    /// <summary>From the middle of the node to that of a disc, which covers the rim but not the key.</summary>
    private float Distance => 0.7f * Radius + signSize / 2;

    /// <summary>A pill is longer outwards only.</summary>
    private float PillShift => leaning * ((ShownMark?.GetRoom(default, signSize).Width ?? signSize) - signSize) / 2;

    /// <summary>Gives the node and its signs the sizes and the side that they have in a changed tree.</summary>
    public Animation Fit(TreeSide newSide, float newScale, float newSignSize) => done =>
    {
        this.Change(static at => ref at.side, newSide);
        Together(
            this.ScaleTo(newScale, FitTime),
            this.Go(static at => ref at.leaning, LeaningOf(newSide), FitTime),
            this.Go(static at => ref at.signSize, newSignSize, FitTime))(done);
    };

    /// <summary>The warning of a node that is out of balance touches its number on the outer side; the root has more room on the other one.</summary>
    protected override Vector2 MiddleOf(Badge badge)
    {
        if (badge != Badge.Attention || !IsBalance)
            return PlaceAt(LetterLean);
        var beside = 2 * MathF.Asin((signSize + Gap) / 2 / Distance) * 180 / MathF.PI;
        return side == TreeSide.Root ? PlaceAt(BalanceLean - beside) : PlaceAt(BalanceLean + beside) + (2 * PillShift, 0);
    }

    private Vector2 PlaceAt(float degrees)
    {
        var (sin, cos) = MathF.SinCos(leaning * degrees * MathF.PI / 180);
        return (Distance * sin, -Distance * cos);
    }

    private static float LeaningOf(TreeSide side) => side == TreeSide.Left ? -1 : 1;
}
