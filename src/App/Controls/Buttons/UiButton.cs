namespace Merovane.App;

/// <summary>A button with one of the program's looks. What a click does is up to the buttons derived from it.</summary>
public abstract class UiButton : Button, IArranging
{
    private readonly ButtonFace face = new();

    protected UiButton() => Object.Add(face);

    /// <summary>The coloured ground, for what wants to draw the eye to it.</summary>
    public Renderer Ground => face;

    public ButtonStyle Style { get => face.Style; set => face.Style = value; }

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

    public string Caption
    {
        get => face.Caption;
        set
        {
            face.Caption = value;
            Arrange();
        }
    }

    public void Enable() => IsInteractable = true;

    public void Disable() => IsInteractable = false;

    public bool IsEnabled() => IsInteractable;

    /// <summary>Fits icon and label into the button's size.</summary>
    public void Arrange()
    {
        if (IsActiveInHierarchy)
            face.Arrange(Size);
    }

    protected override void OnEnable() => Arrange();

    protected override void OnStateChanged(ButtonState before) => face.Show(State, before);
}
