using System.Numerics;

namespace Merovane.Engine;

/// <summary>How a look was drawn last: if nothing of this has changed, neither have its pixels.</summary>
/// <param name="Version">Counts the changes of its object.</param>
/// <param name="Surroundings">Stands for what it shows of other objects.</param>
/// <param name="Clip">Nothing is seen of it outside.</param>
/// <param name="Room">What was seen of its reach, on the stage.</param>
/// <param name="Picture">The number of the last picture that it was in.</param>
/// <param name="Order">Its place in the order there.</param>
internal readonly record struct DrawnLook(Matrix3x2 Place, float Alpha, int Version, int Surroundings, Box Clip, Box Room, int Picture, int Order);
