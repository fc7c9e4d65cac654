namespace Merovane.App;

/// <summary>The bookmark that names a side panel.</summary>
public sealed record BookmarkStyle(Color Color, string Text);
