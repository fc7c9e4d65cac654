namespace Merovane.App.Topics.HashTable;

/// <summary>All elements above a slider that picks one of them. Those that are in the table recede.</summary>
public sealed class ElementSlider : Component, ISliderValueListener
{
    private const float Left = 52;
    private const float Width = 1166;
    private const float InsertedAlpha = 0.25f;

    private static readonly TextStyle ChosenStyle = TextRoles.Pointer with { IsBold = true };

    private readonly SliderWidget slider = new()
    {
        Position = (Left, 36), Size = (Width, 44), RoomAbove = 27, MaxValue = ChemicalElement.All.Count - 1, HasDots = true, HasValueText = false,
    };

    private readonly IReadOnlyList<Label> labels =
    [
        .. ChemicalElement.All.Select(static (element, i) => new Label
        {
            Name = element.Symbol, Text = element.Symbol, Style = TextRoles.Pointer, Position = (Left + Width * i / (ChemicalElement.All.Count - 1), 25),
        }),
    ];

    public ElementSlider()
    {
        slider.SliderWidgetValueChangeListener = this;
        Object.AddAll([slider, .. labels.Select(static label => label.Object)]);
    }

    /// <summary>Hears where the learner has moved the slider.</summary>
    public required Action<int> Moved { get; init; }

    public void Show(InsertionState state)
    {
        slider.SetValue(state.Position, notify: false);
        foreach (var (i, label) in labels.Index())
        {
            (label.Style, label.Color) = i == state.Position ? (ChosenStyle, Palette.Ink) : (TextRoles.Pointer, Palette.Label);
            label.FadeTo(state.Table.Contains(ChemicalElement.All[i]) ? InsertedAlpha : 1).Play();
        }
    }

    void ISliderValueListener.OnValueChanged(float value) => Moved((int)value);

    void ISliderValueListener.OnPointerUp() { }
}
