namespace Merovane.App;

/// <summary>A dial for the whole numbers from 0 up, on a full ring. It stands at whole degrees and shows the number nearest to them.</summary>
public sealed class InputValueScript() : ValueDial(0, 360)
{
    private const int FullTurn = 360;

    private int dialAngle;

    /// <summary>The largest value; more than there are degrees find no place.</summary>
    public int MaxValue { get; init; } = FullTurn;

    protected override float FilledAngle => dialAngle;

    public override int GetMin() => 0;

    public override int GetMax() => MaxValue;

    public override int GetDisplayValue() => ValueAt(dialAngle);

    public override void SetValue(int value)
    {
        if (value < 0 || value > MaxValue)
            throw new ArgumentException($"Wrong value: {value}");
        dialAngle = value * FullTurn / MaxValue;
        // With many values the degree below may already belong to the one before.
        if (ValueAt(dialAngle) < value)
            dialAngle++;
        Publish();
    }

    public override void SetRandomValue()
    {
        dialAngle = AppUtils.RandomUpTo(FullTurn);
        Publish();
    }

    /// <summary>Near twelve it is full or empty; a full ring stays full when it is drawn on.</summary>
    protected override void PlaceAt(double degrees) => dialAngle = (int)degrees switch
    {
        > 358 => FullTurn,
        < 2 => dialAngle == FullTurn ? FullTurn : 0,
        var whole => whole,
    };

    private int ValueAt(int angle) => (int)MathF.Round(angle * MaxValue / (float)FullTurn);
}
