using Merovane.App;

try
{
    DesktopProgram.Run(new AppOptions { Platform = new SdlPlatform(), PreferencesFolder = PreferenceStore.UserFolder });
    return 0;
}
catch (Exception missing) when (missing is NoDisplayException or FileNotFoundException)
{
    StandardError.Write(missing.Message);
    return 1;
}
