namespace Merovane.Engine;

/// <summary>The scenes that can be loaded by name, on top of each other, and the ones that are.</summary>
public sealed class SceneCatalogue(World world)
{
    private readonly Dictionary<string, Func<SceneObject>> builders = [];
    private readonly Dictionary<string, SceneObject> loaded = [];
    private readonly Queue<Action> pending = [];

    internal bool IsBusy => pending.Count > 0;

    public void Add(string name, Func<SceneObject> build) => builders.Add(name, build);

    public bool IsLoaded(string name) => loaded.ContainsKey(name);

    /// <summary>Loads the scene at the start of the next tick; null when no scene has this name.</summary>
    public SceneOperation? Load(string name) => builders.TryGetValue(name, out var build)
        ? Queue(() => Build(name, build))
        : null;

    /// <summary>Unloads the scene at the start of the next tick; null when it is not loaded.</summary>
    public SceneOperation? Unload(string name) => loaded.Remove(name, out var scene)
        ? Queue(() => Remove(scene))
        : null;

    /// <summary>A scene that is asked for when another has gone comes in the same tick: no picture lies between them.</summary>
    internal void RunPending()
    {
        while (pending.TryDequeue(out var work))
            world.Guard(work);
    }

    private SceneOperation Queue(Action work)
    {
        var operation = new SceneOperation();
        pending.Enqueue(() => operation.Run(work));
        return operation;
    }

    private void Build(string name, Func<SceneObject> build)
    {
        var scene = build();
        scene.Name = name;
        scene.MarkAsScene();
        loaded[name] = scene;
        try
        {
            world.Root.Add(scene);
        }
        catch
        {
            loaded.Remove(name);
            Remove(scene);
            throw;
        }
    }

    /// <summary>What the scene has put elsewhere, on a shared canvas for example, goes with it.</summary>
    private void Remove(SceneObject scene)
    {
        world.Film = null;
        scene.Destroy();
        foreach (var stray in Strays(world.Root, scene).ToList())
            stray.Destroy();
    }

    private static IEnumerable<SceneObject> Strays(SceneObject root, SceneObject scene) => root.Children
        .SelectMany(child => child.Scene == scene ? [child] : Strays(child, scene));
}
