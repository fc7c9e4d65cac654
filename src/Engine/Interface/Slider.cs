namespace Merovane.Engine;

/// <summary>Picks a whole number along its object's width. Its look is up to whoever derives from it.</summary>
public class Slider : Button, IDragged
{
    private int minValue;
    private int maxValue = 1;
    private int value;

    public event Action<int>? ValueChanged;

    public event Action? Pressed;

    public event Action? Released;

    public int MinValue { get => minValue; set => SetRange(value, maxValue); }

    public int MaxValue { get => maxValue; set => SetRange(minValue, value); }

    /// <summary>The value, kept within its range.</summary>
    public int Value
    {
        get => value;
        set
        {
            var next = Math.Clamp(value, minValue, Math.Max(minValue, maxValue));
            if (next == this.value)
                return;
            this.value = next;
            OnMoved();
            ValueChanged?.Invoke(next);
        }
    }

    /// <summary>Where the value lies between the two ends, from 0 to 1.</summary>
    public float Share => maxValue > minValue ? (float)(value - minValue) / (maxValue - minValue) : 0;

    /// <summary>How far above its box it takes the pointer too: where its values have names, people click on those.</summary>
    public float RoomAbove { get; set; }

    /// <summary>The handle reaches beyond both ends.</summary>
    public override bool Contains(Vector2 point, Box box) =>
        new Box(box.X - box.Height / 2, box.Y - RoomAbove, box.Width + box.Height, box.Height + RoomAbove).Contains(point);

    public override void OnPointerDown(Vector2 point)
    {
        base.OnPointerDown(point);
        if (!IsInteractable)
            return;
        Pressed?.Invoke();
        MoveTo(point);
    }

    public override void OnPointerDrag(Vector2 point)
    {
        if (State == ButtonState.Pressed)
            MoveTo(point);
    }

    public override void OnPointerUp(Vector2 point)
    {
        var wasPressed = State == ButtonState.Pressed;
        base.OnPointerUp(point);
        if (wasPressed)
            Released?.Invoke();
    }

    /// <summary>The look follows the value here.</summary>
    protected virtual void OnMoved() { }

    private void MoveTo(Vector2 point) => Value = (int)MathF.Round(minValue + Math.Clamp(point.X / Size.X, 0, 1) * (maxValue - minValue));

    private void SetRange(int min, int max)
    {
        (minValue, maxValue) = (min, max);
        Value = value;
        OnMoved();
    }
}
