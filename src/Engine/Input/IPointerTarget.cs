namespace Merovane.Engine;

/// <summary>Takes the pointer where its object's box is; whatever lies behind gets nothing of it. Points are the object's own stage units.</summary>
public interface IPointerTarget
{
    /// <summary>Whether a click does something here: the pointer becomes a hand.</summary>
    bool IsClickable => false;

    bool Contains(Vector2 point, Box box) => box.Contains(point);

    void OnPointerEnter() { }

    void OnPointerLeave() { }

    void OnPointerDown(Vector2 point) { }

    /// <summary>The pointer moved while it was pressed here, wherever it is now.</summary>
    void OnPointerDrag(Vector2 point) { }

    void OnPointerUp(Vector2 point) { }

    /// <summary>Pressed and released here.</summary>
    void OnClick() { }

    /// <summary>No release and no click will come: somebody else took the press over, a list that scrolls for example, or this was hidden meanwhile.</summary>
    void OnPointerCancel() { }
}
