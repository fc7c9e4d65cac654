namespace Merovane.App;

/// <summary>Brings objects that are no part of its scene, but come when the scene starts and go when it ends.</summary>
public sealed class TemplatesManager : Component
{
    private readonly List<SceneObject> copies = [];

    public required IReadOnlyList<Func<SceneObject>> Templates { get; init; }

    protected override void OnFirstFrame() => copies.AddRange(Templates.Select(static create => World.Current.Root.Add(create())));

    protected override void OnDestroy()
    {
        foreach (var copy in copies)
            copy.Destroy();
    }
}
