namespace Merovane.App;

/// <summary>A button with one of the program's looks. What a click does is up to the buttons derived from it.</summary>
public abstract class UiButton : Button, IArranging
{
    private readonly ButtonFace face = new();

    protected UiButton() => Object.Add(face);

    /// <summary>The coloured ground, for what wants to draw the eye to it.</summary>
    public Renderer Ground => face;

    public ButtonStyle Style
    {
        get => face.Style;
        set
        {
            face.Style = value;
            // The pointer may just have left: its tint would bring the old style's colour back.
            if (IsActiveInHierarchy)
                face.Show(State, State);
        }
    }

    /// <summary>The name of the icon among the program's pictures, for example "next".</summary>
    public string Icon
    {
        get => face.Icon;
        set
        {
            face.Icon = value;
            Arrange();
        }
    }

    /// <summary>A caption that is no text of the program, or one that changes; it replaces that of a key.</summary>
    public string Caption
    {
        get => face.Caption;
        set
        {
            CaptionKey = null;
            face.Caption = value;
            Arrange();
        }
    }

    /// <summary>The key of the caption. It is read whenever the button appears, so it follows the learner's language.</summary>
    public string? CaptionKey { get; set; }

    /// <summary>The width that the caption needs with an icon beside it.</summary>
    public float FittingWidth => Style.Text.Layout(Caption).Width + Style.IconSize + 56;

    public void Enable() => IsInteractable = true;

    public void Disable() => IsInteractable = false;

    public bool IsEnabled() => IsInteractable;

    /// <summary>Fits icon and label into the button's size.</summary>
    public void Arrange()
    {
        if (IsActiveInHierarchy)
            face.Arrange(Size);
    }

    protected override void OnEnable()
    {
        if (CaptionKey is not null)
            face.Caption = TextLookup.Get(CaptionKey);
        Arrange();
    }

    protected override void OnStateChanged(ButtonState before) => face.Show(State, before);
}
