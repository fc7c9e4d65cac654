namespace Merovane.Engine;

/// <summary>Shows what lies below its object only inside the object's box.</summary>
public sealed class Mask : Component
{
    /// <summary>Has the box end with the window. In one that is higher than the stage, a page would seem torn off at the stage's edge.</summary>
    internal bool ReachesDown { get; set; }

    internal Box Box => ReachesDown ? Object.LocalBox with { Height = Object.Size.Y + Stage.Surroundings } : Object.LocalBox;
}
