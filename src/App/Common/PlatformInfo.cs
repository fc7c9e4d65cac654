namespace Merovane.App;

/// <summary>What the program does with the system it runs on.</summary>
public static class PlatformInfo
{
    public static void QuitApp() => World.Current.Quit();
}
