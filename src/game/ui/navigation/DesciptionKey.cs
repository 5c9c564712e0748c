namespace LanternsBelow;

/// <summary>One hint: an action, and the number of the text that says what it does just now. Two records are two hints, even with equal words.</summary>
public sealed class DesciptionKey(ActionDescriptionInputType key, int description)
{
    public ActionDescriptionInputType key = key;
    public int description = description;

    /// <summary>What a gamepad has for it, if that is another action.</summary>
    public ActionDescriptionInputType padKey = key;

    /// <summary>For those who have only a mouse, the hint itself can be clicked. The keys of screens need not say what it does.</summary>
    public Action? Clicked;

    /// <summary>Fingers touch what it is about, and need no button for it.</summary>
    public bool IsForKeysOnly => description == Texts.Choose;

    public bool IsClickable => Clicked != null || key <= ActionDescriptionInputType.Apply;

    public void Click()
    {
        if (Clicked != null) Clicked();
        else GlobalInputManager.interfaceActions.Press(key);
    }
}
