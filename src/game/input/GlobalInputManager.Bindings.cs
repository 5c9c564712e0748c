namespace LanternsBelow;

/// <summary>The keys that the player has bound to the actions of play: they are loaded, changed in the options, and saved with the settings.</summary>
public static partial class GlobalInputManager
{
    public static event Action<InputAction> OnRebindingSuccessful = _ => { };
    public static event Action OnFailRebinding = () => { };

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

    /// <summary>Binds an action to the next key or gamepad button that is pressed, in place of its first one. Escape and Start change nothing.</summary>
    public static void ListenForRebindAction(InputAction action)
    {
        bool hasPad = currentInputDeviceType == InputDeviceType.XJoystick;
        Input.Listen(binding => // returns whether to stop listening
        {
            if (playerActions.escape.Bindings.Contains(binding) || binding.IsPad && !hasPad)
            {
                OnFailRebinding();
                return true;
            }
            bool isUsable = hasPad ? binding.IsPad : PlayerActionKey.IsBindable(binding);
            if (!isUsable) return false;
            if (hasPad) playerActions.Swap(action, binding);
            else BindKey(action, binding);
            OnRebindingSuccessful(action);
            return true;
        });
    }

    static void BindKey(InputAction action, Binding key)
    {
        int first = action.Bindings.FindIndex(PlayerActionKey.IsBindable);
        playerActions.Bind(action, key, first >= 0 ? action.Bindings[first] : null);
        GiveSpareKeys();
    }

    /// <summary>Gives all actions their original keys again. Not saved until <see cref="SaveBindings"/>.</summary>
    public static void ResetBindings()
    {
        playerActions.Reset();
        GiveSpareKeys();
    }

    public static void SaveBindings()
    {
        if (UserProfileController.profile is not { } profile) return;
        profile.setting.keyBindings = playerActions.Save();
        Game.SaveGame();
    }
}
