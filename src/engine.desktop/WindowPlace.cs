using Microsoft.Xna.Framework;

namespace Engine.Desktop;

/// <summary>Where the player leaves the window and how large he makes it, for the next start.</summary>
sealed class WindowPlace
{
    const string Key = "window";

    public int x, y, width, height;
    public bool isMaximised;
    public int chosenWidth; // the size that was chosen in the options; if the player has chosen another one since, the rest is not used

    /// <summary>Where a window has to be put, while it has no frame, to come back to where it is now: on Linux, by the frame that it will get.</summary>
    public static Point Of(GameWindow window) =>
        OperatingSystem.IsLinux() && Sdl.SDL_GetWindowBordersSize(window.Handle, out int top, out int left, out _, out _) == 0
            ? window.Position - new Point(left, top) : window.Position;

    public static void Save(GameWindow window)
    {
        var it = Json.Read<WindowPlace>(Preferences.GetString(Key));
        it.isMaximised = Sdl.IsMaximised(window.Handle);
        if (!it.isMaximised) // a maximised window keeps the size and place that it had before
        {
            (it.x, it.y) = Of(window);
            (it.width, it.height) = window.ClientBounds.Size;
        }
        it.chosenWidth = Display.Resolution.Width;
        Preferences.SetString(Key, Json.Write(it));
    }

    /// <summary>Puts the window where the player has left it; to be called before it is shown.</summary>
    public static void Restore(GameWindow window)
    {
        var it = Json.Read<WindowPlace>(Preferences.GetString(Key));
        if (it.chosenWidth != Display.Resolution.Width) return;
        if (it.width > 0 && Sdl.FitsScreen(new(it.x, it.y, it.width, it.height))) // false if the screen that it was on is no longer connected
        {
            Sdl.SDL_SetWindowSize(window.Handle, it.width, it.height);
            window.Position = new(it.x, it.y);
        }
        if (it.isMaximised) Sdl.SDL_MaximizeWindow(window.Handle);
    }
}
