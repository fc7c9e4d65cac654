namespace Merovane.Bench;

/// <summary>Whether opening and closing a topic again and again leaves anything behind.</summary>
internal static class MemoryOfScenes
{
    public static void Measure()
    {
        using var world = MerovaneApp.Start(new AppOptions { Platform = new SdlPlatform() });
        world.Tick();
        OpenAndClose(20);
        var before = GC.GetTotalMemory(forceFullCollection: true);
        OpenAndClose(100);
        var after = GC.GetTotalMemory(forceFullCollection: true);
        Console.WriteLine($"After opening and closing a scene 100 times: {after / 1024.0:F0} KB in use, {(after - before) / 1024.0:+0;-0;0} KB");

        void OpenAndClose(int times)
        {
            for (var i = 0; i < times; i++)
            {
                GameManager.Instance.StartDemoScene(null);
                Run();
                GameController.Instance.OnBackClicked();
                Run();
            }
        }

        void Run()
        {
            for (var tick = 0; tick < 60; tick++)
                world.Tick();
        }
    }
}
