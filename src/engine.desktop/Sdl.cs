using System.Reflection;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Engine.Desktop;

/// <summary>Calls of SDL that MonoGame does not pass on: each key, mouse click and finger, the speakers, the system's language, and a message box.</summary>
static unsafe class Sdl
{
    const string Library = "SDL2";

    public const uint WindowChanged = 0x200, KeyDown = 0x300, KeyUp = 0x301, MouseMotion = 0x400, MouseButtonDown = 0x401, MouseButtonUp = 0x402,
        MouseWheel = 0x403, FingerDown = 0x700, FingerUp = 0x701, FingerMotion = 0x702, DeviceAdded = 0x1100, DeviceRemoved = 0x1101, Audio = 0x10;
    public const ushort FloatSamples = 0x8120;
    const uint Minimised = 0x40, Maximised = 0x80, HasPointer = 0x400; // what SDL_GetWindowFlags tells
    const uint ErrorBox = 0x10; // the kind of a message box, for SDL as for Windows

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Find);

    [StructLayout(LayoutKind.Sequential)]
    public struct AudioSpec
    {
        public int Rate;
        public ushort Format;
        public byte Channels, Silence;
        public ushort Samples, Padding;
        public uint Size;
        public delegate* unmanaged[Cdecl]<nint, byte*, int, void> Callback;
        public nint UserData;
    }

    [DllImport(Library)] public static extern void SDL_AddEventWatch(delegate* unmanaged[Cdecl]<nint, byte*, int> watch, nint userData);
    [DllImport(Library)]
    public static extern int SDL_SetHint([MarshalAs(UnmanagedType.LPUTF8Str)] string name, [MarshalAs(UnmanagedType.LPUTF8Str)] string value);
    [DllImport(Library)] public static extern int SDL_InitSubSystem(uint flags);
    [DllImport(Library)] public static extern uint SDL_OpenAudioDevice(nint device, int isCapture, AudioSpec* wanted, AudioSpec* got, int allowedChanges);
    [DllImport(Library)] public static extern void SDL_PauseAudioDevice(uint device, int isPaused);
    [DllImport(Library)] public static extern void SDL_CloseAudioDevice(uint device);
    [DllImport(Library)] public static extern void SDL_StartTextInput();
    [DllImport(Library)] public static extern void SDL_StopTextInput();
    [DllImport(Library)] public static extern void SDL_SetWindowMouseGrab(nint window, int isHeld);
    [DllImport(Library)] public static extern void SDL_SetWindowSize(nint window, int width, int height);
    [DllImport(Library)] public static extern void SDL_MaximizeWindow(nint window);
    [DllImport(Library)] public static extern int SDL_GetWindowBordersSize(nint window, out int top, out int left, out int bottom, out int right);
    [DllImport(Library)] static extern uint SDL_GetWindowFlags(nint window);
    [DllImport(Library)] static extern uint SDL_GetMouseState(out int x, out int y);
    [DllImport(Library)] static extern int SDL_GetNumVideoDisplays();
    [DllImport(Library)] static extern int SDL_GetWindowDisplayIndex(nint window);
    [DllImport(Library)] static extern int SDL_GetDisplayUsableBounds(int display, out Rectangle area);
    [DllImport(Library)] static extern int SDL_GetKeyFromScancode(int place);
    [DllImport(Library)]
    static extern int SDL_ShowSimpleMessageBox(uint kind, [MarshalAs(UnmanagedType.LPUTF8Str)] string title,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string text, nint window);
    // Windows' own message box: it works even if the window library is missing
    [DllImport("user32", CharSet = CharSet.Unicode)] static extern int MessageBoxW(nint window, string text, string title, uint kind);
    [DllImport(Library)] static extern int SDL_GetDisplayDPI(int display, out float diagonal, out float horizontal, out float vertical);
    [DllImport(Library)] static extern nint SDL_GetError();
    [DllImport(Library)] static extern nint SDL_GetCurrentVideoDriver();
    [DllImport(Library)] static extern byte** SDL_GetPreferredLocales();

    public static string Error => Marshal.PtrToStringUTF8(SDL_GetError()) ?? "";

    /// <summary>Shows an error in a window of its own, for players who have no console. Without a screen, nothing happens.</summary>
    public static void ShowError(string title, string text) =>
        _ = OperatingSystem.IsWindows() ? MessageBoxW(0, text, title, ErrorBox) : SDL_ShowSimpleMessageBox(ErrorBox, title, text, 0);

    /// <summary>The name of the system's way to show windows: "offscreen" when there is no screen at all.</summary>
    public static string VideoDriver => Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) ?? "";

    public static bool IsMinimised(nint window) => (SDL_GetWindowFlags(window) & Minimised) != 0;
    public static bool IsMaximised(nint window) => (SDL_GetWindowFlags(window) & Maximised) != 0;

    /// <summary>Where the pointer is in a window, from its upper left corner; null while it is elsewhere.</summary>
    public static System.Numerics.Vector2? PointerIn(nint window)
    {
        if ((SDL_GetWindowFlags(window) & HasPointer) == 0) return null;
        _ = SDL_GetMouseState(out int x, out int y);
        return new(x, y);
    }

    /// <summary>The screen on which most of a window lies, without the system's bar.</summary>
    public static Rectangle ScreenOf(nint window) =>
        SDL_GetDisplayUsableBounds(Math.Max(0, SDL_GetWindowDisplayIndex(window)), out var area) == 0 ? area : new(0, 0, 1280, 720);

    /// <summary>What SDL takes for the middle of the screen on which most of a window lies, when the window is placed there.</summary>
    public static Point MiddleFor(nint window) => new(0x2FFF0000 | Math.Max(0, SDL_GetWindowDisplayIndex(window)));

    /// <summary>Whether a window's title would be seen on one of the screens, and that one is large enough for all of it.</summary>
    public static bool FitsScreen(Rectangle window) => Enumerable.Range(0, SDL_GetNumVideoDisplays())
        .Any(i => SDL_GetDisplayUsableBounds(i, out var area) == 0 && area.Contains(window.Center.X, window.Y) && area.Width >= window.Width
            && area.Height >= window.Height);

    public static float DotsPerInch => SDL_GetDisplayDPI(0, out float diagonal, out _, out _) == 0 ? diagonal : 96;

    /// <summary>What the player's layout has on a key; null for keys with a name.</summary>
    public static string? KeyLabel(Key key)
    {
        if (!KeyPlaces.HasOwnSign(key)) return null;
        int letter = SDL_GetKeyFromScancode(KeyPlaces.Of(key));
        return letter is > ' ' and < 0xD800 ? char.ToUpperInvariant((char)letter).ToString() : null; // numbers beyond that are no single letters
    }

    public static string Language
    {
        get
        {
            var languages = SDL_GetPreferredLocales();
            if (languages == null || *languages == null) return "";
            return Marshal.PtrToStringUTF8((nint)(*languages)) ?? "";
        }
    }

    /// <summary>Finds the window library, which has another name on each system, and which the window has loaded already.</summary>
    static nint Find(string name, Assembly assembly, DllImportSearchPath? path) =>
        name == Library ? NativeLibrary.Load(FileName, assembly, path) : 0;

    static string FileName => OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
}
