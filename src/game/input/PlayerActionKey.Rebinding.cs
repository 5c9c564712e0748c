namespace LanternsBelow;

/// <summary>Which keys and buttons the player may give to which actions.</summary>
public sealed partial class PlayerActionKey
{
    /// <summary>Tells whether the player cannot change the keys of an action.</summary>
    public bool isIgnorSettingKeys(InputAction action) =>
        Array.IndexOf([escape, jump, selectRoom, mouseClickLeft, mouseClickRight, mouseScroll], action) >= 0;

    /// <summary>Tells whether the player may bind actions to a key or a mouse button: not to the buttons that the game needs itself.</summary>
    public static bool IsBindable(Binding it) => it.IsKeyboard || it.IsMouse && it.Key is Key.MouseMiddle or Key.MouseBack or Key.MouseForward;

    /// <summary>Whether some action can no longer be reached by the keyboard.</summary>
    public bool isHasUnbindingKey => Actions.Any(HasNoKey);

    public bool HasNoKey(InputAction it) => !isIgnorSettingKeys(it) && !it.Bindings.Exists(IsBindable);

    /// <summary>Gives an action another button of the gamepad. An action of the same place that had this button gets the old one.</summary>
    public void Swap(InputAction action, Binding button)
    {
        int first = action.Bindings.FindIndex(it => it.IsPad);
        if (first < 0)
        {
            action.Bindings.Add(button);
            return;
        }
        var old = action.Bindings[first];
        foreach (var other in Actions)
        {
            if (other == action || PlaceOf(other) != PlaceOf(action)) continue;
            int taken = other.Bindings.IndexOf(button);
            if (taken >= 0) other.Bindings[taken] = old;
        }
        action.Bindings[first] = button;
        // help and map pressed together open the help, so they need two buttons: if they have the same now, help takes the other one of the exchanged two
        int shared = help.Bindings.FindIndex(it => it.IsPad && map.Bindings.Contains(it));
        if (shared >= 0) help.Bindings[shared] = map.Bindings.Contains(button) ? old : button;
    }

    enum Place { Play, Map, Help }

    /// <summary>Where an action is used. Two of one place cannot share a button.</summary>
    Place PlaceOf(InputAction it)
    {
        if (it == help) return Place.Help;
        bool isOnMap = Array.IndexOf([legend, zoomIn, zoomOut, jump, selectRoom], it) >= 0;
        return isOnMap ? Place.Map : Place.Play;
    }
}
