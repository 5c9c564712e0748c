namespace LanternsBelow;

/// <summary>One hint: an action, and the number of the text that says what it does just now. Two records are two hints, even with equal words.</summary>
public sealed class DesciptionKey(ActionDescriptionInputType key, int description)
{
    public ActionDescriptionInputType key = key;
    public int description = description;

    /// <summary>
    /// The action that a gamepad has for it, if that is another one. So has a keyboard on which the key for the first has other work on screens.
    /// </summary>
    public ActionDescriptionInputType padKey = key;

    /// <summary>Called when the hint itself is clicked, for those who have only a mouse. The keys of screens need not say what it does.</summary>
    public Action? Clicked;

    /// <summary>Whether fingers need no button for it, since they touch what it is about.</summary>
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
