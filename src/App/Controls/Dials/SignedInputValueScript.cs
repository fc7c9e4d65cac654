namespace Merovane.App;

/// <summary>A dial for a range of whole numbers that may be negative, on a ring that is open at the bottom.</summary>
public sealed class SignedInputValueScript : ValueDial
{
    private const float Start = 225;
    private const float Sweep = 270;

    private readonly Label minLabel = EndLabel(45.5f);
    private readonly Label maxLabel = EndLabel(212.5f);
    private int minValue;
    private int maxValue;
    private float dialPosition;

    public SignedInputValueScript() : base(Start, Sweep)
    {
        Object.AddAll([minLabel, maxLabel]);
        SetRange(-99, 99);
    }

    protected override float FilledAngle => dialPosition;

    private int Span => maxValue - minValue;

    /// <summary>Sets the range; the dial stays where it is and shows its new value with its next change.</summary>
    public void SetRange(int min, int max)
    {
        (minValue, maxValue) = (min, max);
        minLabel.Text = AppUtils.NumberText(min);
        maxLabel.Text = AppUtils.NumberText(max);
    }

    public override int GetMin() => minValue;

    public override int GetMax() => maxValue;

    public override int GetDisplayValue() => minValue + (int)MathF.Round(dialPosition / Sweep * Span);

    public override void SetValue(int value)
    {
        if (value < minValue || value > maxValue)
            throw new ArgumentException($"Value {value} is out of range [{minValue}, {maxValue}]");
        dialPosition = (value - minValue) / (float)Span * Sweep;
        Publish();
    }

    public override void SetRandomValue() => SetValue(AppUtils.RandomRange(minValue, maxValue));

    /// <summary>A pointer in the gap at the bottom means the nearer end.</summary>
    protected override void PlaceAt(double degrees) => dialPosition = (float)degrees switch
    {
        >= Start and var angle => angle - Start,
        <= Sweep / 2 and var angle => angle + Sweep / 2,
        <= 180 => Sweep,
        _ => 0,
    };

    private static Label EndLabel(float x) => new() { Style = TextRoles.SmallLabel, Color = Palette.Index, Position = (x, 252) };
}
