namespace Merovane.App;

/// <summary>The look of a node nobody has been to.</summary>
public sealed class NodeDefaultSprite : ItemSprite
{
    protected override void OnCreate() => SetZ(0);
}
