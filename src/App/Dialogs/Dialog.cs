namespace Merovane.App;

/// <summary>
/// A dialog with a message, OK and Cancel. Cancel closes it; OK leaves it open, because what OK does decides that.
/// A dialog that holds more than its message has a fixed size, and its message becomes the heading.
/// </summary>
public class Dialog : BaseDialog
{
    private const float Margin = 40;
    private const float MessageTop = 52;
    private const float HeadingMiddle = 54;
    private const float ButtonHeight = 60;
    private const float ButtonsGap = 48;
    private const float FreeBeside = 360;

    private readonly OkButton okButton = new() { Size = (150, ButtonHeight) };
    private readonly CancelButton cancelButton = new() { Size = (150, ButtonHeight) };
    private readonly SceneObject buttonPanel;

    public Dialog()
    {
        buttonPanel = new("Buttons") { Children = [cancelButton, okButton] };
        buttonPanel.Attach(new Row { Align = HorizontalAlign.Right, Spacing = 20 });
        Frame.Object.AddAll([MessageText, buttonPanel]);
        Object.Add(Frame);
    }

    /// <summary>The key of the message; without one the message stays as it was set.</summary>
    public string StringId { get; set; } = "";

    /// <summary>The key of the label of Cancel; without one there is no such button.</summary>
    public string NegativeStringId { get; init; } = "dialog_cancel";

    /// <summary>The key of the label of OK; without one there is no such button.</summary>
    public string PositiveStringId { get; init; } = "dialog_ok";

    protected DialogFrame Frame { get; } = new();

    protected Label MessageText { get; } = new()
    {
        Style = TextRoles.DialogText with { Align = HorizontalAlign.Center },
        Color = Palette.Ink,
    };

    protected float BottomMargin { get; init; } = 32;

    /// <summary>The size of a dialog that holds more than its message.</summary>
    protected Vector2? FixedSize { get; init; }

    public virtual void Show() => TryOpen();

    public void Close() => Hide();

    /// <summary>Adds something that OK does.</summary>
    public void SetOkAction(Action action) => okButton.Clicked += action;

    /// <summary>Adds something that Cancel does.</summary>
    public void SetCancelAction(Action action) => cancelButton.Clicked += action;

    public void EnableOkButton() => okButton.Enable();

    public void DisableOkButton() => okButton.Disable();

    protected override void OnCreate() => cancelButton.Clicked += Close;

    protected override void OnEnable()
    {
        Label(okButton, PositiveStringId);
        Label(cancelButton, NegativeStringId);
        if (StringId != "")
            MessageText.Text = TextLookup.Get(StringId);
        Arrange();
    }

    /// <summary>Escape is the same as Cancel, where there is one.</summary>
    protected override void Cancel()
    {
        if (cancelButton.IsActive)
            cancelButton.Click();
        else
            base.Cancel();
    }

    private static void Label(UiButton button, string key)
    {
        button.IsActive = key != "";
        if (button.IsActive)
            button.Caption = TextLookup.GetPlain(key);
    }

    private void Arrange()
    {
        var width = FixedSize?.X ?? Stage.Width - 2 * FreeBeside;
        MessageText.Position = (Margin, FixedSize is null ? MessageTop : HeadingMiddle);
        MessageText.Size = (width - 2 * Margin, 0);
        Frame.Centre(FixedSize ?? (width, MessageTop + MessageText.Layout.Height + ButtonsGap + ButtonHeight + BottomMargin));
        buttonPanel.Position = (Margin, Frame.Size.Y - BottomMargin - ButtonHeight);
        buttonPanel.Size = (width - 2 * Margin, ButtonHeight);
    }
}
