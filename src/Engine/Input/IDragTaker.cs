namespace Merovane.Engine;

/// <summary>Takes over a press on anything within it once the pointer has moved too far for a click.</summary>
internal interface IDragTaker : IPointerTarget
{
    /// <summary>Whether there is anything to drag; else a press that moves a little remains a click.</summary>
    bool IsDraggable { get; }

    /// <summary>The pointer is pressed here or on something below; it may still become a click there. True when the press was for this itself.</summary>
    bool OnPress();

    void OnDragStart(Vector2 stagePoint);

    void OnDrag(Vector2 stagePoint);

    void OnDragEnd();
}
