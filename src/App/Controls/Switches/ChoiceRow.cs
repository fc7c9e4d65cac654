namespace Merovane.App;

/// <summary>One of several choices below each other; the current one is bold and has a check mark.</summary>
public sealed class ChoiceRow : Toggle
{
    private const float Margin = 22;
    private const float CheckRoom = 62;

    private readonly Label label = new();
    private readonly Label note = new() { Style = TextRoles.Choice with { Size = 20 }, Color = Palette.Index };
    private readonly Picture check = new() { Size = (26, 26), Source = "Icons/apply", Tint = Palette.Blue, LineWidth = 8 };
    private readonly Shape ground = new() { Radius = 12, Color = Color.Transparent };

    public ChoiceRow() => Object.AddAll([ground, label, note, check]);

    /// <summary>Whether the current choice can be made again.</summary>
    public bool IsRepeatable { get; init; }

    public string Caption { get => label.Text; set => label.Text = value; }

    /// <summary>Says below the caption what the choice means.</summary>
    public string Note { get => note.Text; init => note.Text = value; }

    /// <summary>Shows what the choice looks like, before the check mark.</summary>
    public SceneObject? Sample
    {
        get;
        init
        {
            field = value;
            if (value is not null)
                Object.Add(value);
        }
    }

    protected override void OnEnable()
    {
        ground.Position = (8, 4);
        ground.Size = Size - (16, 8);
        var sample = Sample?.Size ?? default;
        Sample?.Position = (Size.X - CheckRoom - sample.X, (Size.Y - sample.Y) / 2);
        var noteHeight = Note == "" ? 0 : Size.Y / 2;
        label.Position = (Margin, noteHeight > 0 ? 5 : 0);
        label.Size = (Size.X - Margin - CheckRoom - sample.X, Size.Y - noteHeight);
        note.Position = (Margin, Size.Y - noteHeight - 5);
        note.Size = (label.Size.X, noteHeight);
        check.Position = (Size.X - 47, (Size.Y - check.Size.Y) / 2);
        OnSwitched();
    }

    /// <summary>A click on the current choice does not take it back.</summary>
    protected override void OnClick()
    {
        if (IsRepeatable)
            SetWithoutNotify(false);
        if (!IsOn)
            base.OnClick();
    }

    protected override void OnSwitched()
    {
        check.IsActive = IsOn;
        label.Style = TextRoles.Choice with { IsBold = IsOn };
        label.Color = IsOn ? Palette.Ink : Palette.Label;
        OnStateChanged(State);
    }

    protected override void OnStateChanged(ButtonState before) =>
        Hover.Tint(ground, IsOn && State == ButtonState.Normal ? Palette.Shelf : ButtonStyle.Secondary.FillIn(State), State, before);
}
