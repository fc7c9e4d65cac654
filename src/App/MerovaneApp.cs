namespace Merovane.App;

/// <summary>Puts a whole program together.</summary>
public static class MerovaneApp
{
    /// <summary>A world with everything that lives as long as the program; its first tick shows the home screen.</summary>
    public static World Start(AppOptions options)
    {
        var world = new World { RaisesFailures = options.Failed is null };
        world.Failed += options.Failed;
        world.Provide(options.Platform);
        var fonts = OpenFonts(options);
        fonts.Changed += world.DrawAnew;
        world.Provide(fonts);
        world.Provide(OpenPictures(options));
        world.Provide(options.Settings ?? AppSettings.Load(Path.Combine(AppContext.BaseDirectory, "settings.json")));
        AppPrefs.Open(options.PreferencesFolder);
        foreach (var scene in options.Topics.DistinctBy(static topic => topic.SceneName))
            world.Scenes.Add(scene.SceneName, scene.Build);
        // Each of them relies on those before it.
        world.Root.AddAll([
            new LocalizationManager(),
            new StringXmlLoader { Folder = Path.Combine(options.ResourceFolder, "Strings") },
            CreateFontLoading(options),
            new GameManager(TopicTable.Get(AlgorithmKind.BubbleSort)), new DataFactory(), new AppMessage(), new RemoteConfigsManager(), new ConnectivityChecker(),
            new GameController(),
            new LaunchScreenManager(options.Topics.Where(static topic => topic.Card is not null))]);
        return world;
    }

    public static FontLibrary OpenFonts(AppOptions options) => new(Path.Combine(options.ResourceFolder, "Fonts"),
        "Symbols-Regular SDF", "Marks-Regular SDF", "LanguageNamesKorean-Regular SDF", "LanguageNamesJapanese-Regular SDF", "LanguageNamesChinese-Regular SDF");

    public static PictureLibrary OpenPictures(AppOptions options) => new(Path.Combine(options.ResourceFolder, "Pictures"));

    private static SceneObject CreateFontLoading(AppOptions options)
    {
        var service = new FontAssetLoadingService(new FontSource(
            Path.Combine(options.ResourceFolder, "Fonts", "OnDemand"), World.Current.Service<AppSettings>().Fonts,
            Path.Combine(options.PreferencesFolder ?? Path.GetTempPath(), "Fonts")));
        var dialog = new FontAssetLoaderDialog(service);
        return new("Font loading") { Components = [service, new FontAssetManager(service, dialog)], Children = [dialog] };
    }
}
