namespace Merovane.App;

/// <summary>The home screen: the cards of all topics, the options menu and the documents behind it.</summary>
public sealed class LaunchScreenManager : Singleton<LaunchScreenManager>
{
    private const string AppVersionKey = "AppVersionKey";

    private readonly AnimatedComponent fader;
    private readonly MainMenu mainMenu;
    private readonly OptionsMenuManager optionsMenuManager;
    private readonly DocumentPage[] documents;
    private readonly SmallActionButton messageButton;
    private readonly AlertDot attentionImage = new() { Position = (1265, 10) };

    public LaunchScreenManager(IEnumerable<Topic> topics)
    {
        mainMenu = new MainMenu(topics);
        var termsOfService = new DocumentPage("options_terms", static () => TextLookup.Get("terms_of_service")
            + (WebLink.IsUsable(RemoteConfigsManager.Instance.GetEmail()) ? $"\n\n{TextLookup.Get("terms_contact")}" : ""),
            Contact(1238));
        var aboutTheApp = new DocumentPage("options_about", static () =>
            TextLookup.Get("about_the_app")
            + "\n\n"
            + TextLookup.Format("about_version", GameManager.ApplicationVersion),
            new("Web site", "website", 1238, static () => RemoteConfigsManager.Instance.GetWebSite()),
            Contact(1158));
        documents = [aboutTheApp, termsOfService];
        messageButton = FrameButton.Create("Message", "notice", 1059, OnMessageClicked, 20);
        optionsMenuManager = new OptionsMenuManager(
            new("whats-new", "options_whats_new", OnWhatsNew) { IsNews = true },
            new("about", "options_about", () => OpenPage(aboutTheApp)),
            new("terms", "options_terms", () => OpenPage(termsOfService)),
            new("repository", "options_source_code", OnCodeRepository) { IsOffered = static () => WebLink.IsUsable(CodeRepository) },
            new("share", "options_share", OnShare) { IsOffered = static () => WebLink.IsUsable(RemoteConfigsManager.Instance.GetWebSite()) },
            new("demo", "options_demo", LaunchDemoScene));
        Object.Attach(new Canvas());
        Object.Attach(new Backdrop { Color = Palette.Mist });
        fader = Object.Attach(new AnimatedComponent());
        Object.AddAll([
            mainMenu,
            new Label { Text = "Merovane", Style = TextRoles.HomeTitle, Position = (51, 82) },
            messageButton,
            FrameButton.Create("Quit", "quit", 1139, PlatformInfo.QuitApp, 20),
            FrameButton.Create("Options", "options", 1219, OnOptionsMenuButtonClicked, 20),
            attentionImage, optionsMenuManager, .. documents]);
    }

    private static string? CodeRepository => RepositoryLinks.FindRepository(AppPrefs.GetProgrammingLanguage());

    private static bool IsNewVersion => AppPrefs.GetString(AppVersionKey) != GameManager.ApplicationVersion;

    private static DocumentLink Contact(float x) => new("Contact", "mail", x, static () => RemoteConfigsManager.Instance.GetEmail());

    private void ReloadStringsAfterTranslationChange()
    {
        mainMenu.UpdateTitles();
        optionsMenuManager.ReloadTexts();
        foreach (var document in documents)
            document.ReloadTexts();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameManager.Instance.FrontChanged += OnFrontChanged;
        LocalizationManager.Instance.OnLanguageChanged += _ => ReloadStringsAfterTranslationChange();
        RemoteConfigsManager.Instance.RemoteConfigEvent += ShowMessageButton;
        ShowMessageButton();
        attentionImage.IsActive = IsNewVersion;
    }

    /// <summary>The home screen is off below any scene and comes in softly when the last one has gone.</summary>
    private void OnFrontChanged()
    {
        IsActive = GameManager.Instance.Front is null;
        if (!IsActive)
            return;
        fader.Alpha = 0;
        fader.Show();
        ReviewRequester.RequestReview(this);
    }

    private void ShowMessageButton() => messageButton.IsActive = RemoteNotices.HasPendingNotice();

    private void OnMessageClicked()
    {
        AppMessage.Instance.ShowInfo(RemoteNotices.GetPendingNotice());
        RemoteNotices.ClearPendingNotice();
        ShowMessageButton();
    }

    /// <summary>News are marked until the menu has been opened once in this version.</summary>
    private void OnOptionsMenuButtonClicked()
    {
        optionsMenuManager.Show(IsNewVersion);
        attentionImage.IsActive = false;
        AppPrefs.SetString(AppVersionKey, GameManager.ApplicationVersion);
    }

    private void OpenPage(DocumentPage page)
    {
        if (optionsMenuManager.Hide())
            page.Open();
    }

    /// <summary>The dialog comes while the menu goes: between the two the screen would flash.</summary>
    private void OnWhatsNew()
    {
        if (!optionsMenuManager.Hide())
            return;
        StringXmlLoader.Instance.FinishLoading();
        GameManager.Instance.InfoDialog.ShowStaticStretchableText("whats_new_dialog_android");
    }

    private void OnCodeRepository() => optionsMenuManager.Hide(static () => WebLink.Open(CodeRepository));

    private void OnShare() => optionsMenuManager.Hide(AppSharer.ShareApp);

    private void LaunchDemoScene() => optionsMenuManager.Hide(static () => GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.Demo)));
}
