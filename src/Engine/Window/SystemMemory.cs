using System.Runtime.InteropServices;

namespace Merovane.Engine;

/// <summary>Has Skia give back what it does not use any more. Linux would leave every thread that draws one or two megabytes of it.</summary>
internal static unsafe class SystemMemory
{
    // The numbers that the system's mallopt knows these settings by.
    private const int MostUnused = -1;
    private const int LeastGivenBackAtOnce = -3;
    private const int MostPools = -8;

    public static void KeepLittle()
    {
        // Not every Linux can be told.
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var address))
            return;
        var set = (delegate* unmanaged<int, int, int>)address;
        set(MostUnused, 1 << 18);
        // Smaller pictures come and go all the time, and to ask for each anew takes longer than to draw it.
        set(LeastGivenBackAtOnce, 1 << 20);
        set(MostPools, 1);
    }
}
