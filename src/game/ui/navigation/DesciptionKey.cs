namespace LanternsBelow;

/// <summary>A key hint: an action, and the number of the text that says what it does at present.</summary>
public sealed class DesciptionKey(ActionDescriptionInputType key, int description)
{
    public ActionDescriptionInputType key = key;
    public int description = description;

    /// <summary>The action whose key is shown for a gamepad, and for a keyboard on which screens use the key of the first action themselves.</summary>
    public ActionDescriptionInputType padKey = key;

    /// <summary>Called when the hint itself is clicked. Without it, a click acts like the key.</summary>
    public Action? Clicked;

    /// <summary>Whether touch screens need no button for it, since the player touches the element itself.</summary>
    public bool IsForKeysOnly => description == Texts.Choose;

    public bool IsClickable => Clicked != null || key <= ActionDescriptionInputType.Apply;

    /// <summary>The action whose key the hint shows.</summary>
    public ActionDescriptionInputType KeyOn(InputDeviceType device)
    {
        bool hasOtherWork = GlobalInputManager.GetPlayerActionOfType(key)?.Bindings.Exists(it => !it.IsPad
            && GlobalInputManager.interfaceActions.IsNeeded(it)) == true;
        return device == InputDeviceType.XJoystick || hasOtherWork ? padKey : key;
    }

    public void Click()
    {
        if (Clicked != null) Clicked();
        else GlobalInputManager.interfaceActions.Press(key);
    }
}
