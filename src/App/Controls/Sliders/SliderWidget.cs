namespace Merovane.App;

/// <summary>
/// Picks a whole number along a line. The value stands above the handle, as a number or by its own label;
/// its object's box is the line with room for the finger above and below.
/// </summary>
public sealed class SliderWidget : Component
{
    private const float MarkerFadeTime = 0.17f;
    private const float TextHeight = 33;
    private const float MarkerHeight = 22;
    private const float EndGap = 24;

    private readonly SliderTrack slider = new();
    private readonly Label valueText = new() { Style = TextRoles.Pointer, Color = Palette.Ink };
    private readonly Label leftLabel = new() { Style = TextRoles.SmallLabel with { Align = HorizontalAlign.Right }, Color = Palette.Label };
    private readonly Label rightLabel = new() { Style = TextRoles.SmallLabel with { Align = HorizontalAlign.Left }, Color = Palette.Label };
    private readonly PointerPill marker = new() { PointsDown = true, Alpha = 0 };

    public SliderWidget() => Object.AddAll([slider, leftLabel, rightLabel, valueText, marker]);

    public int MinValue { get => slider.MinValue; init => slider.MinValue = value; }

    public int MaxValue { get => slider.MaxValue; init => slider.MaxValue = value; }

    public int StartValue { get; init; }

    /// <summary>A label for every value, from 0 to the largest; without them values are numbers.</summary>
    public IReadOnlyList<string> MarkerLabels { get; set; } = [];

    public string MinLabel { get => leftLabel.Text; init => leftLabel.Text = value; }

    public string MaxLabel { get => rightLabel.Text; init => rightLabel.Text = value; }

    /// <summary>Shows the value on a marker above the handle while that is pressed.</summary>
    public bool ShowMarker { get; init; }

    /// <summary>Whether the value text changes along while the handle is pressed; otherwise it is away until the release.</summary>
    public bool ShowCurrentValue { get; init; } = true;

    /// <summary>Whether there is a value text at all.</summary>
    public bool HasValueText { get => valueText.IsActive; init => valueText.IsActive = value; }

    /// <summary>Marks the place of every value on the line.</summary>
    public bool HasDots { get => slider.HasDots; init => slider.HasDots = value; }

    /// <summary>How far above its box there are names of its values that can be clicked.</summary>
    public float RoomAbove { init => slider.RoomAbove = value; }

    public ISliderValueListener? SliderWidgetValueChangeListener { get; set; }

    public int GetValue() => slider.Value;

    public int GetMin() => MinValue;

    public int GetMax() => MaxValue;

    public int GetStartValue() => StartValue;

    /// <summary>Moves the left end, which shows its number from now on. A value beyond it comes along.</summary>
    public void SetMin(int value)
    {
        slider.MinValue = value;
        leftLabel.Text = AppUtils.NumberText(value);
        PlaceTexts();
    }

    /// <summary>Moves the right end, which shows its number from now on. A value beyond it comes along.</summary>
    public void SetMax(int value)
    {
        slider.MaxValue = value;
        rightLabel.Text = AppUtils.NumberText(value);
        PlaceTexts();
    }

    public void Interactable() => slider.IsInteractable = true;

    public void UnInteractable() => slider.IsInteractable = false;

    public void SetValue(int value, bool notify)
    {
        var listener = SliderWidgetValueChangeListener;
        if (!notify)
            SliderWidgetValueChangeListener = null;
        slider.Value = value;
        SliderWidgetValueChangeListener = listener;
    }

    /// <summary>Goes back to the start without telling anybody. The value is a plain number until it changes again, even if it has a label.</summary>
    public void ResetState()
    {
        SetValue(StartValue, notify: false);
        UpdateMarkerText();
        valueText.Text = AppUtils.NumberText(GetValue());
    }

    /// <summary>The place of a value from the left end of the line, for what stands above it.</summary>
    public float PlaceOf(int value) => slider.PlaceOf(value);

    public void UpdateValueText() => valueText.Text = TextOf(GetValue());

    public void UpdateMarkerText() => marker.Text = TextOf(StartValue);

    /// <summary>Shakes the handle; it waits to be moved.</summary>
    public void StartShaking(Action? done = null) => slider.Handle.StartShaking(done);

    protected override void OnCreate()
    {
        slider.Value = StartValue;
        slider.ValueChanged += OnSliderValueChanged;
        slider.Pressed += OnPointerDown;
        slider.Released += OnPointerUp;
        UpdateValueText();
        UpdateMarkerText();
    }

    protected override void OnEnable()
    {
        slider.Size = Size;
        leftLabel.Position = (-EndGap, Size.Y / 2);
        rightLabel.Position = (Size.X + EndGap, Size.Y / 2);
        PlaceTexts();
    }

    private string TextOf(int value) => MarkerLabels.Count > 0 ? MarkerLabels[value] : AppUtils.NumberText(value);

    private void OnSliderValueChanged(int value)
    {
        PlaceTexts();
        marker.Text = TextOf(value);
        if (ShowCurrentValue)
            UpdateValueText();
        SliderWidgetValueChangeListener?.OnValueChanged(value);
    }

    private void OnPointerDown()
    {
        if (ShowMarker)
            marker.FadeTo(1, MarkerFadeTime).Play();
        if (!ShowCurrentValue)
            valueText.Text = "";
    }

    private void OnPointerUp()
    {
        if (ShowMarker)
            marker.FadeTo(0, MarkerFadeTime).Play();
        if (!ShowCurrentValue)
            UpdateValueText();
        SliderWidgetValueChangeListener?.OnPointerUp();
    }

    private void PlaceTexts()
    {
        valueText.Position = (PlaceOf(GetValue()), Size.Y / 2 - TextHeight);
        marker.Position = (PlaceOf(GetValue()), Size.Y / 2 - MarkerHeight);
    }
}
