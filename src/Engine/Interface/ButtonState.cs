namespace Merovane.Engine;

/// <summary>What a control looks like at a moment.</summary>
public enum ButtonState
{
    Normal,
    Hovered,
    Pressed,
    Disabled
}
