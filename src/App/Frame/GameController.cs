namespace Merovane.App;

/// <summary>
/// The frame around every topic. It turns what the learner does into the events that scenes listen to,
/// tells a scene when it may start, and keeps what one scene leaves to the next.
/// </summary>
public sealed class GameController : Singleton<GameController>, IBackKeyTaker
{
    private const float FadeSpeed = 3;

    private readonly CanvasGroup canvasGroup = new();
    private readonly GameStateListener gameStateListener;
    private readonly TopPanelCanvas topPanel = new();
    private readonly SmallActionButton infoButton;
    private readonly GameMenuLayout gameMenu;
    private readonly StagePage checkTheCodePanel;
    private readonly CheckTheCodeHint checkTheCodeHint;
    private bool isSceneReady;

    public GameController()
    {
        gameStateListener = new GameStateListener(ShowForScene, HideForMenu, OnSceneReloaded);
        gameMenu = new GameMenuLayout(this);
        checkTheCodePanel = new StagePage("code_panel_title", Palette.CodeGround, OnCheckTheCodeBackClicked);
        checkTheCodeHint = new CheckTheCodeHint(OnMenuClicked);
        infoButton = FrameButton.Create("Info", "info", 1158, OnInfoClicked);
        topPanel.SetBackButtonClickListener(OnBackClicked);
        Object.Attach(new Canvas { Order = Layers.Frame });
        Object.Attach(new Backdrop { Color = Palette.Board });
        Object.Attach(canvasGroup);
        Object.AddAll([
            topPanel,
            FrameButton.Create("Menu", "menu", 1238, OnMenuClicked),
            infoButton, ActivityButton,
            checkTheCodeHint, checkTheCodePanel, gameMenu]);
    }

    public event Action<UiEventType>? UiEvent;

    /// <summary>What was said last since the scene came.</summary>
    public UiEventType LastUiState { get; private set; }

    /// <summary>What a scene leaves to the next start of a scene; forgotten on the way home.</summary>
    public object? SharedBetweenScenesNotDestroyableObject { get; set; }

    /// <summary>The learner wants new random values: true until the scene has started with them.</summary>
    public bool IsRandomClicked { get; private set; }

    /// <summary>The learner starts anew: true until the scene has.</summary>
    public bool IsRestartClicked { get; private set; }

    /// <summary>Seen in the topics that have a use for it; their scenes say what it does.</summary>
    public SmallActionButton ActivityButton { get; } = FrameButton.Create("Activity", "activity", 1078);

    public HintPanel HintPanel { get; } = new();

    /// <summary>Here a scene puts its code; a scene that has none gets no entry for it in the menu.</summary>
    public SceneObject ScrollableCodeHost => checkTheCodePanel.Content;

    public bool HasCode => ScrollableCodeHost.Children.Count > 0;

    private bool CanLeaveScene => isSceneReady && !GameManager.Instance.IsSceneChanging;

    public void OnNextClicked() => Publish(UiEventType.Next);

    public void OnUndoClicked() => Publish(UiEventType.Undo);

    public void OnInfoClicked() => Publish(UiEventType.Info);

    public void OnManual() => PublishFromMenu(UiEventType.Manual);

    public void OnExamples() => PublishFromMenu(UiEventType.Examples);

    public void OnSettings() => PublishFromMenu(UiEventType.Settings);

    public void OnMenuClicked()
    {
        if (!isSceneReady || gameMenu.IsOpen)
            return;
        checkTheCodeHint.Dismiss();
        gameMenu.Open();
    }

    public void OnBackClicked()
    {
        if (!CanLeaveScene || checkTheCodePanel.IsClosing)
            return;
        var isIntercept = BackButtonInterceptor.Instance.IsIntercept;
        Publish(UiEventType.Back);
        if (isIntercept)
            return;
        isSceneReady = false;
        DataFactory.Instance.ClearAllCache();
        GameManager.Instance.StopCurrentScene();
    }

    public void OnRestart()
    {
        if (!CanLeaveScene)
            return;
        IsRestartClicked = true;
        Publish(UiEventType.Restart);
        ReloadScene();
    }

    public void OnClear() => OnRestart();

    public void OnRandom()
    {
        if (!CanLeaveScene)
            return;
        IsRandomClicked = true;
        ReloadScene();
    }

    public void OnCheckTheCode()
    {
        Publish(UiEventType.CodeClicked);
        checkTheCodePanel.Open(() => Publish(UiEventType.CheckCodeOpen));
        gameMenu.Close();
    }

    public void OnCheckTheCodeBackClicked()
    {
        if (checkTheCodePanel.IsClosing)
            return;
        Publish(UiEventType.CheckCodeClose);
        checkTheCodePanel.Close();
    }

    /// <summary>Points to the code, once in the learner's life.</summary>
    public void ShowCheckTheCodeHint()
    {
        if (HasCode)
            checkTheCodeHint.Show();
    }

    public bool TakeBackKey()
    {
        OnBackClicked();
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        World.Current.Root.Add(new Canvas { Order = Layers.Hint, Children = [HintPanel] });
        gameStateListener.Subscribe();
    }

    protected override void OnFirstFrame()
    {
        if (!DataFactory.Instance.IsAllCacheEmpty())
            throw new InvalidOperationException("Value provider has a cache. It must be empty when we start GameController.");
    }

    protected override void OnDisable() => SharedBetweenScenesNotDestroyableObject = null;

    protected override void OnDestroy()
    {
        gameStateListener.Unsubscribe();
        base.OnDestroy();
    }

    /// <summary>Scenes hear nothing before they have started nor after they were told to end.</summary>
    private void Publish(UiEventType kind)
    {
        if (!isSceneReady)
            return;
        LastUiState = kind;
        UiEvent?.Invoke(kind);
    }

    private void PublishFromMenu(UiEventType kind)
    {
        Publish(kind);
        gameMenu.Close();
    }

    private void ReloadScene()
    {
        isSceneReady = false;
        gameMenu.Close();
        GameManager.Instance.RestartCurrentScene();
    }

    private void ShowForScene()
    {
        var topic = GameManager.Instance.CurrentTopic;
        topPanel.SetTitle(TextLookup.GetPlain(topic.TitleKey!));
        infoButton.IsActive = topic.Card is not null;
        ActivityButton.IsActive = topic.HasActivityButton;
        IsActive = true;
        Tweens.FadeCanvasGroupAtSpeed(canvasGroup, 0, 1, FadeSpeed, () =>
        {
            if (IsActive)
                Announce(UiEventType.Ready);
        });
    }

    private void HideForMenu()
    {
        ResetSceneState();
        // Still set when a scene could not start anew.
        (IsRandomClicked, IsRestartClicked) = (false, false);
        gameMenu.ResetClosed();
        checkTheCodeHint.ResetHidden();
        ActivityButton.Callback = null;
        IsActive = false;
    }

    private void OnSceneReloaded()
    {
        ResetSceneState();
        try
        {
            Announce(IsRandomClicked ? UiEventType.Random : UiEventType.Ready);
        }
        finally
        {
            (IsRandomClicked, IsRestartClicked) = (false, false);
        }
    }

    private void Announce(UiEventType kind)
    {
        isSceneReady = true;
        Publish(kind);
    }

    private void ResetSceneState()
    {
        isSceneReady = false;
        LastUiState = UiEventType.Null;
        HintPanel.IsActive = false;
        checkTheCodePanel.ResetClosed();
    }
}
