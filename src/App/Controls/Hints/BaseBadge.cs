namespace Merovane.App;

/// <summary>A short note at a control. The place of its object is the spot that its tail points down to.</summary>
public sealed class BaseBadge : Component
{
    private const float ShowDuration = 0.5f;
    private const float HideDuration = 0.25f;
    private const float Height = 54;
    private const float StageMargin = 32;

    private readonly AnimatedComponent fader;
    private readonly Label text = new() { Style = TextRoles.Badge, Color = Palette.Paper };
    private readonly SmallActionButton closeButton;
    private readonly Row row = new() { FitsWidth = true, Padding = new(20, 0, 8, 0), Spacing = 12, VerticalAlign = VerticalAlign.Middle };
    private readonly BadgeGround ground;

    public BaseBadge()
    {
        fader = Object.Attach(new AnimatedComponent());
        IsActive = false;
        closeButton = new SmallActionButton { Size = (40, 40), Style = ButtonStyle.OnInk, Icon = "close", Callback = Hide };
        ground = new BadgeGround { Size = (0, Height), Components = [row], Children = [text, closeButton] };
        Object.Add(ground);
    }

    /// <summary>How far the tail stands from the left end of the note, or from the right end if that is negative.</summary>
    public float TailX { get; init; } = 50;

    public string Text { get => text.Text; set => text.Text = value; }

    public void Show(Action? done = null) => fader.Show(ShowDuration, done);

    public void Hide() => fader.Hide(HideDuration);

    public bool IsShown() => IsActiveInHierarchy && fader.Alpha > 0.001f;

    /// <summary>A long text reaches to the other side of the tail rather than off the stage.</summary>
    protected override void OnEnable()
    {
        row.Arrange();
        var (tip, tailX) = (WorldPosition.X, TailX < 0 ? ground.Size.X + TailX : TailX);
        ground.TailX = tip - Math.Clamp(tip - tailX, StageMargin, MathF.Max(StageMargin, Stage.Width - StageMargin - ground.Size.X));
        ground.Position = (-ground.TailX, -Height - BadgeGround.TailHeight);
    }
}
