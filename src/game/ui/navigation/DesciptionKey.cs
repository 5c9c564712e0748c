namespace LanternsBelow;

/// <summary>A key hint: an action, and the number of the text that says what its key does on this screen.</summary>
public sealed class DesciptionKey(ActionDescriptionInputType key, int description)
{
    public ActionDescriptionInputType key = key;
    public int description = description;

    /// <summary>The action whose button the hint shows on a gamepad.</summary>
    public ActionDescriptionInputType padKey = key;

    /// <summary>Called when the hint itself is clicked. If it is null, a click acts like the key.</summary>
    public Action? Clicked;

    /// <summary>Whether the hint only names the key that chooses something. A touch screen needs no button for it: there the player touches it.</summary>
    public bool IsForKeysOnly => description == Texts.Choose;

    public bool IsClickable => Clicked != null
        || key is ActionDescriptionInputType.Use or ActionDescriptionInputType.Back or ActionDescriptionInputType.Space or ActionDescriptionInputType.Apply;

    /// <summary>The action whose key the hint shows.</summary>
    public ActionDescriptionInputType KeyOn(InputDeviceType device)
    {
        if (device == InputDeviceType.XJoystick) return padKey;
        // the player may have bound the action to a key that does something else on screens
        var bindings = GlobalInputManager.GetPlayerActionOfType(key)?.Bindings;
        bool isKeyTaken = bindings?.Exists(it => !it.IsPad && GlobalInputManager.interfaceActions.IsUsedByScreens(it)) == true;
        return isKeyTaken ? padKey : key;
    }

    public void Click()
    {
        if (Clicked != null) Clicked();
        else GlobalInputManager.interfaceActions.Press(key);
    }
}
