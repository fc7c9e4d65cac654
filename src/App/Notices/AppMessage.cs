namespace Merovane.App;

/// <summary>The notice box of the program, above everything else: one text, its icon and a way to close it.</summary>
public sealed class AppMessage : Singleton<AppMessage>, IBackKeyTaker
{
    private const float Width = 620;
    private const float Margin = 40;
    private const float TextTop = 130;
    private const float ButtonHeight = 60;
    private const float MaxTextHeight = 400;
    private const float FadeInTime = 5 * World.TickTime;
    private const float FadeOutTime = 4 * World.TickTime;

    private readonly AnimatedComponent fader;
    private readonly Shape box = new() { Color = Palette.Paper, Radius = 28, Shadow = Shadows.Deep };
    private readonly Picture icon = new() { Position = ((Width - 72) / 2, 36), Size = (72, 72) };
    private readonly Label text = new()
    {
        Style = TextRoles.DialogText with { Align = HorizontalAlign.Center, IsPlain = true, MinSize = 22 },
        Color = Palette.Ink,
        Position = (Margin, TextTop),
        Size = (Width - 2 * Margin, MaxTextHeight),
    };

    private readonly SmallActionButton closeButton;
    private AppMessageType messageType;

    public AppMessage()
    {
        closeButton = new() { Name = "Close message", Style = ButtonStyle.DialogOk, CaptionKey = "message_close", Size = (150, ButtonHeight), Callback = HideAppMessage };
        box.Object.AddAll([icon, text, closeButton]);
        Object.Attach(new Canvas { Order = Layers.Message });
        fader = Object.Attach(new AnimatedComponent());
        Object.AddAll([new PageGround { Clicked = HideAppMessage }, box]);
    }

    public void ShowInfo(string message, Action? callback = null) => Show(AppMessageType.Info, message, callback);

    public void ShowSuccess(string message, Action? callback = null) => Show(AppMessageType.Success, message, callback);

    public void ShowError(string message, Action? callback = null) => Show(AppMessageType.Error, message, callback);

    public void ShowUnsupported(string message, Action? callback = null) => Show(AppMessageType.Unsupported, message, callback);

    public void HideAppMessage()
    {
        if (!fader.IsShown)
            return;
        // What closing means belongs to the message that is closed, whatever is shown next.
        var closed = messageType;
        fader.Hide(FadeOutTime, () =>
        {
            if (closed == AppMessageType.Unsupported)
                PlatformInfo.QuitApp();
        });
    }

    public bool TakeBackKey()
    {
        HideAppMessage();
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        IsActive = false;
    }

    private void Show(AppMessageType kind, string message, Action? callback)
    {
        messageType = kind;
        (icon.Source, icon.Tint) = kind switch
        {
            AppMessageType.Info => ("Icons/notice", Palette.Blue),
            AppMessageType.Success => ("Icons/success", Palette.Settled),
            _ => ("Icons/error", Palette.Alert),
        };
        text.Text = message;
        Arrange();
        fader.Show(FadeInTime, callback);
    }

    private void Arrange()
    {
        var buttonTop = TextTop + text.Layout.Height + 30;
        box.Size = (Width, buttonTop + ButtonHeight + Margin);
        box.Position = ((Stage.Width - Width) / 2, (Stage.Height - box.Size.Y) / 2);
        closeButton.Position = ((Width - closeButton.Size.X) / 2, buttonTop);
    }
}
