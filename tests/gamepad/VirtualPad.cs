/*
 * Attaches a virtual joystick to SDL, so that a test can press buttons and push sticks without
 * hardware. The constructor attaches and opens it, and the other calls use the handle or index it
 * keeps. Vibration comes back the other way: SDL calls Rumble, which leaves the strength in
 * Trembling.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

/// <summary>A gamepad without a device, which the window library takes for a real one.</summary>
sealed unsafe class VirtualPad
{
    public const int A = 0, B = 1, Y = 3, LeftStickX = 0;

    const string Library = "libSDL2-2.0.so.0";

    /// <summary>Tells the library what the gamepad has. The layout is the library's.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Description
    {
        /// <summary>
        /// Order and widths must match the native struct: eight 2-byte and two 4-byte fields put
        /// the first pointer at byte 24.
        /// </summary>
        public ushort Version, Kind, Axes, Buttons, Hats, Vendor, Product, Padding;
        public uint ButtonMask, AxisMask;
        public nint Name, UserData, Update, SetPlayer;
        public delegate* unmanaged[Cdecl]<nint, ushort, ushort, int> Rumble;
        public nint RumbleTriggers, SetLight, SendEffect;
    }

    readonly int index;
    readonly nint joystick;

    public VirtualPad()
    {
        var pad = new Description { Version = 1, Kind = 1, Axes = 6, Buttons = 15, Rumble = &Rumble };
        index = SDL_JoystickAttachVirtualEx(&pad);
        joystick = SDL_JoystickOpen(index);
    }

    /// <summary>How strongly the game makes it tremble, from 0 to 1.</summary>
    public static float Trembling { get; private set; }

    public void Press(int button, bool isHeld) => SDL_JoystickSetVirtualButton(joystick, button, isHeld ? (byte)1 : (byte)0);
    /// <summary>
    /// Takes -1 to 1, which becomes -32767 to 32767; 1.5 would give 49150, too large for a short.
    /// </summary>
    public void Push(int axis, float value) => SDL_JoystickSetVirtualAxis(joystick, axis, (short)(value * short.MaxValue));
    public void PullOut() => SDL_JoystickDetachVirtual(index);

    /// <summary>
    /// Native code can only call a static method this way, so Trembling is shared by all pads.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Rumble(nint userData, ushort low, ushort high)
    {
        // The stronger motor counts: low 16384 and high 32768 give about 0.5.
        Trembling = (float)Math.Max(low, high) / ushort.MaxValue;
        return 0;
    }

    [DllImport(Library)] static extern int SDL_JoystickAttachVirtualEx(Description* pad);
    [DllImport(Library)] static extern int SDL_JoystickDetachVirtual(int index);
    [DllImport(Library)] static extern nint SDL_JoystickOpen(int index);
    [DllImport(Library)] static extern int SDL_JoystickSetVirtualButton(nint joystick, int button, byte value);
    [DllImport(Library)] static extern int SDL_JoystickSetVirtualAxis(nint joystick, int axis, short value);
}
