namespace Merovane.App;

/// <summary>One of several choices below each other; the current one is bold and has a check mark. Its box is as wide as the card they stand on, and 62 high.</summary>
public sealed class ChoiceRow : Toggle
{
    private readonly Label label = new();
    private readonly Picture check = new() { Size = (26, 26), Source = "Icons/apply", Tint = Palette.Blue, LineWidth = 8 };
    private readonly Shape ground = new() { Radius = 12, Color = Color.Transparent };

    public ChoiceRow() => Object.AddAll([ground, label, check]);

    public string Caption { get => label.Text; set => label.Text = value; }

    protected override void OnEnable()
    {
        ground.Position = (8, 4);
        ground.Size = Size - (16, 8);
        label.Position = (22, 0);
        label.Size = (Size.X - 84, Size.Y);
        check.Position = (Size.X - 47, (Size.Y - check.Size.Y) / 2);
        OnSwitched();
    }

    protected override void OnSwitched()
    {
        check.IsActive = IsOn;
        label.Style = TextRoles.Choice with { IsBold = IsOn };
        label.Color = IsOn ? Palette.Ink : Palette.Label;
        OnStateChanged(State);
    }

    protected override void OnStateChanged(ButtonState before) =>
        ground.Color = IsOn && State == ButtonState.Normal ? Palette.Shelf : ButtonStyle.Secondary.FillIn(State);
}
