using System.Numerics;

namespace Merovane.Engine;

/// <summary>How a look was drawn: if all of this is the same again, so are its pixels.</summary>
/// <param name="Version">Counts the changes of its object.</param>
/// <param name="Surroundings">Stands for what it shows of other objects.</param>
/// <param name="Clip">Nothing is seen of it outside.</param>
internal readonly record struct DrawnLook(Matrix3x2 Place, float Alpha, int Version, int Surroundings, Box Clip);
