namespace Merovane.App;

/// <summary>What stands around a topic: the way back and the title, the buttons beside it, the menu and the page with the code.</summary>
public sealed class TopicFrame : Component
{
    private const float FadeTime = 0.11f;

    private readonly GameController controller;
    private readonly CanvasGroup canvasGroup = new();
    private readonly TopPanelCanvas topPanel = new();
    private readonly SmallActionButton infoButton;
    private readonly GameMenuLayout gameMenu;
    private readonly StagePage codePage;
    private readonly CheckTheCodeHint codeHint;

    public TopicFrame(GameController controller)
    {
        this.controller = controller;
        gameMenu = new GameMenuLayout(controller);
        codePage = new StagePage("code_panel_title", Palette.CodeGround, CloseCode);
        codeHint = new CheckTheCodeHint(controller.OnMenuClicked);
        infoButton = FrameButton.Create("Info", "info", 1158, controller.OnInfoClicked);
        topPanel.SetBackButtonClickListener(controller.OnBackClicked);
        Object.Attach(new Canvas { Order = Layers.Frame });
        Object.Attach(canvasGroup);
        Object.AddAll([
            topPanel,
            FrameButton.Create("Menu", "menu", 1238, controller.OnMenuClicked),
            infoButton, ActivityButton,
            codeHint, gameMenu, codePage]);
        IsActive = false;
    }

    public SmallActionButton ActivityButton { get; } = FrameButton.Create("Activity", "activity", 1078);

    public SceneObject CodeHost => codePage.Content;

    public bool HasCode => CodeHost.Children.Count > 0;

    public bool IsCodeClosing => codePage.IsClosing;

    /// <summary>Comes in around a topic from the home screen.</summary>
    public void Show(Topic topic, Action done)
    {
        topPanel.SetTitle(TextLookup.GetPlain(topic.TitleKey!));
        infoButton.IsActive = controller.HasInfo;
        ActivityButton.IsActive = topic.HasActivityButton;
        canvasGroup.Alpha = 0;
        this.FadeTo(1, FadeTime)(done);
    }

    /// <summary>Forgets the topic it stood around. Nobody sees how its pages and its menu close.</summary>
    public void Leave()
    {
        codePage.Close();
        gameMenu.ResetClosed();
        codeHint.Hide();
        ActivityButton.Callback = null;
        IsActive = false;
    }

    public void OpenMenu()
    {
        codeHint.Dismiss();
        gameMenu.Open();
    }

    public void CloseMenu() => gameMenu.Close();

    public void OpenCode()
    {
        controller.Publish(UiEventType.CodeClicked);
        codePage.Open(() => controller.Publish(UiEventType.CheckCodeOpen));
        gameMenu.Close();
    }

    /// <summary>Points to the code, once in the learner's life.</summary>
    public void PointToCode()
    {
        if (HasCode)
            codeHint.Show(GameManager.Instance.CurrentTopic);
    }

    public void StopPointing() => codeHint.Hide();

    protected override void OnCreate()
    {
        if (!DataFactory.Instance.IsAllCacheEmpty())
            throw new InvalidOperationException("Value provider has a cache. It must be empty when we start GameController.");
    }

    private void CloseCode()
    {
        if (codePage.IsClosing)
            return;
        controller.Publish(UiEventType.CheckCodeClose);
        codePage.Close();
    }
}
