using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// On Linux, memory that held a large picture is kept for the next one by default, which after a few zones is more than all pictures in use.
/// This has it given back to the system as soon as it is free.
/// </summary>
static unsafe class FreedMemory
{
    const int TrimThreshold = -1, MapThreshold = -3, Large = 128 * 1024; // the first two are the library's names for its settings

    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library) || !NativeLibrary.TryGetExport(library, "mallopt", out nint found)) return;
        var set = (delegate* unmanaged[Cdecl]<int, int, int>)found;
        set(TrimThreshold, Large);
        set(MapThreshold, Large);
    }
}
