namespace Merovane.App;

/// <summary>A switch between two modes, with the name of the current one beside it. Its object's box is the switch itself.</summary>
public sealed class ModeSwitcher : Toggle
{
    private const float SwitchDuration = 0.1f;
    private const float KnobSize = 36;
    private const float Rim = 5;

    private static readonly Vector2 SwitchSize = (88, 46);

    private readonly Shape background = new() { Size = SwitchSize, Radius = SwitchSize.Y / 2 };
    private readonly Picture check = new() { Position = (7, 7), Size = (22, 22), Source = "Icons/apply", Tint = Palette.Blue, LineWidth = 8 };
    private readonly Shape knob;
    private readonly Label caption = new() { Style = TextRoles.Button with { Align = HorizontalAlign.Left }, Color = Palette.Label };
    private Action<bool>? listener;
    private float share;

    public ModeSwitcher()
    {
        Size = SwitchSize;
        knob = new Shape { Size = (KnobSize, KnobSize), Radius = KnobSize / 2, Color = Palette.Paper, Children = [check] };
        caption.Position = (SwitchSize.X + 14, SwitchSize.Y / 2);
        Object.AddAll([background, knob, caption]);
        Switched += isOn => listener?.Invoke(isOn);
    }

    public string CaptionOn { get; init; } = "";

    public string CaptionOff { get; init; } = "";

    /// <summary>Has one listener told of every change; it replaces the one before.</summary>
    public void SetListener(Action<bool> callback) => listener = callback;

    public void SetOff() => IsOn = false;

    public void Enable() => IsInteractable = true;

    public void Disable() => IsInteractable = false;

    public bool IsEnabled() => IsInteractable;

    protected override void OnEnable() => Show(IsOn ? 1 : 0);

    protected override void OnSwitched()
    {
        if (!IsActiveInHierarchy)
            return;
        var (from, to) = (share, IsOn ? 1 : 0);
        new Motion(Object)
        {
            Target = this,
            Ticks = SwitchDuration / World.TickTime,
            Change = part => Show(from + (to - from) * part),
        }.Play();
    }

    protected override void OnStateChanged(ButtonState before)
    {
        background.Alpha = State == ButtonState.Disabled ? 0.5f : 1;
        Hover.Tint(knob, ButtonStyle.Handle.FillIn(State), State, before);
        caption.Color = ButtonStyle.Handle.ContentIn(State);
    }

    /// <summary>Shows the switch on its way: 0 is off, 1 is on.</summary>
    private void Show(float newShare)
    {
        share = newShare;
        caption.Text = IsOn ? CaptionOn : CaptionOff;
        background.Color = Color.Lerp(Palette.SwitchOff, Palette.Blue, share);
        check.Alpha = share;
        knob.Position = (Rim + share * (SwitchSize.X - KnobSize - 2 * Rim), Rim);
    }
}
