namespace Merovane.App;

/// <summary>Explains a topic when its scene is asked to. Whoever starts the scene anew finds the pages where they were left.</summary>
public sealed class InfoPages(Func<IReadOnlyList<InfoTab>> create) : UiEventListener
{
    private IReadOnlyList<InfoTab>? tabs;

    protected override void OnInfo() =>
        GameManager.Instance.InfoDialog.ShowMultiPageDialog(tabs ??= create());

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (!GameManager.IsInitialized || !GameController.IsInitialized)
            return;
        if (GameController.Instance is { IsRestartClicked: true } or { IsRandomClicked: true })
            GameManager.Instance.InfoDialog.DestroyMultiPageDialogContentButKeepState();
        else
            GameManager.Instance.InfoDialog.DestroyMultiPageDialogContent();
    }
}
