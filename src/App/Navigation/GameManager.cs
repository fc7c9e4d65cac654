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

    /// <summary>A scene is on its way in or out: whoever asks for another change meanwhile is not heard.</summary>
    public bool IsSceneChanging { get; private set; }

    public AlgorithmKind Scene => CurrentTopic.Kind;

    /// <summary>Opens the scene of a topic. Only parts of a lesson open on top of another one, whatever is clicked in a hurry.</summary>
    public void Open(Topic next, Action? onLoaded = null)
    {
        if (IsSceneChanging || (Front is not null && !next.IsPartOfLesson))
            return;
        StringXmlLoader.Instance.FinishLoading();
        Load(new SceneRecord(next), onLoaded);
    }

    public void StopCurrentScene()
    {
        if (!IsSceneChanging)
            Unload(Close);
    }

    /// <summary>Closes the scene in front and opens it again when it is gone.</summary>
    public void RestartCurrentScene()
    {
        if (!IsSceneChanging)
            Unload(() => Load(sceneStack.Pop(), null));
    }

    /// <summary>The last taker of the back key: with nothing open it ends the program.</summary>
    public bool TakeBackKey()
    {
        if (Front is not null)
            return false;
        AppLog.Info("Exit app");
        PlatformInfo.QuitApp();
        return true;
    }

    private void Load(SceneRecord record, Action? onLoaded)
    {
        IsSceneChanging = false;
        var operation = World.Current.Scenes.Load(record.Topic.SceneName)
            ?? throw new ArgumentException($"Scene cannot be loaded: {record.Topic.SceneName}");
        IsSceneChanging = true;
        CurrentTopic = record.Topic;
        sceneStack.Push(record);
        operation.Completed += load =>
        {
            if (load.HasFailed)
            {
                Close();
                return;
            }
            IsSceneChanging = false;
            FrontChanged?.Invoke();
            onLoaded?.Invoke();
        };
    }

    private void Unload(Action then)
    {
        var name = Front!.Topic.SceneName;
        var operation = World.Current.Scenes.Unload(name) ?? throw new ArgumentException($"Scene cannot be unloaded: {name}");
        IsSceneChanging = true;
        Front.End();
        operation.Completed += _ => then();
    }

    private void Close()
    {
        sceneStack.Pop();
        IsSceneChanging = false;
        if (Front is not null)
            CurrentTopic = Front.Topic;
        FrontChanged?.Invoke();
    }
}
