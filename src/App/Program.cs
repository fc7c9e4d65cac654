using Merovane.App;

try
{
    // The fonts of the first picture are read while the window opens.
    var world = MerovaneApp.Start(new AppOptions { Platform = new SdlPlatform(), PreferencesFolder = PreferenceStore.UserFolder });
    world.RaisesFailures = false;
    world.Failed += failure => Console.Error.WriteLine(failure);
    AppWindow.Run(new WorldClient(world), new WindowOptions("Merovane"));
    world.Dispose();
    return 0;
}
catch (NoDisplayException noDisplay)
{
    Console.Error.WriteLine(noDisplay.Message);
    return 1;
}
