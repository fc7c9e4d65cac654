namespace Merovane.App;

/// <summary>Explains a topic when its scene is asked to. Whoever starts the scene anew finds the pages where they were left.</summary>
public sealed class InfoPages(Func<IReadOnlyList<InfoTab>> create) : UiEventListener
{
    private IReadOnlyList<InfoTab>? tabs;

    /// <summary>Without it only a new example or new values keep the page.</summary>
    public bool KeepsPageAtRestart { get; init; } = true;

    protected override void OnCreate()
    {
        base.OnCreate();
        GameController.Instance.HasInfo = true;
    }

    protected override void OnInfo() =>
        GameManager.Instance.InfoDialog.ShowMultiPageDialog(tabs ??= create());

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (!GameManager.IsInitialized || !GameController.IsInitialized)
            return;
        if (GameController.Instance.IsRandomClicked || KeepsPageAtRestart && GameController.Instance.IsRestartClicked)
            GameManager.Instance.InfoDialog.DestroyMultiPageDialogContentButKeepState();
        else
            GameManager.Instance.InfoDialog.DestroyMultiPageDialogContent();
    }
}
