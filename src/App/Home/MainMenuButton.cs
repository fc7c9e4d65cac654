namespace Merovane.App;

/// <summary>The card of a topic: a click opens its scene.</summary>
public sealed class MainMenuButton : Button
{
    public const float Width = 296;
    public const float Height = 190;

    private const float PictureHeight = 112;
    private const float TitleMargin = 16;
    private const float HoverRise = 4;
    private const float PressDepth = 3;
    private const float PanelAlpha = 0.65f;
    private const float PressedAlpha = 0.2f;

    private readonly Topic topic;

    // It goes on below the picture, or a seam would show between that and the title.
    private readonly Shape paper = new() { Radius = 18, Size = (Width, Height) };

    private readonly Label title = new()
    {
        Style = TextRoles.CardTitle with { MaxLines = 2, MinSize = 24 },
        Color = Palette.Label,
        Position = (TitleMargin, PictureHeight),
        Size = (Width - 2 * TitleMargin, Height - PictureHeight),
    };

    public MainMenuButton(Topic topic)
    {
        this.topic = topic;
        Name = topic.Card!.TitleKey;
        Size = (Width, Height);
        paper.Object.AddAll([new Picture { Source = $"Images/HomeScreen/{topic.Card.Picture}", Size = (Width, PictureHeight) }, title]);
        Object.Add(paper);
        OnStateChanged(State);
    }

    public void LoadTitle() => title.Text = TextLookup.Get(topic.Card!.TitleKey);

    protected override void OnCreate() => LoadTitle();

    protected override void OnClick()
    {
        base.OnClick();
        GameManager.Instance.Open(topic);
    }

    protected override void OnStateChanged(ButtonState before)
    {
        paper.Shadow = State == ButtonState.Pressed ? null : Shadows.Lip;
        Hover.Tint(paper, Color.Lerp(Palette.Paper, topic.Card!.Color, State == ButtonState.Pressed ? PressedAlpha : PanelAlpha), State, before);
        paper.GlideTo((0, State switch { ButtonState.Hovered => -HoverRise, ButtonState.Pressed => PressDepth, _ => 0 }), Hover.DurationTo(State, before)).Play();
    }
}
