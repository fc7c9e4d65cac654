namespace Merovane.Engine;

/// <summary>A stretch of characters in one format.</summary>
internal readonly record struct TextSpan(int Start, int End, TextFormat Format);
