namespace Merovane.App;

/// <summary>Lies between a node and the edges that end at it, so that none shines through a dimmed node.</summary>
public sealed class OpaqueLayer : Component
{
    protected override void OnCreate() => WorldPosition = WorldPosition.WithZ(0.05f);
}
