using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>A row to be searched, with markers at both ends and in the middle of what is left to search.</summary>
public sealed class BinarySearchBoard : SearchBoard
{
    private const float FadeTime = 0.2f;

    // How far beside its middle a marker stops on a cell where the other one stands.
    private const float Beside = 0.1f;

    private readonly BoundMarker left = new(isRight: false) { Text = TextLookup.Get("array_marker_left") };
    private readonly BoundMarker right = new(isRight: true) { Text = TextLookup.Get("array_marker_right") };
    private readonly PointerPill middle = new() { Name = "Middle", Text = TextLookup.Get("array_marker_middle"), PointsDown = true, Alpha = 0 };
    private readonly Shape[] outside;

    public BinarySearchBoard()
    {
        outside = [.. new[] { -1, Count }.Select(index => new Shape { Name = "Outside", Position = Row.PlaceOf(index), Size = (80, 100), Radius = 14, Alpha = 0 })];
        Object.AddAll([.. outside, left, right, middle]);
    }

    public Animation ShowBounds() => done =>
    {
        (left.Position, right.Position) = (BoundAt(0), BoundAt(Count - 1));
        Together(left.FadeTo(1, FadeTime), right.FadeTo(1, FadeTime))(done);
    };

    public Animation ShowMiddle(int index) => done =>
    {
        middle.Position = Row.PlaceOf(index) + (0, (50 + PointerPill.Gap) / Stage.UnitsPerWorldUnit, -0.01f);
        middle.FadeTo(1, FadeTime)(done);
    };

    /// <summary>One half falls away, and its bound moves past the middle. On a cell where the other one stands it stops beside it.</summary>
    public Animation MoveBounds(int newLeft, int newRight, bool isLeftMoving)
    {
        var shift = newLeft == newRight ? Beside : 0;
        return Together(
            Row.Focus(i => newLeft <= i && i <= newRight),
            middle.FadeTo(0, FadeTime),
            ShowOutside(newLeft == Count || newRight < 0 ? 0.25f : 0, newRight < 0 ? 0 : 1),
            left.MoveTo(BoundAt(newLeft) - (isLeftMoving ? shift : 0, 0)),
            right.MoveTo(BoundAt(newRight) + (isLeftMoving ? 0 : shift, 0)));
    }

    protected override Animation EndSearch() => Together(
        base.EndSearch(), left.FadeTo(0, FadeTime), right.FadeTo(0, FadeTime), middle.FadeTo(0, FadeTime), ShowOutside(0, 0), ShowOutside(0, 1));

    private Animation ShowOutside(float alpha, int side) => outside[side].FadeTo(alpha, FadeTime);

    private Vector3 BoundAt(int index) => Row.PlaceOf(index) + (0, -(80 + PointerPill.Gap) / Stage.UnitsPerWorldUnit, -0.01f);
}
