using Merovane.App;

try
{
    DesktopProgram.Run(new AppOptions { Platform = new SdlPlatform(), PreferencesFolder = PreferenceStore.UserFolder });
    return 0;
}
catch (NoDisplayException noDisplay)
{
    Console.Error.WriteLine(noDisplay.Message);
    return 1;
}
