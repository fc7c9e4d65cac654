namespace Merovane.App;

/// <summary>Opens the whole source file of the topic in the browser. It is seen where there is one.</summary>
public sealed class CodeRepositoryButton : UiButton
{
    public CodeRepositoryButton() => (Name, Style, Icon, Size) = ("Repository", ButtonStyle.Icon, "repository", (64, 64));

    private static string? Link => RepositoryLinks.Find(GameManager.Instance.Scene, AppPrefs.GetProgrammingLanguage());

    public void Refresh() => IsActive = WebLink.IsUsable(Link);

    protected override void OnClick()
    {
        base.OnClick();
        WebLink.Open(Link);
    }
}
