namespace Engine;

public enum Device { Keyboard, Gamepad, Touch }

/// <summary>Which device the player used last, and how strongly the gamepad trembles.</summary>
public static class Devices
{
    const float Nudge = 3; // pixels that a mouse may move without being used, as when the table shakes

    static Vector2 restingPointer; // where the mouse was when it was last used

    public static event Action<Device>? Changed;

    public static Device Current { get; private set; }
    public static bool HasPad { get; private set; }

    /// <summary>How strongly the gamepad trembles, from 0 to 1, until it is set anew.</summary>
    public static float Rumble { get; set => field = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); }

    /// <summary>Returns the sign on a key of the player's keyboard; null for keys with a name, and without a keyboard.</summary>
    public static Func<Key, string?> KeyLabel { get; set; } = _ => null;

    /// <summary>Finds out which device the player uses, by what has changed since the frame before.</summary>
    internal static void Notice(in Hands before, in Hands now, bool padChanged)
    {
        HasPad = now.Pad.IsThere;
        bool mouseMoved = Vector2.Distance(now.Pointer, restingPointer) > Nudge;
        if (mouseMoved) restingPointer = now.Pointer;
        bool keyPressed = (now.LowKeys & ~before.LowKeys) != 0 || (now.HighKeys & ~before.HighKeys) != 0;
        if (now.Touches?.Length > 0 || now.Pad.IsTouch) Use(Device.Touch);
        else if (padChanged && now.Pad.IsThere && !before.Pad.IsTouch) Use(Device.Gamepad); // not when touch controls have just been let go
        else if (mouseMoved || now.Wheel != 0 || keyPressed) Use(Device.Keyboard);
        else if (Current == Device.Gamepad && before.Pad.IsThere && !now.Pad.IsThere) Use(Device.Keyboard); // it was unplugged
    }

    static void Use(Device device)
    {
        if (device == Current) return;
        Current = device;
        Log.Guard(() => Changed?.Invoke(device));
    }
}
