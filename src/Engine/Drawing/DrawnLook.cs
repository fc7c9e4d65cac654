using System.Numerics;

namespace Merovane.Engine;

/// <summary>How a look was drawn: if all of this is the same again, so are its pixels.</summary>
/// <param name="Below">The look that was drawn before it.</param>
/// <param name="Picture">The number of the picture that it was in.</param>
internal readonly record struct DrawnLook(Matrix3x2 Place, float Alpha, int Version, Box Room, Renderer? Below, bool IsInterface, int Picture);
