namespace Merovane.App;

/// <summary>Hears the slider of a scene.</summary>
public interface ISliderValueListener
{
    void OnValueChanged(float value);

    void OnPointerUp();
}
