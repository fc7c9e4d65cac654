namespace Merovane.App;

/// <summary>
/// Draws the eye to a button when it appears: the ground changes a few times to a second colour and back.
/// It lies between the ground and all that stands on it, so the pointer can tint the ground meanwhile.
/// </summary>
public sealed class ButtonColorChanger : Shape
{
    public ButtonColorChanger() => Color = Palette.Look;

    /// <summary>The seconds that a change takes, there or back.</summary>
    public float DurationInSec { get; init; } = 0.5f;

    public int ChangeCount { get; init; } = 4;

    protected override void OnEnable()
    {
        Alpha = 0;
        Animations.InTurn(Enumerable.Repeat(this.FadeTo(1, DurationInSec).Then(this.FadeTo(0, DurationInSec)), ChangeCount)).Play();
    }
}
