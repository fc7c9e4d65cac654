namespace Merovane.App.Topics.GraphConstructor;

/// <summary>The field on which the learner draws. It hears the presses that nothing on it takes.</summary>
public sealed class DrawingBoard : Shape, IPointerTarget
{
    private const float Depth = 1;

    public DrawingBoard()
    {
        var box = DrawingBoardBounds.Board;
        (Position, Size) = (Stage.ToWorld(box.Middle).WithZ(Depth), (box.Width, box.Height));
        (Color, Radius) = (Color.Transparent, 26);
        (Outline, OutlineWidth) = (Palette.Paper.Faded(0.55f), 3);
    }

    /// <summary>Hears at which place.</summary>
    public required Action<Vector3> Pressed { get; init; }

    void IPointerTarget.OnPointerDown(Vector2 point) => Pressed(Position.WithZ(0) + Stage.ToWorldWay(point));
}
