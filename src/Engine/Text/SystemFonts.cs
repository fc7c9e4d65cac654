using System.Runtime.InteropServices;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>Keeps Skia from reading all fonts of a Linux system before it draws: a second where there are a thousand, and none is used.</summary>
internal static unsafe partial class SystemFonts
{
    private const nint CreateRules = 444;
    private const nint RestrictThread = 446;
    private const int NoNewPrivileges = 38;
    private const ulong ListingFolders = 1 << 3;

    private static readonly Lazy<SKFontManager> Found = new(FindNone);

    /// <summary>Comes before anything is drawn. A kernel older than 5.13 cannot do it, and the fonts are read after all.</summary>
    public static void Skip()
    {
        if (OperatingSystem.IsLinux())
            _ = Found.Value;
    }

    /// <summary>Skia looks once. It finds nothing on a thread of its own that may not list folders.</summary>
    private static SKFontManager FindNone()
    {
        SKFontManager? found = null;
        var thread = new Thread(() =>
        {
            ForbidListingFolders();
            found = SKFontManager.Default;
        });
        thread.Start();
        thread.Join();
        return found!;
    }

    private static void ForbidListingFolders()
    {
        var forbidden = ListingFolders;
        var rules = CallSystem(CreateRules, (nint)(&forbidden), sizeof(ulong), 0);
        if (rules < 0)
            return;
        SetThread(NoNewPrivileges, 1, 0, 0, 0);
        CallSystem(RestrictThread, rules, 0, 0);
        Close((int)rules);
    }

    [LibraryImport("libc", EntryPoint = "syscall")]
    private static partial nint CallSystem(nint number, nint first, nint second, nint third);

    [LibraryImport("libc", EntryPoint = "prctl")]
    private static partial int SetThread(int option, nuint value, nuint third, nuint fourth, nuint fifth);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int Close(int file);
}
