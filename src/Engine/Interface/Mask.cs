namespace Merovane.Engine;

/// <summary>Shows what lies below its object only inside the object's box.</summary>
public sealed class Mask : Component
{
    /// <summary>Has the box end with the window: at the stage's edge a page would seem torn off in a higher one, and not scroll beside it in a wider one.</summary>
    internal bool ReachesOut { get; set; }

    internal Box Box => !ReachesOut ? Object.LocalBox
        : new(-Stage.Surroundings, 0, Object.Size.X + 2 * Stage.Surroundings, Object.Size.Y + Stage.Surroundings);
}
