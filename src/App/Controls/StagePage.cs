namespace Merovane.App;

/// <summary>A page over the whole stage with its own way back. The page appears first, then what it holds.</summary>
public sealed class StagePage : Component, IBackKeyTaker
{
    private const float FadeTime = 0.11f;

    private readonly AnimatedComponent fader;
    private readonly AnimatedComponent contentFader = new();
    private readonly TopPanelCanvas topPanel = new();
    private readonly string titleKey;
    private readonly Action onBackClicked;

    public StagePage(string titleKey, Color ground, Action onBackClicked)
    {
        this.titleKey = titleKey;
        this.onBackClicked = onBackClicked;
        Name = titleKey;
        fader = Object.Attach(new AnimatedComponent());
        topPanel.SetBackButtonClickListener(onBackClicked);
        Object.AddAll([new PageGround { Color = ground }, topPanel, contentFader]);
        IsActive = false;
    }

    public bool IsOpen { get; private set; }

    public bool IsClosing => IsActive && !IsOpen;

    public SceneObject Content => contentFader;

    public void Open(Action? done = null)
    {
        IsOpen = true;
        LoadTitle();
        contentFader.Alpha = 0;
        fader.Show(FadeTime, () =>
        {
            if (!IsOpen)
                return;
            done?.Invoke();
            contentFader.Show(FadeTime);
        });
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        World.Current.Pointer.IgnoreSecondClick();
        contentFader.Hide(FadeTime, () => fader.Hide(FadeTime));
    }

    public bool TakeBackKey()
    {
        onBackClicked();
        return true;
    }

    public void LoadTitle() => topPanel.SetTitle(TextLookup.GetPlain(titleKey));
}
