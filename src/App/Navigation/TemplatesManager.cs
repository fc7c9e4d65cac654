namespace Merovane.App;

/// <summary>Brings objects that lie beside its scene. They come when the scene starts and go with it.</summary>
public sealed class TemplatesManager : Component
{
    public required IReadOnlyList<Func<SceneObject>> Templates { get; init; }

    protected override void OnFirstFrame() => World.Current.Root.AddAll(Templates.Select(static create => create()));
}
