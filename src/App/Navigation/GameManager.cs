namespace Merovane.App;

/// <summary>Opens, restarts and closes scenes on top of the home screen, and knows which topic has the stage.</summary>
public sealed partial class GameManager : Singleton<GameManager>, IBackKeyTaker
{
    private readonly Stack<SceneRecord> sceneStack = [];
    private GameState state;

    public static string ApplicationVersion { get; } = typeof(GameManager).Assembly.GetName().Version!.ToString(3);

    /// <summary>Raised with the state before and the state now, also when a topic starts anew.</summary>
    public event Action<GameState, GameState>? GameStateChanged;

    /// <summary>The topic in front; on the home screen the one that was last.</summary>
    public Topic CurrentTopic { get; private set; } = TopicTable.Get(AlgorithmKind.BubbleSort);

    /// <summary>A scene is on its way in or out: whoever asks for another change meanwhile is not heard.</summary>
    public bool IsSceneChanging { get; private set; }

    public AlgorithmKind Scene => CurrentTopic.Kind;

    public TreeKind BinaryTreeScene => CurrentTopic.Tree;

    /// <summary>Opens the scene of a topic. Only parts of a lesson open on top of another one, whatever is clicked in a hurry.</summary>
    public void Open(Topic next, Action? onLoaded = null)
    {
        if (IsSceneChanging || (sceneStack.Count > 0 && !next.IsPartOfLesson))
            return;
        StringXmlLoader.Instance.FinishLoading();
        LoadSceneAdditive(new SceneRecord(next, next.SwitchesGameState), onLoaded);
    }

    public void StopCurrentScene()
    {
        if (!IsSceneChanging)
            UnloadTopScene(OnSceneClosed);
    }

    /// <summary>Closes the scene in front and opens it again when it is gone.</summary>
    public void RestartCurrentScene()
    {
        if (!IsSceneChanging)
            UnloadTopScene(record => LoadSceneAdditive(record with { SwitchesGameState = true }, null));
    }

    /// <summary>The last taker of the back key: with nothing open it ends the program.</summary>
    public bool TakeBackKey()
    {
        if (sceneStack.Count > 0 || IsSceneChanging)
            return false;
        AppLog.Info("Exit app");
        PlatformInfo.QuitApp();
        return true;
    }

    protected override void OnFirstFrame() => SetGameState(GameState.Menu);

    private void SetGameState(GameState next)
    {
        var before = state;
        state = next;
        GameStateChanged?.Invoke(before, next);
    }

    private void LoadSceneAdditive(SceneRecord record, Action? onLoaded)
    {
        IsSceneChanging = false;
        var operation = World.Current.Scenes.Load(record.SceneName)
            ?? throw new ArgumentException($"Scene cannot be loaded: {record.SceneName}");
        IsSceneChanging = true;
        CurrentTopic = record.Topic;
        sceneStack.Push(record);
        operation.Completed += load =>
        {
            IsSceneChanging = false;
            if (load.HasFailed)
            {
                sceneStack.Pop();
                OnSceneClosed(record);
                return;
            }
            if (record.SwitchesGameState)
                SetGameState(GameState.Game);
            onLoaded?.Invoke();
        };
    }

    private void UnloadTopScene(Action<SceneRecord> onUnloaded)
    {
        var record = sceneStack.Peek();
        var operation = World.Current.Scenes.Unload(record.SceneName)
            ?? throw new ArgumentException($"Scene cannot be unloaded: {record.SceneName}");
        IsSceneChanging = true;
        sceneStack.Pop();
        operation.Completed += _ => onUnloaded(record);
    }

    private void OnSceneClosed(SceneRecord record)
    {
        IsSceneChanging = false;
        if (sceneStack.TryPeek(out var below))
            CurrentTopic = below.Topic;
        if (record.SwitchesGameState || !record.Topic.IsPartOfLesson)
            SetGameState(GameState.Menu);
    }
}
