namespace Merovane.Bench;

/// <summary>Whether opening and closing topics again and again leaves anything behind.</summary>
internal static class MemoryOfScenes
{
    public static void Measure()
    {
        using var app = new AppDriver();
        foreach (var topic in TopicTable.All)
        {
            OpenAndClose(app, topic, 20);
            var before = GC.GetTotalMemory(forceFullCollection: true);
            OpenAndClose(app, topic, 100);
            var after = GC.GetTotalMemory(forceFullCollection: true);
            Console.WriteLine($"{topic.Kind} opened, played and closed 100 times: {(after - before) / 1024.0:+0;-0;0} KB of {after / 1024}");
        }
    }

    private static void OpenAndClose(AppDriver app, Topic topic, int times)
    {
        for (var i = 0; i < times; i++)
        {
            GameManager.Instance.Open(topic);
            app.Settle();
            if (app.TryFind("NextButton") is not null)
                app.Press("NextButton");
            app.Settle();
            app.GoHome();
        }
    }
}
