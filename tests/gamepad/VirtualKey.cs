using System.Runtime.InteropServices;

/// <summary>Sends key events as a real keyboard would.</summary>
static unsafe class VirtualKey
{
    /// <param name="place">its scan code, which is the same on all keyboards</param>
    /// <param name="letter">the letter of the foreign layout at this place</param>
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
