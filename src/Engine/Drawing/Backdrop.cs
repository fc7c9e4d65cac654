namespace Merovane.Engine;

/// <summary>The colour behind a scene, also in the bands beside the stage; the newest active one shows.</summary>
public sealed class Backdrop : Component
{
    public Color Color { get; init; } = Color.White;
}
