using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Gives the window the size that the options name. Between two changes of them the player may move and size it as he likes.</summary>
public sealed partial class MainWindow
{
    /// <summary>Sizes on offer for a window, in the shape of the game's picture. All but the smallest show its pixels as whole ones of the screen.</summary>
    static readonly Resolution[] UsualSizes =
        [new(1280, 720), new(1440, 810), new(1920, 1080), new(2400, 1350), new(2880, 1620), new(3360, 1890), new(3840, 2160)];

    // As they were applied last
    (Resolution Resolution, bool IsFullScreen, bool HasVerticalSync) applied;
    bool holdsPointer;

    (Resolution Resolution, Rectangle Area) windowBefore; // before the last change: the resolution that was chosen, and what the player had made of it

    /// <summary>Does what the options and the game want of the window, as soon as that has changed.</summary>
    void ApplyDisplay()
    {
        IsMouseVisible = !Display.HidesCursor;
        if (holdsPointer != Display.HoldsPointer)
        {
            holdsPointer = Display.HoldsPointer;
            Sdl.SDL_SetWindowMouseGrab(Window.Handle, holdsPointer ? 1 : 0);
        }
        var wanted = (Display.Resolution, Display.IsFullScreen, Display.HasVerticalSync);
        if (wanted == applied) return;
        bool wasFullScreen = applied.IsFullScreen;
        if (!wasFullScreen) windowBefore = (applied.Resolution, new(WindowPlace.Of(Window), Window.ClientBounds.Size));
        var (width, height) = FindSize();
        graphics.PreferredBackBufferWidth = width;
        graphics.PreferredBackBufferHeight = height;
        if (Display.IsFullScreen && !wasFullScreen)
        {
            Window.IsBorderless = true; // else its frame flashes before the window fills the screen
            Window.Position = default;
            Sdl.SDL_SetWindowSize(Window.Handle, width, height); // without a window manager, nothing else enlarges it
        }
        graphics.IsFullScreen = Display.IsFullScreen;
        graphics.SynchronizeWithVerticalRetrace = Display.HasVerticalSync;
        if (painter != null) graphics.ApplyChanges(); // the first ones are applied by the library when it begins
        if (!Display.IsFullScreen && painter != null) PlaceWindow(wasFullScreen);
        applied = wanted;
    }

    /// <summary>Puts a window that has changed its size, or no longer fills the screen, where it belongs.</summary>
    void PlaceWindow(bool wasFullScreen)
    {
        if (wasFullScreen) Window.IsBorderless = false; // the library ignores it while the screen is filled
        if (Display.Resolution != windowBefore.Resolution) Window.Position = Sdl.MiddleFor(Window.Handle); // a larger one may not fit elsewhere
        else if (wasFullScreen) Window.Position = windowBefore.Area.Location;
    }

    /// <summary>The size that the window shall have: that of the screen, what the player had made of it, or what he has chosen now.</summary>
    (int Width, int Height) FindSize()
    {
        var screen = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        if (Display.IsFullScreen) return (screen.Width, screen.Height);
        bool isAsBefore = Display.Resolution == windowBefore.Resolution;
        return isAsBefore ? (windowBefore.Area.Width, windowBefore.Area.Height) : Fit(Display.Resolution, Sdl.ScreenOf(Window.Handle));
    }

    /// <summary>Makes a size fit the screen beside the system's bar and the window's title. Whole pixels are worth a somewhat smaller window.</summary>
    static (int Width, int Height) Fit(Resolution wanted, Rectangle screen)
    {
        const float PartBelowTitle = 0.95f; // of the screen's height
        float width = Math.Min(wanted.Width, Math.Min(screen.Width, PartBelowTitle * screen.Height * wanted.Width / wanted.Height));
        float pixel = width / Camera.Picture.X; // how large the window shows one of the game's pixels
        if (pixel >= 3) pixel = MathF.Floor(pixel);
        return ((int)(pixel * Camera.Picture.X), (int)(pixel * Camera.Picture.Y));
    }

    /// <summary>Tells the options what the player's screen allows.</summary>
    static void ReadScreen()
    {
        var screen = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        Resolution[] offered = [.. UsualSizes.Where(it => it.Width <= screen.Width && it.Height <= screen.Height)];
        if (offered.Length > 0) Display.Resolutions = offered;
        Display.DotsPerInch = Sdl.DotsPerInch;
        Display.Size = Painter.Area(new(screen.Width, screen.Height)).Size; // until there is a window
    }
}
