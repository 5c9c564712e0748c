using System.Runtime.InteropServices;

/// <summary>Sends key events as a real keyboard would.</summary>
static unsafe class VirtualKey
{
    /// <param name="place">its scan code, which is the same on all keyboards</param>
    /// <param name="letter">the letter of the foreign layout at this place</param>
    public static void Press(int place, char letter, bool isHeld)
    {
        const int KeyDown = 0x300, KeyUp = 0x301;
        int* keyEvent = stackalloc int[14]; // the type, time, window, state, place and letter; the rest stays 0
        keyEvent[0] = isHeld ? KeyDown : KeyUp;
        keyEvent[3] = isHeld ? 1 : 0;
        keyEvent[4] = place;
        keyEvent[5] = letter;
        SDL_PushEvent(keyEvent);
    }

    [DllImport("libSDL2-2.0.so.0")] static extern int SDL_PushEvent(int* keyEvent);
}
