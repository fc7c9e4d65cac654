using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// A node of a tree or a vertex of a graph: a disc in a white rim with a text, and all that says its state.
/// Dimmed it still hides the lines that end behind it.
/// </summary>
public partial class Node : Figure, IPointerTarget
{
    // Below this a thing is about to come or to go; what is only dimmed stays above.
    internal const float LeastDimmed = 0.1f;

    // So far the rings stand out.
    private const float RingReach = 10;

    private const float TurnTime = 0.25f;

    private string text = "";
    private NodeLook look = NodeLook.Plain;
    private NodeLook lookBefore = NodeLook.Plain;
    private float turned = 1;
    private bool isHovered;

    public Node() => Size = (75, 75);

    public string Text { get => text; set => this.Change(static at => ref at.text, value); }

    /// <summary>The look that the node has or is turning to.</summary>
    public NodeLook Look
    {
        get => look;
        set
        {
            this.Change(static at => ref at.look, value);
            this.Change(static at => ref at.turned, 1);
        }
    }

    public TextStyle Style { get; init; } = TextRoles.TreeKey;

    public float RimWidth { get; init; } = 4;

    /// <summary>The radius of the corners, for the few nodes that are no discs.</summary>
    public float? Corner { get; init; }

    /// <summary>What a click does; without it clicks go to whatever lies behind.</summary>
    public Action? Clicked { get; set; }

    /// <summary>How far beside it a click is still meant for it.</summary>
    public float ClickMargin { get; init; }

    bool IPointerTarget.IsClickable => true;

    /// <summary>How much larger the text is drawn than the node is: in a very small one it could not be read otherwise.</summary>
    public virtual float TextScale => 1;

    protected override Box Reach => AroundSigns(Bounds.Grown(RingReach));

    private protected virtual NodeBody Body => new(Bounds, Corner ?? Bounds.Height / 2, RimWidth);

    /// <summary>Brings all nodes to their places in one glide: all arrive together. Longer ways take longer, but not as much longer as they are.</summary>
    public static Animation Arrange(IReadOnlyDictionary<Node, Vector3> places) => done =>
    {
        var farthest = places.Select(static place => Vector3.Distance(place.Key.Position, place.Value)).DefaultIfEmpty().Max();
        Arrange(places, farthest / (Moves.UnitSpeed * (0.15f * farthest + 0.3f)))(done);
    };

    public static Animation Arrange(IReadOnlyDictionary<Node, Vector3> places, float seconds) =>
        Animations.Together(places.Select(place => place.Key.GlideTo(place.Value, seconds)));

    public Animation ChangeLook(NodeLook newLook, float seconds = TurnTime) => done =>
    {
        this.Change(static at => ref at.lookBefore, look);
        this.Change(static at => ref at.look, newLook);
        this.Change(static at => ref at.turned, 0);
        this.Go(static at => ref at.turned, 1, seconds)(done);
    };

    public override string Describe() => $"node \"{text}\" {look} {turned:F2}{(marked > 0 ? $" {mark} {marked:F2} at {MarkMiddle.X:F0} {MarkMiddle.Y:F0}" : "")}{(isHovered ? " hovered" : "")}";

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha < 1)
            Body.Fill(canvas, 0, Palette.Board.Faded(MathF.Min(1, alpha / LeastDimmed)));
        base.Draw(canvas, alpha);
    }

    public virtual bool Contains(Vector2 point, Box box)
    {
        var fromMiddle = point - box.Middle;
        return Clicked is not null && (fromMiddle.Length <= box.Width / 2 + (look.IsChosen ? RingReach : ClickMargin) || IsOnSign(fromMiddle));
    }

    void IPointerTarget.OnPointerEnter() => Hover(true);

    void IPointerTarget.OnPointerLeave() => Hover(false);

    void IPointerTarget.OnClick() => Clicked?.Invoke();

    protected override void Draw(SKCanvas canvas)
    {
        Body.Draw(canvas, lookBefore, look, turned);
        if (isHovered)
            Body.Outline(canvas, -6, 4, Palette.Ink);
        DrawText(canvas);
        DrawSigns(canvas);
    }

    protected virtual void DrawText(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(Bounds.Middle.X, Bounds.Middle.Y);
        canvas.Scale(TextScale);
        Style.Layout(text).Draw(canvas, 0, 0, Color.Lerp(lookBefore.TextColor, look.TextColor, turned));
        canvas.Restore();
    }

    // No film notes it: it belongs to the pointer, not to the lesson.
    private void Hover(bool isOver)
    {
        isHovered = isOver;
        Touch();
    }
}
