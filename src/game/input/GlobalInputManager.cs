namespace LanternsBelow;

/// <summary>Reads the player's input in each frame, and knows the device that he uses, the cursor, and the gamepad's rumble.</summary>
public static partial class GlobalInputManager
{
    static bool isInit;
    static VibrationHandler? vibrationHandler;

    public static event Action<InputDeviceType>? OnChangeInputDevice;

    public static PlayerActionKey playerActions => field ??= new();
    public static InterfaceActionsKeys interfaceActions => field ??= new();

    public static InputDeviceType currentInputDeviceType { get; private set; }

    /// <summary>Whether the player aims with a mouse, and not with a gamepad or a finger.</summary>
    public static bool HasMouse => currentInputDeviceType == InputDeviceType.Keyboard;

    /// <summary>The cursor that the shown screen asked for, even if the present device shows none.</summary>
    public static CursorType currentCursorType { get; private set; }

    /// <summary>Whether all keys are ignored, since the player types into the console.</summary>
    public static bool isDisabledAllUserInput => Quoxle.isOpen;

    /// <summary>Whether the keys of screens do anything. While a screen fades out, they don't.</summary>
    public static bool AreScreenKeysOn => !isDisabledAllUserInput && !UIFade.IsCovering && !LoadingScreen.IsComing;

    /// <summary>Begins to read the player's input, once the profile is there.</summary>
    public static void Initialize()
    {
        if (isInit) return;
        isInit = true;
        GlobalTime.onUpdate += Update;
        GlobalTime.onApplicationFocus += FocusApp;
        LoadBindings();
        Devices.Changed += ChengeActiveDevice;
        ChengeActiveDevice(Devices.Current);
        vibrationHandler = new(intensity => Devices.Rumble = intensity);
    }

    public static void Update()
    {
        if (isDisabledAllUserInput) return;
        if (AreScreenKeysOn) interfaceActions.Update();
        playerActions.Update();
        vibrationHandler?.Update();
    }

    public static InputAction? GetPlayerActionOfType(ActionDescriptionInputType type) =>
        interfaceActions.GetPlayerActionOfType(type) ?? playerActions.GetPlayerActionOfType(type);

    static void ChengeActiveDevice(Device device)
    {
        var type = device switch { Device.Gamepad => InputDeviceType.XJoystick, Device.Touch => InputDeviceType.Touch, _ => InputDeviceType.Keyboard };
        bool isNew = type != currentInputDeviceType;
        currentInputDeviceType = type;
        if (HasMouse) SetActiveCursor(currentCursorType);
        else UICursorView.Instance?.SetStateView(CursorType.None);
        if (!isNew) return;
        Log.Message($"Device type {type}");
        OnChangeInputDevice?.Invoke(type);
    }

    /// <summary>Sets the cursor, which is shown only while keyboard and mouse are used.</summary>
    public static void SetActiveCursor(CursorType type)
    {
        currentCursorType = type;
        if (HasMouse) UICursorView.Instance?.SetStateView(type);
    }

    static void FocusApp(bool isFocus)
    {
        if (isFocus) SetActiveCursor(currentCursorType);
    }

    /// <summary>Makes the gamepad tremble for some seconds, also while the game is paused. Of several at the same time, the strongest counts.</summary>
    public static void Vibration(float intensity, float lifeTimeSc) => vibrationHandler?.Vibrate(Math.Clamp(intensity, 0, 1), lifeTimeSc);
}
