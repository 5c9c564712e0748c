namespace LanternsBelow;

/// <summary>Holds the player's actions and the keys that he has bound to them, and knows the device he uses, the cursor, and the gamepad's rumble.</summary>
public static class GlobalInputManager
{
    static bool isInit;
    static VibrationHandler? vibrationHandler;

    public static event Action<InputAction> OnRebindingSuccessful = _ => { };
    public static event Action OnFailRebinding = () => { };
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

    /// <summary>Takes over the saved keys, if any, but not for actions whose keys are fixed.</summary>
    public static void LoadBindings()
    {
        if (UserProfileController.profile?.setting.keyBindings is { Length: > 0 } saved) playerActions.Load(saved);
        foreach (var action in playerActions.Actions)
            if (playerActions.isIgnorSettingKeys(action)) action.ResetKeys();
        GiveSpareKeys();
    }

    /// <summary>Adds further keys to some actions, unless the player has bound those keys to others.</summary>
    static void GiveSpareKeys()
    {
        Give(Key.Enter, playerActions.use);
        Give(Key.J, playerActions.jump);
        GivePrinted("+", playerActions.zoomIn);
        GivePrinted("-", playerActions.zoomOut);

        static void GivePrinted(string sign, InputAction action)
        {
            var key = Array.Find(Enum.GetValues<Key>(), it => Devices.KeyLabel(it) == sign);
            if (key != Key.None && !action.Bindings.Contains(key)) Give(key, action); // one that is there keeps its place: the player changes the first
        }

        static void Give(Key key, InputAction action)
        {
            action.Bindings.Remove(key); // it may be there by default, although the player has bound it to another action
            if (!playerActions.Actions.Any(it => it.Bindings.Contains(key))) action.Bindings.Add(key);
        }
    }

    public static void SaveBindings()
    {
        if (UserProfileController.profile is not { } profile) return;
        profile.setting.keyBindings = playerActions.Save();
        Game.SaveGame();
    }

    /// <summary>Gives all actions their original keys again. Not saved until <see cref="SaveBindings"/>.</summary>
    public static void ResetBindings()
    {
        playerActions.Reset();
        GiveSpareKeys();
    }

    /// <summary>Binds an action to the next key or gamepad button that is pressed, in place of its first one. Escape and Start change nothing.</summary>
    public static void ListenForRebindAction(InputAction action)
    {
        bool isPad = currentInputDeviceType == InputDeviceType.XJoystick;
        Input.Listen(binding => // returns whether to stop listening
        {
            if (playerActions.escape.Bindings.Contains(binding) || binding.IsPad && !isPad)
            {
                OnFailRebinding();
                return true;
            }
            bool isUsable = isPad ? binding.IsPad : PlayerActionKey.IsBindable(binding);
            if (!isUsable) return false;
            if (isPad) playerActions.Swap(action, binding);
            else
            {
                int first = action.Bindings.FindIndex(PlayerActionKey.IsBindable);
                playerActions.Bind(action, binding, first >= 0 ? action.Bindings[first] : null);
                GiveSpareKeys();
            }
            OnRebindingSuccessful(action);
            return true;
        });
    }

    public static InputAction? GetPlayerActionOfType(ActionDescriptionInputType type) =>
        interfaceActions.GetPlayerActionOfType(type) ?? playerActions.GetPlayerActionOfType(type);

    /// <summary>Sets the cursor, which is shown only while keyboard and mouse are used.</summary>
    public static void SetActiveCursor(CursorType type)
    {
        currentCursorType = type;
        if (HasMouse) UICursorView.Instance?.SetStateView(type);
    }

    /// <summary>Makes the gamepad tremble for some seconds, also while the game is paused. Of several at the same time, the strongest counts.</summary>
    public static void Vibration(float intensity, float lifeTimeSc) => vibrationHandler?.Vibrate(Math.Clamp(intensity, 0, 1), lifeTimeSc);

    static void FocusApp(bool isFocus)
    {
        if (isFocus) SetActiveCursor(currentCursorType);
    }

    static void ChengeActiveDevice(Device device)
    {
        var type = device switch { Device.Gamepad => InputDeviceType.XJoystick, Device.Touch => InputDeviceType.Touch, _ => InputDeviceType.Keyboard };
        bool isNew = type != currentInputDeviceType;
        currentInputDeviceType = type;
        if (type == InputDeviceType.Keyboard) SetActiveCursor(currentCursorType);
        else UICursorView.Instance?.SetStateView(CursorType.None);
        if (!isNew) return;
        Log.Message($"Device type {type}");
        OnChangeInputDevice?.Invoke(type);
    }
}
