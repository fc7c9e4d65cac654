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

    public bool IsAt(Vector3 place) => Vector3.Distance(place.WithZ(0), Position.WithZ(0)) <= Size.X / 2 / Stage.UnitsPerWorldUnit;

    private Vector3 PlaceOf(Vector2 point) => Position + Stage.ToWorldWay(point);
}
