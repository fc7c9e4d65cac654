namespace Merovane.App.Topics.GraphConstructor;

/// <summary>A vertex that the learner has put on the board. It tells what the pointer does from a press on it until its release.</summary>
public sealed class GcVertex : Node, IDragged
{
    private readonly TouchCatcher catcher;

    public GcVertex(string letter, TouchCatcher catcher)
    {
        this.catcher = catcher;
        (Name, Text, Style, Size) = ($"Vertex {letter}", letter, TextRoles.Vertex, (66, 66));
    }

    void IPointerTarget.OnPointerDown(Vector2 point) => catcher.Press(this, PlaceOf(point));

    void IPointerTarget.OnPointerDrag(Vector2 point) => catcher.Drag(PlaceOf(point));

    void IPointerTarget.OnPointerUp(Vector2 point) => catcher.Release(PlaceOf(point));

    void IPointerTarget.OnPointerCancel() => catcher.Stop();

    /// <summary>While one draws, a press just beside it is meant for it, too.</summary>
    public override bool Contains(Vector2 point, Box box) => catcher.IsActive ? catcher.VertexAt(PlaceOf(point)) == this : base.Contains(point, box);

    private Vector3 PlaceOf(Vector2 point) => Position + Stage.ToWorldWay(point);
}
