namespace Merovane.App;

/// <summary>
/// A ring around a number, turned with the pointer or stepped with a key on either side.
/// Its object's box is the ring. The two kinds of dial differ in where on the ring a value lies.
/// </summary>
public abstract class ValueDial : Component
{
    private const float Diameter = 258;
    private const float Thickness = 26;
    private const float KeySize = 80;
    private const float KeyDistance = 190;

    private readonly Ring track;
    private readonly Ring fill;
    private readonly Shape handle = new() { Size = (49, 49), Radius = 25, Outline = Palette.Blue, OutlineWidth = 5 };
    private readonly Label valueText = new() { Style = TextRoles.DialValue, Color = Palette.Ink, Position = (Diameter / 2, Diameter / 2) };
    private IValueInputListener? listener;

    protected ValueDial(float start, float sweep)
    {
        Size = (Diameter, Diameter);
        track = new Ring { Size = Size, Color = Palette.Shelf, Thickness = Thickness, Start = start, Sweep = sweep };
        fill = new Ring { Size = Size, Color = Palette.Blue, Thickness = Thickness, Start = start };
        Object.AddAll([
            new DialArea { Size = Size, Turned = TurnTo, StateChanged = ShowState, Children = [track, fill, handle] },
            valueText,
            Key("minus", -KeyDistance, () => Step(-1)),
            Key("plus", KeyDistance, () => Step(1))]);
    }

    /// <summary>How far the ring is filled, in degrees from its start.</summary>
    protected abstract float FilledAngle { get; }

    public abstract int GetMin();

    public abstract int GetMax();

    public abstract int GetDisplayValue();

    /// <summary>Sets the value; one outside the range raises an error and changes nothing.</summary>
    public abstract void SetValue(int value);

    public abstract void SetRandomValue();

    public void SetSelectValueListener(IValueInputListener? newListener) => listener = newListener;

    /// <summary>Puts the dial where the pointer is, in degrees with the clock from twelve.</summary>
    protected abstract void PlaceAt(double degrees);

    protected override void OnEnable() => Show();

    /// <summary>Shows the value that is set now and tells it.</summary>
    protected void Publish()
    {
        Show();
        listener?.OnValue(GetDisplayValue());
    }

    private void TurnTo(double degrees)
    {
        PlaceAt(degrees);
        Publish();
        listener?.OnSwiped();
    }

    private void Step(int by)
    {
        var next = GetDisplayValue() + by;
        if (next < GetMin() || next > GetMax())
            return;
        SetValue(next);
        if (by > 0)
            listener?.OnPlus();
        else
            listener?.OnMinus();
    }

    private void Show()
    {
        valueText.Text = AppUtils.NumberText(GetDisplayValue());
        fill.Sweep = FilledAngle;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(fill.Start + FilledAngle));
        var reach = (Diameter - Thickness) / 2;
        var corner = (Diameter - handle.Size.X) / 2;
        handle.Position = (corner + reach * sin, corner - reach * cos);
    }

    private void ShowState(ButtonState state, ButtonState before) => Hover.Tint(handle, ButtonStyle.Handle.FillIn(state), state, before);

    private static ClickResolver Key(string icon, float fromMiddle, Action step) => new()
    {
        Position = ((Diameter - KeySize) / 2 + fromMiddle, (Diameter - KeySize) / 2),
        Size = (KeySize, KeySize),
        Icon = icon,
        ClickAction = step,
        LongClickAction = step,
    };
}
