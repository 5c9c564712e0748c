using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using EventKind = Engine.Desktop.Sdl.EventKind;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Desktop;

/// <summary>Reads keyboard, mouse, gamepads and touch screen: what the player's hands did since the last step.</summary>
sealed unsafe class HandsReader
{
    static readonly (Buttons, Pad)[] ButtonNames =
    [
        (Buttons.A, Pad.Action1), (Buttons.B, Pad.Action2), (Buttons.X, Pad.Action3), (Buttons.Y, Pad.Action4),
        (Buttons.LeftShoulder, Pad.LeftBumper), (Buttons.RightShoulder, Pad.RightBumper), (Buttons.LeftStick, Pad.LeftStickButton),
        (Buttons.RightStick, Pad.RightStickButton),
        (Buttons.DPadUp, Pad.DPadUp), (Buttons.DPadDown, Pad.DPadDown), (Buttons.DPadLeft, Pad.DPadLeft), (Buttons.DPadRight, Pad.DPadRight),
        (Buttons.Start, Pad.Start), (Buttons.Back, Pad.Back), (Buttons.BigButton, Pad.Command),
    ];

    /// <summary>The buttons of a mouse by their numbers in SDL, which begin with 1.</summary>
    static readonly Key[] MouseButtons = [Key.None, Key.MouseLeft, Key.MouseMiddle, Key.MouseRight, Key.MouseBack, Key.MouseForward];

    // What has happened since the last step
    static readonly KeyChanges keys = new(); // also those of the mouse
    static readonly FingerChanges fingers = new(); // places from 0 to 1, counted from the window's upper left corner
    static float wheel;
    static bool isPadNew = true; // whether a gamepad has been plugged in
    readonly StringBuilder typed = new();

    static bool isPlaced; // whether the pointer has moved since the window was moved or sized: before that, SDL gives a wrong place in it
    readonly GameWindow window;
    float rumble;
    bool isTyping = true; // the library begins with text input switched on

    public HandsReader(GameWindow window)
    {
        this.window = window;
        window.TextInput += (_, it) => typed.Append(char.IsControl(it.Character) ? "" : it.Character);
        _ = Sdl.SDL_SetHint("SDL_TOUCH_MOUSE_EVENTS", "0"); // otherwise each touch would be a mouse click as well
        Sdl.SDL_AddEventWatch(&Watch, 0);
        Devices.KeyLabel = Sdl.KeyLabel;
    }

    public Hands Read()
    {
        ListenForText(TextField.Typing != null);
        var screen = window.ClientBounds.Size.ToVector2().ToNumerics();
        var (corner, size) = Painter.Area(screen);
        var hands = Hands.Holding(InPicture(Pointer), keys.Next()) with
        {
            Wheel = wheel,
            Text = typed.Length > 0 ? typed.ToString() : null,
            Pad = ReadPads(),
            Touches = fingers.Next() is { } touches ? Array.ConvertAll(touches, it => it with { Place = InPicture(it.Place * screen) }) : null,
        };
        wheel = 0;
        typed.Clear();
        return hands;

        // turns pixels of the window, y down, into those of the game's picture, y up
        Vector2 InPicture(Vector2 place)
        {
            var pixel = (place - corner) / size * Camera.Picture;
            return new(pixel.X, Camera.Picture.Y - pixel.Y);
        }
    }

    /// <summary>The pointer in the window, from SDL; while that has none, from MonoGame, which is wrong on a full screen without a window manager.</summary>
    Vector2 Pointer => (isPlaced ? Sdl.PointerIn(window.Handle) : null) ?? Mouse.GetState(window).Position.ToVector2().ToNumerics();

    /// <summary>Lets the system read letters only while something is typed: a Chinese input method would keep W, A, S and D for itself.</summary>
    void ListenForText(bool isWanted)
    {
        if (isWanted == isTyping) return;
        isTyping = isWanted;
        if (isWanted) Sdl.SDL_StartTextInput();
        else Sdl.SDL_StopTextInput();
    }

    /// <summary>Lets go of all keys and fingers, when another window gets the focus.</summary>
    public void LetGo()
    {
        keys.Clear();
        fingers.Clear();
        wheel = 0;
        typed.Clear();
        SetRumble(0);
    }

    /// <summary>Reads all gamepads as one, so that it does not matter which one is picked up.</summary>
    PadHands ReadPads()
    {
        if (isPadNew) NameUnknownPads();
        isPadNew = false;
        SetRumble(Devices.Rumble);
        var hands = new PadHands();
        for (int i = 0; i < GamePad.MaximumGamePadCount; i++)
        {
            var pad = GamePad.GetState(i, GamePadDeadZone.None);
            if (!pad.IsConnected) continue;
            hands = new(Further(hands.LeftStick, pad.ThumbSticks.Left.ToNumerics()), Further(hands.RightStick, pad.ThumbSticks.Right.ToNumerics()),
                Math.Max(hands.LeftTrigger, pad.Triggers.Left), Math.Max(hands.RightTrigger, pad.Triggers.Right))
            {
                Buttons = hands.Buttons | ButtonsOf(pad), IsThere = true,
            };
        }
        return hands;
    }

    /// <summary>Says in the log which gamepads do nothing. The player is not told: it may be the pedals of another game, which he never unplugs.</summary>
    static void NameUnknownPads()
    {
        foreach (string name in Sdl.UnknownPads)
            Log.Message($"{name} is not used, since nobody knows where its buttons are. The variable SDL_GAMECONTROLLERCONFIG can say it.");
    }

    static Vector2 Further(Vector2 a, Vector2 b) => a.LengthSquared() > b.LengthSquared() ? a : b;

    static uint ButtonsOf(GamePadState pad)
    {
        uint bits = 0;
        foreach (var (button, control) in ButtonNames)
            if (pad.IsButtonDown(button)) bits |= 1u << (int)control;
        return bits;
    }

    void SetRumble(float strength)
    {
        if (strength == rumble) return;
        rumble = strength;
        for (int i = 0; i < GamePad.MaximumGamePadCount; i++)
            if (GamePad.GetCapabilities(i).IsConnected) GamePad.SetVibration(i, strength, strength);
    }

    /// <summary>Called for each event. MonoGame names keys by their letters, not their places, and misses clicks that are over before the next frame.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Watch(nint userData, Sdl.Event* happened)
    {
        var kind = happened->Kind;
        switch (kind)
        {
            case EventKind.KeyDown or EventKind.KeyUp:
                Change(KeyPlaces.At(happened->KeyPlace), isHeld: kind == EventKind.KeyDown);
                break;
            case EventKind.MouseButtonDown or EventKind.MouseButtonUp:
                Change(MouseButtons.ElementAtOrDefault(happened->MouseButton), isHeld: kind == EventKind.MouseButtonDown);
                break;
            case EventKind.MouseWheel: wheel += happened->WheelSteps; break;
            case EventKind.MouseMotion: isPlaced = true; break;
            case EventKind.WindowChanged: isPlaced &= happened->Change is not (Sdl.WindowChange.Moved or Sdl.WindowChange.Sized); break;
            case EventKind.FingerDown: fingers.Down(happened->Finger, new(happened->FingerX, happened->FingerY)); break;
            case EventKind.FingerMotion: fingers.Move(happened->Finger, new(happened->FingerX, happened->FingerY)); break;
            case EventKind.FingerUp: fingers.Up(happened->Finger); break;
            case EventKind.PadAdded: isPadNew = true; break;
        }
        return 1;

        static void Change(Key key, bool isHeld)
        {
            if (key != Key.None) keys.Add(key, isHeld);
        }
    }
}
