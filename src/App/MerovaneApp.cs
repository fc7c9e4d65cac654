namespace Merovane.App;

/// <summary>Puts a whole program together.</summary>
public static class MerovaneApp
{
    /// <summary>A world with everything that lives as long as the program; its first tick shows the home screen.</summary>
    public static World Start(AppOptions options)
    {
        var world = new World();
        world.Provide(options.Platform);
        world.Provide(new FontLibrary(Path.Combine(options.ResourceFolder, "Fonts"), "Symbols-Regular SDF", "Marks-Regular SDF"));
        world.Provide(new PictureLibrary(Path.Combine(options.ResourceFolder, "Pictures")));
        foreach (var scene in TopicTable.All.Where(topic => topic.Build is not null).DistinctBy(topic => topic.SceneName))
            world.Scenes.Add(scene.SceneName, scene.Build!);
        AppPrefs.Open(options.PreferencesFolder);
        // Each of them relies on those before it.
        world.Root.AddAll([
            new LocalizationManager(), new StringXmlLoader { Folder = Path.Combine(options.ResourceFolder, "Strings") },
            new GameManager(), new BackButtonInterceptor(), new GameController()]);
        return world;
    }
}
