using SkiaSharp;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>The end of a path in a red-black tree, with its letter beneath. Where the neighbours are too near it stands upright.</summary>
internal sealed class NilLeaf : TreeNode
{
    private const float Length = 66;
    private const float Height = 44;
    private const float UprightLength = 72;
    private const float UprightHeight = 34;

    // The word is never smaller than this share of its full size.
    private const float LeastWord = 0.85f;

    private const float LetterShift = 6;
    private const float Overlap = 2;
    private const float RaisingTime = 0.25f;

    private float raised;

    public NilLeaf(PathEdge place, TreeLayout layout) : base(SideOf(place), layout.NilScale, layout.SignSize)
    {
        (Name, Text, Style, Look, Corner) = ("NIL", "NIL", TextRoles.SmallLabel, RedBlackLook.Black, 12);
        (Size, Position) = ((Length, Height), layout.GetPlace(place));
        raised = layout.IsUpright(place) ? 1 : 0;
    }

    public override Box Bounds
    {
        get
        {
            var (width, height) = (Length + (UprightHeight - Length) * raised, Height + (UprightLength - Height) * raised);
            return new(-width / 2, -height / 2, width, height);
        }
    }

    public override float TextScale => MathF.Max(1, LeastWord / Scale.X);

    private protected override NodeBody Body => base.Body with { Corner = Corner!.Value * (1 - raised / 3), RimWidth = RimWidth * (1 - raised / 2) };

    protected override Vector2 MarkMiddle => (Leaning * LetterShift, Radius + SignSize / 2 - Overlap);

    /// <summary>Gives the leaf the size that it has in a changed tree, and lets it stand up if it comes into the lowest row.</summary>
    public Animation Fit(PathEdge place, TreeLayout layout) => Animations.Together(
        Fit(SideOf(place), layout.NilScale, layout.SignSize),
        this.Go(static at => ref at.raised, layout.IsUpright(place) ? 1 : 0, RaisingTime));

    protected override void DrawText(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(-90 * raised);
        base.DrawText(canvas);
        canvas.Restore();
    }

    private static TreeSide SideOf(PathEdge place) => place.IsLeft ? TreeSide.Left : TreeSide.Right;
}
