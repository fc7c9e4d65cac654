namespace Merovane.App;

/// <summary>
/// Boxes in a line, a frame around them and a caption: what a stack and a queue have in common.
/// Its object lies on the first box; sizes are stage units.
/// </summary>
public abstract class BoxContainer : Component
{
    private const float CaptionGap = 10;

    private readonly BoxFrame frame;

    protected BoxContainer(bool isGlass)
    {
        frame = new() { IsGlass = isGlass };
        Boxes = new((index, _) => PlaceOf(index)) { Speed = 0.4f };
        Object.AddAll([frame, Boxes]);
    }

    public Line Boxes { get; }

    /// <summary>It stands below the frame if it is given no other place.</summary>
    public Tag Caption { get; } = new();

    public Color FrameColor { init => frame.Color = value; }

    /// <summary>How many boxes there is room for.</summary>
    public int Capacity { get; init; } = 6;

    public Vector2 BoxSize { get; init; } = (108, 50);

    /// <summary>The size of the letters on the boxes.</summary>
    public float TextSize { get; init; } = 31;

    /// <summary>From the middle of one box to that of the next.</summary>
    public float Pitch { get; init; } = 56;

    /// <summary>From the middle of the outermost box to where boxes come and go.</summary>
    public float WayIn { get => field == 0 ? Pitch : field; init; }

    /// <summary>How fast boxes come and go.</summary>
    public float Speed { get; init; } = 1;

    public bool IsFull => Boxes.Order.Count == Capacity;

    public bool IsEmpty => Boxes.Order.Count == 0;

    /// <summary>Puts boxes with these texts in their places at once.</summary>
    public void Set(params IEnumerable<string> texts)
    {
        Boxes.Set(texts.Select(CreateBox).ToList());
        foreach (var (index, box) in Boxes.Order.Index())
            ((ValueBox)box).Alpha = AlphaOf(index);
    }

    protected abstract Vector3 PlaceOf(float index);

    protected virtual float AlphaOf(int index) => 1;

    /// <summary>A box that is not seen yet.</summary>
    protected ValueBox CreateBox(string text) => new() { Text = text, TextSize = TextSize, Size = BoxSize, Alpha = 0 };

    /// <summary>The frame's box, with y down from the middle of the first box.</summary>
    protected void PlaceFrame(Box box)
    {
        (frame.Position, frame.Size) = (Stage.ToWorldWay(box.Middle), (box.Width, box.Height));
        if (Caption.Text == "")
            return;
        Caption.MaxWidth = box.Width;
        if (Caption.Position == default)
            Caption.Position = Stage.ToWorldWay((box.Middle.X, box.Bottom + CaptionGap + Caption.Bounds.Height / 2));
        Object.Add(Caption);
    }
}
