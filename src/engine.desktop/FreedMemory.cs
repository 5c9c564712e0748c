using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Gives freed memory back to Linux at once. By default it is kept for later pictures, and soon is more than all pictures in use.</summary>
static unsafe class FreedMemory
{
    const int TrimThreshold = -1, MapThreshold = -3, Large = 128 * 1024; // the first two are the library's names for its settings

    public static void AlwaysGiveBack()
    {
        var set = (delegate* unmanaged[Cdecl]<int, int, int>)Find("mallopt");
        if (set == null) return;
        set(TrimThreshold, Large);
        set(MapThreshold, Large);
    }

    /// <summary>Collects garbage, and gives its memory back. That takes a few frames.</summary>
    public static void Collect()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        Trim();
    }

    /// <summary>Gives back the memory that is free already.</summary>
    public static void Trim()
    {
        var trim = (delegate* unmanaged[Cdecl]<nint, int>)Find("malloc_trim");
        if (trim != null) trim(0);
    }

    static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint library) && NativeLibrary.TryGetExport(library, name, out nint found)
            ? found : 0;
}
