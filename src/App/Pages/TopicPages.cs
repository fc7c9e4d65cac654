namespace Merovane.App;

/// <summary>
/// Explains a topic when its scene is asked to, and puts its code page where the menu opens it.
/// Whoever starts the scene anew finds the explanations where they were left.
/// </summary>
public sealed class TopicPages(Func<IReadOnlyList<InfoTab>> createInfo, CheckTheCodeContent code) : UiEventListener
{
    private IReadOnlyList<InfoTab>? tabs;

    protected override void OnCreate()
    {
        base.OnCreate();
        GameController.Instance.HasInfo = true;
        GameController.Instance.ScrollableCodeHost.Add(new CodePage(code));
        GameManager.Instance.DebugPanel.SetText("Attach to parent");
    }

    protected override void OnInfo() =>
        GameManager.Instance.InfoDialog.ShowMultiPageDialog(tabs ??= createInfo());

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (!GameManager.IsInitialized || !GameController.IsInitialized)
            return;
        if (GameController.Instance.IsRandomClicked || GameController.Instance.IsRestartClicked)
            GameManager.Instance.InfoDialog.DestroyMultiPageDialogContentButKeepState();
        else
            GameManager.Instance.InfoDialog.DestroyMultiPageDialogContent();
    }
}
