namespace Merovane.App;

/// <summary>Stands between the learner and the scene in front: it tells the scene when it may start and what the learner does.</summary>
public sealed class GameController : Singleton<GameController>, IBackKeyTaker
{
    private readonly SceneObject board = new("Board") { Components = [new Backdrop { Color = Palette.Board }], IsActive = false };
    private readonly TopicFrame frame;

    public GameController()
    {
        frame = new TopicFrame(this);
        Object.AddAll([board, frame, new Canvas { Order = Layers.Hint, Children = [HintPanel] }]);
    }

    /// <summary>Tells the scene in front what the learner does.</summary>
    public event Action<UiEventType>? UiEvent
    {
        add => Front?.UiEvent += value;
        remove => Front?.UiEvent -= value;
    }

    /// <summary>What was said last since the scene came.</summary>
    public UiEventType LastUiState => Front?.LastUiEvent ?? UiEventType.Null;

    /// <summary>Back is the scene's own affair, where it would otherwise close the scene.</summary>
    public bool InterceptsBack { get => Front is { InterceptsBack: true }; set => Front?.InterceptsBack = value; }

    /// <summary>The scene has pages that explain it, and the frame a button for them.</summary>
    public bool HasInfo { get => Front is { HasInfo: true }; set => Front?.HasInfo = value; }

    /// <summary>What a scene leaves to its own next start; forgotten when it closes.</summary>
    public object? SharedBetweenScenesNotDestroyableObject { get => Front?.LeftForNextStart; set => Front?.LeftForNextStart = value; }

    /// <summary>The learner wants new random values: true until the scene has started with them.</summary>
    public bool IsRandomClicked => Front is { NextStart: UiEventType.Random };

    /// <summary>The learner starts anew: true until the scene has.</summary>
    public bool IsRestartClicked => Front is { NextStart: UiEventType.Ready };

    /// <summary>Seen in the topics that have a use for it; their scenes say what it does.</summary>
    public SmallActionButton ActivityButton => frame.ActivityButton;

    public HintPanel HintPanel { get; } = new();

    /// <summary>Here a scene puts its code; a scene that has none gets no entry for it in the menu.</summary>
    public SceneObject ScrollableCodeHost => frame.CodeHost;

    public bool HasCode => frame.HasCode;

    private static SceneRecord? Front => GameManager.Instance?.Front;

    private static bool IsSceneListening => Front is { IsListening: true };

    public void OnNextClicked() => Publish(UiEventType.Next);

    public void OnUndoClicked()
    {
        frame.StopPointing();
        Publish(UiEventType.Undo);
    }

    public void OnInfoClicked() => Publish(UiEventType.Info);

    public void OnManual() => PublishFromMenu(UiEventType.Manual);

    public void OnExamples() => PublishFromMenu(UiEventType.Examples);

    public void OnSettings() => PublishFromMenu(UiEventType.Settings);

    public void OnMenuClicked()
    {
        if (IsSceneListening)
            frame.OpenMenu();
    }

    public void OnCheckTheCode() => frame.OpenCode();

    public void ShowCheckTheCodeHint() => frame.PointToCode();

    public void OnBackClicked()
    {
        if (!IsSceneListening || frame.IsCodeClosing)
            return;
        var isIntercept = InterceptsBack;
        Publish(UiEventType.Back);
        if (!isIntercept)
            GameManager.Instance.StopCurrentScene();
    }

    public void OnRestart() => StartAnew(UiEventType.Ready);

    public void OnClear() => OnRestart();

    public void OnRandom() => StartAnew(UiEventType.Random);

    /// <summary>Scenes hear nothing before they have started nor after they were told to end.</summary>
    public void Publish(UiEventType kind) => Front?.Tell(kind);

    public bool TakeBackKey()
    {
        OnBackClicked();
        return Front is not null;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameManager.Instance.FrontChanged += OnFrontChanged;
    }

    private void PublishFromMenu(UiEventType kind)
    {
        Publish(kind);
        frame.CloseMenu();
    }

    private void StartAnew(UiEventType how)
    {
        if (!IsSceneListening)
            return;
        Front!.NextStart = how;
        // New values are no news before the scene has them.
        if (how == UiEventType.Ready)
            Publish(UiEventType.Restart);
        frame.StopPointing();
        frame.CloseMenu();
        GameManager.Instance.RestartCurrentScene();
    }

    private void OnFrontChanged()
    {
        HintPanel.IsActive = false;
        board.IsActive = Front is not null;
        if (Front is { } scene)
            Surround(scene);
        else
            GoHome();
    }

    private void GoHome()
    {
        frame.Leave();
        DataFactory.Instance.ClearAllCache();
    }

    /// <summary>A scene starts as soon as its frame is there; one that was only covered for a time goes on.</summary>
    private void Surround(SceneRecord scene)
    {
        var wasFrameSeen = frame.IsActive;
        frame.IsActive = !scene.Topic.BringsFrame;
        if (scene.IsListening)
            return;
        if (wasFrameSeen || scene.Topic.BringsFrame)
            scene.Begin();
        else
            frame.Show(scene.Topic, () =>
            {
                if (Front == scene && !scene.IsListening)
                    scene.Begin();
            });
    }
}
