namespace Merovane.App;

/// <summary>A tab of the info dialog and its pages in their order.</summary>
public sealed record InfoTab(string Name, params IReadOnlyList<SceneObject> Pages);
