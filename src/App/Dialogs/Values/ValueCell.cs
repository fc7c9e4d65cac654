namespace Merovane.App;

/// <summary>One value of a row in a dialog; a click chooses it.</summary>
public sealed class ValueCell : Button
{
    public const float Height = 84;

    private const float Margin = 6;

    private readonly Shape ground = new() { Radius = 14 };
    private readonly Label text = new() { Style = TextRoles.DialogCell, Color = Palette.Ink };
    private readonly Label indexText = new() { Style = TextRoles.SmallLabel };
    private bool isCurrent;
    private int value;

    public ValueCell(int index, float width)
    {
        Size = ground.Size = (width, Height);
        text.Position = (Margin, 0);
        text.Size = (width - 2 * Margin, Height);
        indexText.Text = AppUtils.NumberText(index);
        indexText.Position = (width / 2, Height + 25);
        Object.AddAll([ground, text, indexText]);
        Value = 0;
        IsCurrent = false;
    }

    public int Value
    {
        get => value;
        set => text.Text = AppUtils.NumberText(this.value = value);
    }

    public bool IsCurrent
    {
        set
        {
            isCurrent = value;
            indexText.Color = value ? Palette.Ink : Palette.Index;
            OnStateChanged(State);
        }
    }

    protected override void OnStateChanged(ButtonState before) =>
        Hover.Tint(ground, isCurrent ? Palette.Look : ButtonStyle.Key.FillIn(State), State, before);
}
