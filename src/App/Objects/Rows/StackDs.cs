using static Merovane.Engine.Animations;

namespace Merovane.App;

/// <summary>A stack of boxes in a glass. They come and go through its open top; only the top one is bright.</summary>
public sealed class StackDs() : BoxContainer(isGlass: true)
{
    private const float MarkerSpeed = 0.4f;
    private const float MarkerGap = 12;

    private ArrowPill? marker;

    public float DimAlpha { get; init; } = 0.25f;

    /// <summary>How far the glass stands beside and below the boxes.</summary>
    public Vector2 Gap { get; init; } = (14, 16);

    /// <summary>The text of an arrow that follows the top box.</summary>
    public string MarkerText { init => Object.Add(marker = new ArrowPill { Text = value, Alpha = 0 }); }

    private Vector3 Entry => PlaceOf(Capacity - 1) + Stage.ToWorldWay((0, -WayIn));

    private Vector3 MarkerPlace => PlaceOf(Boxes.Order.Count - 1) + Stage.ToWorldWay((BoxSize.X / 2 + Gap.X + MarkerGap, 0));

    public Animation Push(string text) => done =>
    {
        var box = CreateBox(text);
        box.Position = Entry;
        Together(Boxes.Insert(Boxes.Order.Count, box), Shade(), Boxes.Settle(box, Speed)).Then(FollowTop())(done);
    };

    /// <summary>Takes the top box off; from an empty stack nothing.</summary>
    public Animation Pop() => done =>
    {
        if (IsEmpty)
        {
            done();
            return;
        }
        var box = Boxes.Order[^1];
        Together(Boxes.Remove(box), Shade(), box.MoveTo(Entry, Speed), box.FadeTo(0, FadeOnTheWay(Vector3.Distance(box.Position, Entry))))
            .Then(box.Object.Leave).Then(FollowTop())(done);
    };

    protected override Vector3 PlaceOf(float index) => Stage.ToWorldWay((0, -index * Pitch));

    protected override float AlphaOf(int index) => index == Boxes.Order.Count - 1 ? 1 : DimAlpha;

    protected override void OnCreate()
    {
        var (width, height) = (BoxSize.X + 2 * Gap.X, (Capacity - 1) * Pitch + BoxSize.Y + 9 + Gap.Y);
        PlaceFrame(new(-width / 2, BoxSize.Y / 2 + Gap.Y - height, width, height));
        if (marker is not null && !IsEmpty)
            (marker.Position, marker.Alpha) = (MarkerPlace, 1);
    }

    /// <summary>A box from the bottom has a long way and may be seen on it; one from the top is gone at once.</summary>
    private float FadeOnTheWay(float way) => ((way - 0.929f) / 3.731f * 1.5f + 0.5f) * 0.25f / Speed;

    /// <summary>Brings the arrow to the top box; without one it goes.</summary>
    private Animation FollowTop() => done =>
    {
        if (marker is null)
            done();
        else if (IsEmpty)
            marker.FadeTo(0, 0.125f)(done);
        else
        {
            if (marker.Alpha == 0)
                marker.Position = MarkerPlace;
            Together(marker.FadeTo(1), marker.MoveTo(MarkerPlace, MarkerSpeed))(done);
        }
    };

    private Animation Shade() => done => Together(Boxes.Order.Select((box, index) => box.FadeTo(AlphaOf(index))))(done);
}
