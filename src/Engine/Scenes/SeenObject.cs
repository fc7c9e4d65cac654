namespace Merovane.Engine;

/// <summary>An object that is seen, and what all that it hangs below leaves of it.</summary>
/// <param name="Alpha">How much of it is seen when every group around it has faded it.</param>
/// <param name="Clip">The part of the stage in which the masks around it let it be seen.</param>
/// <param name="IsLeaving">It fades away with a group, and takes no clicks any more.</param>
/// <param name="Depth">On a scene the deeper one is drawn first.</param>
/// <param name="Order">Its place among those that are as deep.</param>
/// <param name="Below">How many of those that are drawn next hang below it. On a scene each stands for itself.</param>
internal readonly record struct SeenObject(SceneObject Object, float Alpha, Box Clip, bool IsLeaving, float Depth, int Order, int Below);
