namespace Merovane.App;

/// <summary>A look of a node that has been visited or tried.</summary>
public sealed class NodeVisitedSprite : ItemSprite
{
    protected override void OnCreate() => SetZ(0);
}
