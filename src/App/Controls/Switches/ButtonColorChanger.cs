namespace Merovane.App;

/// <summary>Draws the eye to a button: its ground changes to another colour and back a few times when the scene starts.</summary>
public sealed class ButtonColorChanger : Component
{
    public required UiButton TargetButton { get; init; }

    public float DurationInSec { get; init; } = 0.5f;

    public int ChangeCount { get; init; } = 4;

    /// <summary>The colour at rest.</summary>
    public required Color Color1 { get; init; }

    public required Color Color2 { get; init; }

    public bool IsColorChangingOnStart { get; init; }

    protected override void OnEnable() => TargetButton.Ground.Color = Color1;

    protected override void OnFirstFrame()
    {
        if (IsColorChangingOnStart)
            Animations.InTurn(Enumerable.Repeat(Tint(Color2).Then(Tint(Color1)), ChangeCount).ToArray())(() => { });
    }

    private Animation Tint(Color color) => TargetButton.Ground.TintTo(color, DurationInSec);
}
