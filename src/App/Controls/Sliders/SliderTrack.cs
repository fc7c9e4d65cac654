namespace Merovane.App;

/// <summary>The line of a slider with its handle.</summary>
public sealed class SliderTrack : Slider
{
    private readonly SliderLine line = new();
    private readonly Shape handle = new() { Size = (35, 35), Color = Palette.Paper, Radius = 18, Outline = Palette.Blue, OutlineWidth = 5 };

    public SliderTrack()
    {
        Object.Attach(line);
        Object.Add(handle);
        Handle = handle.Object.Attach(new ShakeComponent { ShakeType = ShakeType.Horizontal, Amplitude = 8 });
    }

    public ShakeComponent Handle { get; }

    /// <summary>Marks the place of every value.</summary>
    public bool HasDots { get; set; }

    /// <summary>The place of a value from the left end of the line.</summary>
    public float PlaceOf(float value) => (value - MinValue) / MathF.Max(1, MaxValue - MinValue) * Size.X;

    protected override void OnEnable() => OnMoved();

    protected override void OnMoved()
    {
        Handle.StopShaking();
        line.Share = Share;
        line.Steps = HasDots ? MaxValue - MinValue : 0;
        handle.Position = (PlaceOf(Value) - handle.Size.X / 2, (Size.Y - handle.Size.Y) / 2);
    }

    protected override void OnStateChanged(ButtonState before)
    {
        line.Color = handle.Outline = State == ButtonState.Disabled ? Palette.Off : Palette.Blue;
        Hover.Tint(handle, ButtonStyle.Handle.FillIn(State), State, before);
    }
}
