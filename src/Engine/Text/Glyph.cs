namespace Merovane.Engine;

/// <summary>One drawn sign: the character it begins with, how far it moves on, and its own shift; y down.</summary>
internal readonly record struct Glyph(ushort Id, int Index, int Run, float Advance, float X, float Y);
