using System.Reflection;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Engine.Desktop;

/// <summary>Calls of SDL that MonoGame does not pass on: each key, mouse click and finger, the speakers, the system's language, and a message box.</summary>
static unsafe class Sdl
{
    const string Library = "SDL2";

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Find);

    /// <summary>Finds the window library, which has another name on each system, and which the window has loaded already.</summary>
    static nint Find(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Library) return 0;
        string file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, assembly, path);
    }

    [DllImport(Library)] static extern nint SDL_GetError();
    public static string Error => Marshal.PtrToStringUTF8(SDL_GetError()) ?? "";

    // What happens
    public enum EventKind : uint
    {
        WindowChanged = 0x200, KeyDown = 0x300, KeyUp = 0x301, MouseMotion = 0x400, MouseButtonDown = 0x401, MouseButtonUp = 0x402, MouseWheel = 0x403,
        PadAdded = 0x605, FingerDown = 0x700, FingerUp = 0x701, FingerMotion = 0x702, SpeakersAdded = 0x1100, SpeakersRemoved = 0x1101,
    }

    public enum WindowChange : byte { Moved = 4, Sized = 6 }

    /// <summary>Tells of an event. Each kind uses other fields, which lie in the same places.</summary>
    [StructLayout(LayoutKind.Explicit)]
    public struct Event
    {
        [FieldOffset(0)] public EventKind Kind;
        [FieldOffset(8)] public uint Speakers;
        [FieldOffset(12)] public WindowChange Change;
        [FieldOffset(16)] public int KeyPlace;
        [FieldOffset(16)] public byte MouseButton;
        [FieldOffset(16)] public long Finger;
        [FieldOffset(20)] public int WheelSteps;
        [FieldOffset(24)] public float FingerX; // from 0 to 1 of the window, as Y is
        [FieldOffset(28)] public float FingerY;
    }

    /// <param name="watch">is called with each event at once, perhaps by another thread; its result is ignored</param>
    [DllImport(Library)] public static extern void SDL_AddEventWatch(delegate* unmanaged[Cdecl]<nint, Event*, int> watch, nint userData);
    [DllImport(Library)]
    public static extern int SDL_SetHint([MarshalAs(UnmanagedType.LPUTF8Str)] string name, [MarshalAs(UnmanagedType.LPUTF8Str)] string value);

    // Speakers
    public const uint Audio = 0x10; // the part of SDL that has to be initialised for them
    public const ushort FloatSamples = 0x8120;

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

    [DllImport(Library)] public static extern int SDL_InitSubSystem(uint flags);
    [DllImport(Library)] public static extern uint SDL_OpenAudioDevice(nint device, int isCapture, AudioSpec* wanted, AudioSpec* got, int allowedChanges);
    [DllImport(Library)] public static extern void SDL_PauseAudioDevice(uint device, int isPaused);
    [DllImport(Library)] public static extern void SDL_CloseAudioDevice(uint device);

    // The window
    const uint Minimised = 0x40, Maximised = 0x80, HasPointer = 0x400; // what SDL_GetWindowFlags tells

    [DllImport(Library)] public static extern void SDL_SetWindowMouseGrab(nint window, int isHeld);
    [DllImport(Library)] public static extern void SDL_SetWindowSize(nint window, int width, int height);
    [DllImport(Library)] public static extern void SDL_MaximizeWindow(nint window);
    [DllImport(Library)] public static extern int SDL_GetWindowBordersSize(nint window, out int top, out int left, out int bottom, out int right);
    [DllImport(Library)] static extern uint SDL_GetWindowFlags(nint window);
    [DllImport(Library)] static extern uint SDL_GetMouseState(out int x, out int y);

    public static bool IsMinimised(nint window) => (SDL_GetWindowFlags(window) & Minimised) != 0;
    public static bool IsMaximised(nint window) => (SDL_GetWindowFlags(window) & Maximised) != 0;

    /// <summary>Where the pointer is in a window, from its upper left corner; null while it is elsewhere.</summary>
    public static System.Numerics.Vector2? PointerIn(nint window)
    {
        if ((SDL_GetWindowFlags(window) & HasPointer) == 0) return null;
        _ = SDL_GetMouseState(out int x, out int y);
        return new(x, y);
    }

    // Screens
    [DllImport(Library)] static extern nint SDL_GetCurrentVideoDriver();
    [DllImport(Library)] static extern int SDL_GetNumVideoDisplays();
    [DllImport(Library)] static extern int SDL_GetWindowDisplayIndex(nint window);
    [DllImport(Library)] static extern int SDL_GetDisplayUsableBounds(int display, out Rectangle area);
    [DllImport(Library)] static extern int SDL_GetDisplayDPI(int display, out float diagonal, out float horizontal, out float vertical);

    /// <summary>The name of the system's way to show windows: "offscreen" when there is no screen at all.</summary>
    public static string VideoDriver => Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) ?? "";

    public static float DotsPerInch => SDL_GetDisplayDPI(0, out float diagonal, out _, out _) == 0 ? diagonal : 96;

    /// <summary>The number of the screen on which most of a window lies.</summary>
    static int ScreenNumber(nint window) => Math.Max(0, SDL_GetWindowDisplayIndex(window));

    /// <summary>The screen on which most of a window lies, without the system's bar.</summary>
    public static Rectangle ScreenOf(nint window) => SDL_GetDisplayUsableBounds(ScreenNumber(window), out var area) == 0 ? area : new(0, 0, 1280, 720);

    /// <summary>The place that stands for the middle of that screen when SDL is told to move the window there.</summary>
    public static Point MiddleFor(nint window) => new(0x2FFF0000 | ScreenNumber(window));

    /// <summary>Whether a window's title would be seen on one of the screens, and that one is large enough for all of it.</summary>
    public static bool FitsScreen(Rectangle window)
    {
        for (int i = 0; i < SDL_GetNumVideoDisplays(); i++)
        {
            if (SDL_GetDisplayUsableBounds(i, out var area) != 0) continue;
            bool isTitleSeen = area.Contains(window.Center.X, window.Y);
            if (isTitleSeen && area.Width >= window.Width && area.Height >= window.Height) return true;
        }
        return false;
    }

    // Keys, gamepads and the player's language
    [DllImport(Library)] public static extern void SDL_StartTextInput();
    [DllImport(Library)] public static extern void SDL_StopTextInput();
    [DllImport(Library)] static extern int SDL_GetKeyFromScancode(int place);
    [DllImport(Library)] static extern int SDL_NumJoysticks();
    [DllImport(Library)] static extern int SDL_IsGameController(int number);
    [DllImport(Library)] static extern nint SDL_JoystickNameForIndex(int number);
    [DllImport(Library)] static extern byte** SDL_GetPreferredLocales();

    /// <summary>What the player's layout has on a key; null for keys with a name.</summary>
    public static string? KeyLabel(Key key)
    {
        if (!KeyPlaces.HasOwnSign(key)) return null;
        int letter = SDL_GetKeyFromScancode(KeyPlaces.Of(key));
        return letter is > ' ' and < 0xD800 ? char.ToUpperInvariant((char)letter).ToString() : null; // numbers beyond that are no single letters
    }

    /// <summary>The names of gamepads and the like of which SDL does not know where their buttons are, so that MonoGame leaves them out.</summary>
    public static IEnumerable<string> UnknownPads => Enumerable.Range(0, SDL_NumJoysticks()).Where(i => SDL_IsGameController(i) == 0)
        .Select(i => Marshal.PtrToStringUTF8(SDL_JoystickNameForIndex(i)) ?? "A gamepad without a name");

    /// <summary>The first of the player's languages, such as "de"; "" if the system names none.</summary>
    public static string Language
    {
        get
        {
            var all = SDL_GetPreferredLocales();
            return all == null || *all == null ? "" : Marshal.PtrToStringUTF8((nint)(*all)) ?? "";
        }
    }

    // Messages
    const uint ErrorBox = 0x10; // the kind of a message box, for SDL as for Windows

    [DllImport(Library)]
    static extern int SDL_ShowSimpleMessageBox(uint kind, [MarshalAs(UnmanagedType.LPUTF8Str)] string title,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string text, nint window);
    // Windows' own message box: it works even if the window library is missing
    [DllImport("user32", CharSet = CharSet.Unicode)] static extern int MessageBoxW(nint window, string text, string title, uint kind);

    /// <summary>Shows an error in a window of its own, for players who have no console. Without a screen, nothing happens.</summary>
    public static void ShowError(string title, string text) =>
        _ = OperatingSystem.IsWindows() ? MessageBoxW(0, text, title, ErrorBox) : SDL_ShowSimpleMessageBox(ErrorBox, title, text, 0);
}
