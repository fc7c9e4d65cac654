namespace Merovane.Engine;

/// <summary>
/// The scenes that can be loaded by name and the ones that are. The one loaded last has the stage to itself:
/// those below it are switched off and come back as they were.
/// </summary>
public sealed class SceneCatalogue(World world)
{
    private readonly Dictionary<string, Func<SceneObject>> builders = [];
    private readonly List<LoadedScene> loaded = [];
    private readonly Queue<Action> pending = [];

    /// <summary>A scene is on its way in or out.</summary>
    internal bool IsBusy => pending.Count > 0;

    /// <summary>The scene that has the stage; whatever comes beside it comes for it.</summary>
    internal SceneObject? Front { get; private set; }

    public void Add(string name, Func<SceneObject> build) => builders.Add(name, build);

    internal bool IsLoaded(string name) => Find(name) is not null;

    /// <summary>Loads the scene at the start of the next tick; null when no scene has this name.</summary>
    public SceneOperation? Load(string name) => builders.TryGetValue(name, out var build)
        ? Queue(() => Build(name, build))
        : null;

    /// <summary>Unloads the scene at the start of the next tick; null when it is not loaded.</summary>
    public SceneOperation? Unload(string name) => Find(name) is { } scene && loaded.Remove(scene)
        ? Queue(() => Remove(scene))
        : null;

    /// <summary>Puts something on the stage that outlives the scene in front.</summary>
    public void AddLasting(SceneObject thing)
    {
        var scene = Front;
        Front = null;
        world.Root.Add(thing);
        Front = scene;
    }

    /// <summary>A scene that is asked for when another has gone comes in the same tick: no picture lies between them.</summary>
    internal void RunPending()
    {
        while (pending.TryDequeue(out var work))
            world.Guard(work);
    }

    private LoadedScene? Find(string name) => loaded.Find(scene => scene.Root.Name == name);

    private SceneOperation Queue(Action work)
    {
        var operation = new SceneOperation();
        pending.Enqueue(() => operation.Run(work));
        return operation;
    }

    private void Build(string name, Func<SceneObject> build)
    {
        var root = build();
        root.Name = name;
        root.MarkAsScene();
        loaded.LastOrDefault()?.Cover();
        var scene = new LoadedScene(world, root);
        loaded.Add(scene);
        Front = root;
        try
        {
            world.Root.Add(root);
        }
        catch
        {
            loaded.Remove(scene);
            Remove(scene);
            throw;
        }
    }

    private void Remove(LoadedScene scene)
    {
        scene.Destroy();
        var below = loaded.LastOrDefault();
        Front = below?.Root;
        below?.Uncover();
    }
}
