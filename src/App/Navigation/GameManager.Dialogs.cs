namespace Merovane.App;

public sealed partial class GameManager
{
    // They outlive every scene and are made when they are first needed.

    /// <summary>Explains the topic in front and shows the texts of the program.</summary>
    public InfoDialog InfoDialog => field ??= AddDialog();

    public InfoDialog CodeThemeSwitcherDialog => field ??= AddDialog();

    public InfoDialog ProgrammingLanguageSwitcherDialog => field ??= AddDialog();

    public InfoDialog TranslationSwitcherDialog => field ??= AddDialog();

    public InfoDialog SceneSettingsDialog => field ??= AddDialog();

    /// <summary>Collects lines for developers once one of them has switched it on.</summary>
    public DebugPanel DebugPanel => field ??= AddDebugPanel();

    private static DebugPanel AddDebugPanel()
    {
        var panel = new DebugPanel();
        World.Current.Scenes.AddLasting(new Canvas { Name = "Debug", Order = Layers.Message, Children = [panel] });
        return panel;
    }

    private static InfoDialog AddDialog()
    {
        var dialog = new InfoDialog();
        World.Current.Scenes.AddLasting(dialog);
        return dialog;
    }
}
