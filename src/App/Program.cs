using System.Runtime.InteropServices;
using Merovane.App;

var options = new AppOptions { Platform = new SdlPlatform(), PreferencesFolder = PreferenceStore.UserFolder };
// Windows shows nobody what is written to standard error: started from within a zip file, or copied without its folder, the program seemed to do nothing.
if (OperatingSystem.IsWindows() && !Directory.Exists(options.ResourceFolder))
{
    MessageBox(0, "Merovane needs the files beside it. Please unpack or copy the whole folder.", "Merovane", kind: 0x10);
    return 1;
}

try
{
    DesktopProgram.Run(options);
    return 0;
}
catch (Exception missing) when (missing is NoDisplayException or FileNotFoundException)
{
    StandardError.Write(missing.Message);
    return 1;
}

[DllImport("user32", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
static extern int MessageBox(nint owner, string text, string title, uint kind);
