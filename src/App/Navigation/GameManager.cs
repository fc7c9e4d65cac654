namespace Merovane.App;

/// <summary>Opens, restarts and closes scenes on top of the home screen, and knows which topic has the stage.</summary>
/// <param name="first">Counts as the last topic before any has been opened.</param>
public sealed partial class GameManager(Topic first) : Singleton<GameManager>, IBackKeyTaker
{
    private readonly Stack<SceneRecord> sceneStack = [];

    public static string ApplicationVersion { get; } = typeof(GameManager).Assembly.GetName().Version!.ToString(3);

    /// <summary>Raised when a scene has come to the front, also when it has started anew, and when the home screen is back.</summary>
    public event Action? FrontChanged;

    /// <summary>The scene that has the stage to itself; none on the home screen.</summary>
    public SceneRecord? Front => sceneStack.TryPeek(out var front) ? front : null;

    /// <summary>The topic in front; on the home screen the one that was last.</summary>
    public Topic CurrentTopic { get; private set; } = first;

    public AlgorithmKind Scene => CurrentTopic.Kind;

    /// <summary>Opens the scene of a topic. Only parts of a lesson open on top of another one, whatever is clicked in a hurry.</summary>
    public void Open(Topic next, Action? onLoaded = null)
    {
        if (Front is not null && !(Front.IsOnStage && next.IsPartOfLesson))
            return;
        StringXmlLoader.Instance.FinishLoading();
        var scene = new SceneRecord(next);
        Load(scene, onLoaded);
        sceneStack.Push(scene);
        CurrentTopic = next;
    }

    public void StopCurrentScene() => Unload(_ => Close());

    /// <summary>Closes the scene in front and opens it again when it is gone.</summary>
    public void RestartCurrentScene() => Unload(scene => Load(scene));

    /// <summary>The last taker of the back key: with nothing open it ends the program.</summary>
    public bool TakeBackKey()
    {
        if (Front is not null)
            return false;
        AppLog.Info("Exit app");
        PlatformInfo.QuitApp();
        return true;
    }

    private void Load(SceneRecord scene, Action? onLoaded = null)
    {
        var name = scene.Topic.SceneName;
        var operation = World.Current.Scenes.Load(name) ?? throw new ArgumentException($"Scene cannot be loaded: {name}");
        operation.Completed += load =>
        {
            if (load.HasFailed)
            {
                Close();
                return;
            }
            scene.Arrive();
            FrontChanged?.Invoke();
            onLoaded?.Invoke();
        };
    }

    /// <summary>Takes the scene in front off the stage, unless it is still on its way in or already on its way out.</summary>
    private void Unload(Action<SceneRecord> then)
    {
        if (Front is not { IsOnStage: true } scene)
            return;
        var name = scene.Topic.SceneName;
        var operation = World.Current.Scenes.Unload(name) ?? throw new ArgumentException($"Scene cannot be unloaded: {name}");
        scene.End();
        operation.Completed += _ => then(scene);
    }

    private void Close()
    {
        sceneStack.Pop();
        if (Front is not null)
            CurrentTopic = Front.Topic;
        FrontChanged?.Invoke();
    }
}
