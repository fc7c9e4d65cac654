namespace Merovane.Engine;

/// <summary>Fades its object and all below it as one picture.</summary>
public sealed class CanvasGroup : Component
{
    public CanvasGroup() => Opacity = new Opacity(this);

    public Opacity Opacity { get; }

    public float Alpha { get => Opacity.Value; set => Opacity.Value = value; }
}
