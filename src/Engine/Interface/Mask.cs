namespace Merovane.Engine;

/// <summary>Shows what lies below its object only inside the object's box.</summary>
public sealed class Mask : Component
{
    /// <summary>Lets the box go on to the edges of the window: below the stage a page would seem torn off, and beside it nobody could scroll it.</summary>
    internal bool ReachesOut { get; set; }

    internal Box Box => !ReachesOut ? Object.LocalBox
        : new(-Stage.Surroundings, 0, Object.Size.X + 2 * Stage.Surroundings, Object.Size.Y + Stage.Surroundings);
}
