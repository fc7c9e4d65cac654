namespace Merovane.App;

/// <summary>
/// The strip at the foot of every topic: Undo on the left, the message, Next on the right. It grows upwards
/// with a long message and, where a value is chosen, by a row for a slider.
/// </summary>
public sealed class Dock : Component, IPointerTarget
{
    private const float Width = 1270;
    private const float Height = 120;
    private const float SliderGrowth = 44;
    private const float GrowthTicks = 8;
    private const float ProgressHeight = 28;
    private const float SideGap = 17;

    // Each place in the plain dock and in the lower rest that a slider leaves.
    private static readonly (Box Plain, Box Low) LeftSlot = (new(14, 14, 104, 92), new(14, 36, 104, 80));
    private static readonly (Box Plain, Box Low) RightSlot = (new(1084, 18, 168, 80), new(1084, 38, 168, 64));
    private static readonly (Box Plain, Box Low) SideSlot = (new(1064, 32, 0, 56), new(1064, 42, 0, 56));
    private static readonly (Box Plain, Box Low) MessageSlot = (new(146, 0, 910, Height), new(146, 15, 910, Height));
    private static readonly (Box Plain, Box Low) RuleSlot = (new(130, 24, 2, 72), new(130, 44, 2, 62));

    private readonly Shape ground = new() { Color = Palette.Paper, Radius = 26, Shadow = Shadows.Soft };
    private readonly Shape rule = new() { Color = Palette.Rule, Radius = 1 };

    // A long sentence that fades out must not be left on the board when the dock gets lower.
    private readonly SceneObject messageFrame;
    private readonly CanvasGroup sliderGroup = new();
    private readonly Tag progress = new() { Name = "Progress", TextSize = 21, EndsAtObject = true, Alpha = 0 };
    private float messageGrowth;
    private float sliderShare;

    public Dock()
    {
        Position = (32, 606);
        Size = (Width, Height);
        messageFrame = new("Message") { Components = [new Mask()], Children = [MessagePanel] };
        Object.AddAll([ground, rule, messageFrame, SliderRow, progress]);
        SliderRow.Attach(sliderGroup);
        LeftButton = UndoButton;
        RightButton = NextButton;
        MessagePanel.ExtraHeightChanged = Grow;
    }

    public MessagePanel MessagePanel { get; } = new();

    public UndoButton UndoButton { get; } = new();

    public NextButton NextButton { get; } = new();

    /// <summary>How far the learner has come, on a tag above the right end; without a text there is none.</summary>
    public string Progress
    {
        get;
        set
        {
            if (value != "")
                progress.Text = value;
            if ((value == "") != (field == ""))
                (value == "" ? progress.FadeTo(0, 0.125f) : progress.FadeTo(1)).Play();
            field = value;
        }
    } = "";

    /// <summary>The room for a slider, whose line lies 58 below the upper edge.</summary>
    public SceneObject SliderRow { get; } = new("SliderRow") { Size = (Width, 80), IsActive = false };

    public bool HasSliderRow
    {
        get => SliderRow.IsActive;
        set
        {
            SliderRow.IsActive = value;
            MessagePanel.RoomyLineCount = value ? 2 : 3;
        }
    }

    /// <summary>What stands at the left end: Undo, until the scene gives the place to another button or to none.</summary>
    public UiButton? LeftButton { get; set => Put(ref field, value); }

    /// <summary>What stands at the right end: Next, until the scene gives the place to another button.</summary>
    public UiButton? RightButton { get; set => Put(ref field, value); }

    /// <summary>A small button beside the right one, for which the message makes room.</summary>
    public UiButton? SideButton { get; set => Put(ref field, value); }

    /// <summary>Explains something, unless that is what stands there already.</summary>
    public void Say(string text)
    {
        if (text != MessagePanel.GetShownText())
            MessagePanel.SetText(text);
    }

    /// <summary>A click on the paper is none on the board behind it.</summary>
    bool IPointerTarget.Contains(Vector2 point, Box box) => (box with { Y = ground.Position.Y, Height = ground.Size.Y }).Contains(point);

    /// <summary>Where Undo stands from the beginning there is nothing to take back yet.</summary>
    protected override void OnCreate()
    {
        if (LeftButton == UndoButton)
            UndoButton.Disable();
    }

    private void Put(ref UiButton? place, UiButton? button)
    {
        if (button == place)
            return;
        place?.IsActive = false;
        place = button;
        if (button is { Object.Parent: null })
            Object.Add(button);
        button?.IsActive = true;
        Arrange();
    }

    private void Grow(float newMessageGrowth)
    {
        var (message, slider) = (messageGrowth, sliderShare);
        var newSliderShare = HasSliderRow ? 1 : 0;
        new Motion(Object)
        {
            Target = this,
            Ticks = (message, slider) == (newMessageGrowth, newSliderShare) ? 0 : GrowthTicks,
            Change = share =>
            {
                messageGrowth = message + (newMessageGrowth - message) * share;
                sliderShare = slider + (newSliderShare - slider) * share;
                Arrange();
            },
        }.Play();
    }

    private void Arrange()
    {
        var top = -messageGrowth - SliderGrowth * sliderShare;
        Place(ground, new(0, top, Width, Height - top));
        Place(messageFrame, new(0, top, Width, Height - top));
        var message = Between(MessageSlot).Moved(0, -top);
        if (SideButton is not null)
        {
            var side = Between(SideSlot);
            var width = SideButton.FittingWidth;
            Place(SideButton, side with { X = side.X - width, Width = width });
            message = message with { Width = SideButton.Position.X - SideGap - message.X };
        }
        Place(MessagePanel, message);
        var line = Between(RuleSlot);
        Place(rule, line with { Y = line.Y - messageGrowth, Height = line.Height + messageGrowth });
        SliderRow.Position = (0, top);
        // It lies over the message until there is room for both.
        sliderGroup.Alpha = sliderShare;
        progress.Position = (Width, top - ProgressHeight);
        Place(LeftButton?.Object, Between(LeftSlot));
        Place(RightButton?.Object, Between(RightSlot));
    }

    private Box Between((Box Plain, Box Low) slot) => slot.Plain with
    {
        Y = slot.Plain.Y + (slot.Low.Y - slot.Plain.Y) * sliderShare,
        Height = slot.Plain.Height + (slot.Low.Height - slot.Plain.Height) * sliderShare,
    };

    private static void Place(SceneObject? part, Box box)
    {
        part?.Position = (box.X, box.Y);
        part?.Size = (box.Width, box.Height);
    }
}
