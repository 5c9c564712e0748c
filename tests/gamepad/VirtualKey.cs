using System.Runtime.InteropServices;

/// <summary>A key of a keyboard that is not there.</summary>
static unsafe class VirtualKey
{
    /// <param name="place">by the number that all keyboards use</param>
    /// <param name="letter">what the layout has there</param>
    public static void Press(int place, char letter, bool isHeld)
    {
        int* happened = stackalloc int[14];
        happened[0] = isHeld ? 0x300 : 0x301;
        happened[3] = isHeld ? 1 : 0;
        happened[4] = place;
        happened[5] = letter;
        SDL_PushEvent(happened);
    }

    [DllImport("libSDL2-2.0.so.0")] static extern int SDL_PushEvent(int* happened);
}
