namespace Merovane.App.Topics.SearchTrees;

/// <summary>Picks a key: a slider with a button at each end for one step less or more.</summary>
public sealed class KeySlider : Component, ISliderValueListener
{
    private const float Middle = 58;

    private readonly SliderWidget slider = new()
    {
        Position = (234, Middle - 22), Size = (722, 44),
        MaxValue = TreeModel.MaxKey, MinLabel = "0", MaxLabel = AppUtils.NumberText(TreeModel.MaxKey),
    };

    public KeySlider()
    {
        slider.SliderWidgetValueChangeListener = this;
        Object.AddAll([slider, CreateButton("minus", 168, -1), CreateButton("plus", 1034, 1)]);
    }

    /// <summary>Hears a key, and whether the learner has let go of the slider.</summary>
    public Action<int, bool>? KeyChosen { get; set; }

    public int Key { get => slider.GetValue(); set => slider.SetValue(value, notify: false); }

    void ISliderValueListener.OnValueChanged(float value) => KeyChosen?.Invoke((int)value, false);

    void ISliderValueListener.OnPointerUp() => KeyChosen?.Invoke(Key, true);

    private SmallActionButton CreateButton(string icon, float x, int by) => new()
    {
        Name = icon, Style = ButtonStyle.Key, Icon = icon, Position = (x - 22, Middle - 22), Size = (44, 44),
        Callback = () => KeyChosen?.Invoke(Math.Clamp(Key + by, 0, TreeModel.MaxKey), true),
    };
}
