namespace Merovane.App;

/// <summary>A switch between two modes. Both words stand in one pill, the current one on a dark ground, and a click anywhere changes over.</summary>
public sealed class ModeSwitcher : Toggle
{
    private const float SwitchDuration = 0.1f;
    private const float Height = 54;
    private const float Inset = 4;
    private const float Padding = 16;

    private readonly Shape ground = new() { Radius = Height / 2 };
    private readonly Shape mark = new() { Radius = Height / 2, Color = Palette.Slate };
    private readonly Label wordOff = new() { Style = TextRoles.Button };
    private readonly Label wordOn = new() { Style = TextRoles.Button };
    private Action<bool>? listener;
    private float share;

    public ModeSwitcher()
    {
        Object.AddAll([ground, mark, wordOff, wordOn]);
        Switched += isOn => listener?.Invoke(isOn);
    }

    public string CaptionOn { get => wordOn.Text; init => Write(wordOn, value); }

    public string CaptionOff { get => wordOff.Text; init => Write(wordOff, value); }

    /// <summary>It stands on the board and not on a card.</summary>
    public bool IsOnBoard { get; init; }

    private ButtonStyle Style => IsOnBoard ? ButtonStyle.Action : ButtonStyle.Side;

    /// <summary>Has one listener told of every change; it replaces the one before.</summary>
    public void SetListener(Action<bool> callback) => listener = callback;

    public void SetOff() => IsOn = false;

    public void Enable() => IsInteractable = true;

    public void Disable() => IsInteractable = false;

    public bool IsEnabled() => IsInteractable;

    protected override void OnEnable()
    {
        ground.Shadow = Style.Lip;
        ground.Color = Style.FillIn(State);
        Show(IsOn ? 1 : 0);
    }

    protected override void OnClick()
    {
        base.OnClick();
        // The second half of a double click would change back.
        World.Current.Pointer.IgnoreSecondClick();
    }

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
        Hover.Tint(ground, Style.FillIn(State), State, before);
        mark.Alpha = wordOff.Alpha = wordOn.Alpha = State == ButtonState.Disabled ? 0.5f : 1;
    }

    private static float WidthOf(Label word) => MathF.Floor(word.Layout.Width) + 2 * Padding;

    private void Write(Label word, string text)
    {
        word.Text = text;
        float first = WidthOf(wordOff), second = WidthOf(wordOn);
        wordOff.Position = (Inset + first / 2, Height / 2);
        wordOn.Position = (Inset + first + second / 2, Height / 2);
        Size = ground.Size = (Inset + first + second + Inset, Height);
    }

    /// <summary>Shows the switch on its way: 0 is off, 1 is on.</summary>
    private void Show(float newShare)
    {
        share = newShare;
        float first = WidthOf(wordOff), second = WidthOf(wordOn);
        mark.Position = (Inset + share * first, Inset);
        mark.Size = (first + share * (second - first), Height - 2 * Inset);
        wordOff.Color = Color.Lerp(Palette.Paper, Palette.Index, share);
        wordOn.Color = Color.Lerp(Palette.Index, Palette.Paper, share);
    }
}
