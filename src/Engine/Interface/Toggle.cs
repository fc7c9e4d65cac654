namespace Merovane.Engine;

/// <summary>A button that is on or off; a click changes over.</summary>
public class Toggle : Button
{
    private bool isOn;

    /// <summary>Tells the new state, whoever changed it.</summary>
    public event Action<bool>? Switched;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            SetWithoutNotify(value);
            Switched?.Invoke(value);
        }
    }

    /// <summary>Changes the state and the look and tells nobody.</summary>
    public void SetWithoutNotify(bool value)
    {
        if (isOn == value)
            return;
        isOn = value;
        OnSwitched();
    }

    protected override void OnClick()
    {
        IsOn = !IsOn;
        base.OnClick();
    }

    /// <summary>The look follows the state here.</summary>
    protected virtual void OnSwitched() { }
}
