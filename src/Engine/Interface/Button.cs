namespace Merovane.Engine;

/// <summary>Behaves like a button: follows the pointer, is clicked, can be blocked. Its look is up to whoever derives from it.</summary>
public class Button : Component, IPointerTarget
{
    private bool isOff;
    private bool isWaiting;
    private bool isHovered;
    private bool isPressed;

    public event Action? Clicked;

    public bool IsInteractable { get => !isOff && !isWaiting; set => Allow(value, isWaiting: false); }

    public ButtonState State { get; private set; }

    /// <summary>One that only waits looks as if it could be clicked.</summary>
    public bool IsClickable => !isOff;

    /// <summary>Lets the button be pressed if it has something to do. While something runs it only waits and keeps its look, or it would blink each time.</summary>
    public void Allow(bool isPossible, bool isWaiting)
    {
        if (!isWaiting)
            isOff = !isPossible;
        Set(ref this.isWaiting, isWaiting);
    }

    public virtual bool Contains(Vector2 point, Box box) => box.Contains(point);

    public void OnPointerEnter() => Set(ref isHovered, true);

    public void OnPointerLeave() => Set(ref isHovered, false);

    public virtual void OnPointerDown(Vector2 point) => Set(ref isPressed, true);

    /// <summary>A press that is drawn away from the button will not click it, and looks so.</summary>
    public virtual void OnPointerDrag(Vector2 point) => Set(ref isPressed, Contains(point, Object.LocalBox));

    public virtual void OnPointerUp(Vector2 point) => Set(ref isPressed, false);

    public virtual void OnPointerCancel() => Set(ref isPressed, false);

    /// <summary>Does what a click does, if the button can be clicked now.</summary>
    public void Click()
    {
        if (IsInteractable)
            OnClick();
    }

    void IPointerTarget.OnClick() => Click();

    protected virtual void OnClick() => Clicked?.Invoke();

    protected virtual void OnStateChanged(ButtonState before) { }

    private void Set(ref bool field, bool value)
    {
        field = value;
        var state = isOff ? ButtonState.Disabled : isPressed && !isWaiting ? ButtonState.Pressed : isHovered ? ButtonState.Hovered : ButtonState.Normal;
        if (state == State)
            return;
        var before = State;
        State = state;
        OnStateChanged(before);
    }
}
