namespace Merovane.App;

/// <summary>
/// The frame around every topic. It turns what the learner does into the events that scenes listen to,
/// tells a scene when it may start, and keeps what one scene leaves to the next.
/// </summary>
public sealed class GameController : Singleton<GameController>, IBackKeyTaker
{
    private const float FadeSpeed = 3;

    private readonly CanvasGroup canvasGroup;
    private readonly GameStateListener gameStateListener;
    private bool isSceneReady;

    public GameController()
    {
        Object.Attach(new Canvas { Order = 10 });
        Object.Attach(new Backdrop { Color = Palette.Board });
        canvasGroup = Object.Attach(new CanvasGroup());
        gameStateListener = new GameStateListener(ShowForScene, HideForMenu, OnSceneReloaded);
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

    public void OnNextClicked() => Publish(UiEventType.Next);

    public void OnUndoClicked() => Publish(UiEventType.Undo);

    public void OnBackClicked()
    {
        if (!isSceneReady)
            return;
        var isIntercept = BackButtonInterceptor.Instance.IsIntercept;
        Publish(UiEventType.Back);
        if (isIntercept)
            return;
        isSceneReady = false;
        GameManager.Instance.StopCurrentScene();
    }

    public void OnRestart()
    {
        if (!isSceneReady)
            return;
        IsRestartClicked = true;
        Publish(UiEventType.Restart);
        ReloadScene();
    }

    public void OnRandom()
    {
        if (!isSceneReady)
            return;
        IsRandomClicked = true;
        ReloadScene();
    }

    public bool TakeBackKey()
    {
        OnBackClicked();
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        gameStateListener.Subscribe();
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

    private void ReloadScene()
    {
        isSceneReady = false;
        GameManager.Instance.RestartCurrentScene();
    }

    private void ShowForScene()
    {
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
            IsRandomClicked = false;
            IsRestartClicked = false;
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
    }
}
