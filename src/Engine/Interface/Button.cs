namespace Merovane.Engine;

/// <summary>Behaves like a button: follows the pointer, is clicked, can be blocked. Its look is up to whoever derives from it.</summary>
public class Button : Component, IPointerTarget
{
    private bool isInteractable = true;
    private bool isWaiting;
    private bool isHovered;
    private bool isPressed;

    public event Action? Clicked;

    public bool IsInteractable { get => isInteractable; set => Set(ref isInteractable, value); }

    /// <summary>Something is under way that blocks the button for a moment only: it keeps the look it has.</summary>
    public bool IsWaiting { get => isWaiting; set => Set(ref isWaiting, value); }

    public ButtonState State { get; private set; }

    public bool IsClickable => isInteractable || (isWaiting && State != ButtonState.Disabled);

    public void OnPointerEnter() => Set(ref isHovered, true);

    public void OnPointerLeave() => Set(ref isHovered, false);

    public virtual void OnPointerDown(Vector2 point) => Set(ref isPressed, true);

    /// <summary>A press that is drawn away from the button will not click it, and looks so.</summary>
    public virtual void OnPointerDrag(Vector2 point) => Set(ref isPressed, ((IPointerTarget)this).Contains(point, Object.LocalBox));

    public virtual void OnPointerUp(Vector2 point) => Set(ref isPressed, false);

    public virtual void OnPointerCancel() => Set(ref isPressed, false);

    /// <summary>Does what a click does, if the button can be clicked now.</summary>
    public void Click()
    {
        if (isInteractable)
            OnClick();
    }

    void IPointerTarget.OnClick() => Click();

    protected virtual void OnClick() => Clicked?.Invoke();

    protected virtual void OnStateChanged(ButtonState before) { }

    protected override void OnDisable()
    {
        // It may have been blocked in this very tick, and what is hidden gets no other.
        if (!IsClickable)
            Show(ButtonState.Disabled);
    }

    private void Set(ref bool field, bool value)
    {
        field = value;
        if (IsClickable)
            Show(isPressed && isInteractable ? ButtonState.Pressed : isHovered ? ButtonState.Hovered : ButtonState.Normal);
        else if (StartRoutine(ShowBlocked()) is null)
            Show(ButtonState.Disabled);
    }

    /// <summary>Whoever blocks the button may say right afterwards that it only waits.</summary>
    private IEnumerator<Wait> ShowBlocked()
    {
        yield return Wait.Tick;
        if (!IsClickable)
            Show(ButtonState.Disabled);
    }

    private void Show(ButtonState state)
    {
        if (state == State)
            return;
        var before = State;
        State = state;
        OnStateChanged(before);
    }
}
