namespace Engine;

/// <summary>Facts about the window, and what the game wants of it.</summary>
public static class Display
{
    /// <summary>The part of the window that shows the game, in its own pixels. It is always 16 : 9.</summary>
    public static Vector2 Size { get; internal set; } = new(1920, 1080);
    public static float DotsPerInch { get; internal set; } = 96;

    /// <summary>What the screen offers, by width, each once.</summary>
    public static IReadOnlyList<Resolution> Resolutions { get; internal set; } = [new(1280, 720), new(1920, 1080)];

    /// <summary>The window's size while it does not fill the screen.</summary>
    public static Resolution Resolution { get; set; } = new(1280, 720);
    public static bool IsFullScreen { get; set; }

    /// <summary>Waits with each picture for the screen, so that none is torn.</summary>
    public static bool HasVerticalSync { get; set; } = true;

    /// <summary>Pictures in a second at most; 0 is no limit. The game itself always makes 60 steps.</summary>
    public static int FrameCap { get; set; }

    /// <summary>Since the start of the program.</summary>
    public static long PicturesDrawn { get; internal set; }

    /// <summary>Whether all pictures that templates have named can be drawn at once. A loading screen waits for it.</summary>
    public static bool ArePicturesReady { get; internal set; } = true;

    /// <summary>From 0 to 1; 0.5 is as drawn.</summary>
    public static float Brightness { get; set; } = 0.5f;

    public static bool HasShadows { get; set; } = true;

    /// <summary>The system's language in two letters.</summary>
    public static string Language { get; internal set; } = "en";

    /// <summary>Hides the system's cursor, since the game draws one of its own.</summary>
    public static bool HidesCursor { get; set; }

    /// <summary>Keeps the pointer inside the window: a click beside it would bring another program to the front.</summary>
    public static bool HoldsPointer { get; set; }
}

/// <summary>A width and a height in pixels.</summary>
public readonly record struct Resolution(int Width, int Height)
{
    public override string ToString() => $"{Width} x {Height}";
}
