using static Merovane.Engine.Animations;

namespace Merovane.App;

/// <summary>Boxes that wait between two rails. They join behind the rear and leave at the front, and the others move up. A negative pitch puts the front on the right.</summary>
public sealed class QueueDs() : BoxContainer(isGlass: false)
{
    private const float RailGap = 14;
    private const float Overhang = 18;

    /// <summary>How long a box that leaves can be seen.</summary>
    public float FadeTime { get; init; } = 0.5f;

    /// <summary>Lets the others move up one after another when the front box has gone, in place of all together with it.</summary>
    public bool MovesUpInTurn { get; init; }

    private Vector3 Exit => Stage.ToWorldWay((-WayIn, 0));

    public Animation Enqueue(string text) => done => Enqueue(CreateBox(text))(done);

    /// <summary>Lets anything join: a picture, a coloured box. It comes from where boxes come in.</summary>
    public Animation Enqueue(Component box) => done =>
    {
        box.Position = PlaceOf(Capacity - 1) + Stage.ToWorldWay((WayIn, 0));
        Together(Boxes.Insert(Boxes.Order.Count, box), box.FadeTo(1), Boxes.Settle(box, Speed))(done);
    };

    /// <summary>Lets the front box go; from an empty queue nothing.</summary>
    /// <param name="next">What begins as soon as it has gone, though the others may still move up.</param>
    public Animation Dequeue(Animation? next = null) => done =>
    {
        if (IsEmpty)
        {
            done();
            return;
        }
        var box = Boxes.Order[0];
        var leave = Together(box.MoveTo(Exit, Speed), box.FadeTo(0, FadeTime)).Then(box.Object.Leave);
        next ??= Nothing;
        (MovesUpInTurn ? leave.Then(Together(Boxes.Remove(box), next)) : Together(Boxes.Remove(box), leave.Then(next)))(done);
    };

    protected override Vector3 PlaceOf(float index) => Stage.ToWorldWay((index * Pitch, 0));

    protected override void OnCreate()
    {
        if (MovesUpInTurn)
            Boxes.Delay = MathF.Abs(Pitch) / Stage.UnitsPerWorldUnit / (Boxes.Speed * Moves.UnitSpeed);
        var (first, last) = (MathF.Min(0, (Capacity - 1) * Pitch), MathF.Max(0, (Capacity - 1) * Pitch));
        var (side, height) = (BoxSize.X / 2 + Overhang, BoxSize.Y + 2 * RailGap);
        PlaceFrame(new(first - side, -height / 2, last - first + 2 * side, height));
    }
}
