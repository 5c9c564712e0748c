namespace LanternsBelow;

/// <summary>The actions that screens and menus are used with. Their keys never change.</summary>
public sealed class InterfaceActionsKeys : ActionSet
{
    const int FramesToRepeat = 24; // until a held direction moves the selection again
    const int FramesBetween = 7; // from then on, between two moves
    const float DoublePress = 0.4f; // seconds within which two presses may be one double press
    const float SecondsToNotice = 1; // seconds that a player needs to notice a page that opened by itself

    public readonly InputAction moveLeft, moveUp, moveRight, moveDown;
    public readonly InputAxes move;
    public readonly InputAction back, use, apply, space, rtClick;
    public readonly InputAction[] keysNumber;
    [UnusedButFixed] public readonly InputAction key1, key2, key3, key4, key5, key6, key7, key8, key9;

    public event Action? OnBack, OnUse, OnApply, OnSpace;

    /// <summary>Raised with the direction when the selection moves: once for a press, and then repeatedly while it is held.</summary>
    public event Action<Direction4>? OnMove;

    /// <summary>Raised with the index of a number key, from 0 to 8.</summary>
    public event Action<int>? OnNumberKey;

    int heldFrames; // since a direction was pressed
    double confirmFrom, keysFrom; // the times from which the confirming keys, and all keys, are heard again

    /// <summary>Whether the present move is a repetition by a held key.</summary>
    public bool isRepeating => heldFrames > 1;

    public InterfaceActionsKeys()
    {
        moveLeft = Add("MoveLeft", Key.A, Key.Left, Pad.LeftStickLeft, Pad.DPadLeft, Pad.RightStickLeft);
        moveUp = Add("MoveUp", Key.W, Key.Up, Pad.LeftStickUp, Pad.DPadUp, Pad.RightStickUp);
        moveRight = Add("MoveRight", Key.D, Key.Right, Pad.LeftStickRight, Pad.DPadRight, Pad.RightStickRight);
        moveDown = Add("MoveDown", Key.S, Key.Down, Pad.LeftStickDown, Pad.DPadDown, Pad.RightStickDown);
        move = new(moveLeft, moveRight, moveDown, moveUp);
        back = Add("Back", Key.Escape, Pad.Action2, Pad.Start, Pad.Back, Pad.Menu, Pad.Options, Pad.Command); // every key that opens the pause also closes it
        use = Add("Use", Key.E, Pad.Action1);
        apply = Add("Apply", Key.Enter, Pad.Action4);
        space = Add("Space", Key.Space, Pad.Action3);
        rtClick = Add("Right Stick Click", Pad.RightTrigger); // the trigger, in spite of its name
        keysNumber = [key1 = Number(1), key2 = Number(2), key3 = Number(3), key4 = Number(4), key5 = Number(5), key6 = Number(6), key7 = Number(7),
            key8 = Number(8), key9 = Number(9)];

        InputAction Number(int key) => Add($"Key{key}", Key.Digit1 + key - 1);
    }

    public void Update()
    {
        if (!AreKeysHeard)
        {
            heldFrames = 0;
            return;
        }
        CountHeld();
        if (IsMoved) OnMove?.Invoke(AngleHelper.Axes2Direction(move.Value.X, move.Value.Y));
        if (back.IsPressed) OnBack?.Invoke();
        if (CanConfirm)
        {
            if (use.IsPressed || apply.IsPressed || space.IsPressed) Pointer.SelectPointed();
            if (use.IsPressed) OnUse?.Invoke();
            if (apply.IsPressed) OnApply?.Invoke();
            if (space.IsPressed) OnSpace?.Invoke();
        }
        int number = Array.FindIndex(keysNumber, it => it.IsPressed);
        if (number >= 0) OnNumberKey?.Invoke(number);
    }

    bool IsMoved
    {
        get
        {
            int repeatedFor = heldFrames - FramesToRepeat; // frames; below 1 while the key does not repeat yet
            return heldFrames == 1 || repeatedFor > 0 && repeatedFor % FramesBetween == 1;
        }
    }

    /// <summary>Counts the frames since a direction was pressed. One that was held before the screen opened, as for a running hero, does not count.</summary>
    void CountHeld()
    {
        if (move.IsPressed) heldFrames = 1;
        else if (heldFrames > 0) heldFrames++;
        if (move.Value == default || OnMove == null) heldFrames = 0;
    }

    /// <summary>Ignores the confirming keys for a moment, so that a double press does not answer a question that its first press has opened.</summary>
    public void IgnoreConfirming() => confirmFrom = Time.RealNow + DoublePress;

    /// <summary>Ignores all keys for a moment after a page has opened by itself: the player still presses them to play.</summary>
    public void IgnoreKeysForNewPage() => confirmFrom = keysFrom = Time.RealNow + SecondsToNotice;

    public bool CanConfirm => Time.RealNow >= confirmFrom;

    public bool AreKeysHeard => Time.RealNow >= keysFrom;

    /// <summary>Does what the key of an action does, as if it had been pressed.</summary>
    public void Press(ActionDescriptionInputType key)
    {
        if (!AreKeysHeard && GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch) return; // a thumb may still lie on the screen from aiming
        if (key == ActionDescriptionInputType.Use) Selection.Current?.Click();
        var pressed = key switch
        {
            ActionDescriptionInputType.Use => OnUse,
            ActionDescriptionInputType.Back => OnBack,
            ActionDescriptionInputType.Space => OnSpace,
            ActionDescriptionInputType.Apply => OnApply,
            _ => null,
        };
        pressed?.Invoke();
    }

    public InputAction? GetPlayerActionOfType(ActionDescriptionInputType type) => type switch
    {
        ActionDescriptionInputType.Use => use,
        ActionDescriptionInputType.Back => back,
        ActionDescriptionInputType.Space => space,
        ActionDescriptionInputType.Apply => apply,
        _ => null,
    };

    /// <summary>Whether screens use a key themselves. If such a key is bound to the action that opens a screen, it does not close that screen.</summary>
    public bool IsUsedByScreens(Binding key) =>
        Array.Exists<InputAction>([moveLeft, moveUp, moveRight, moveDown, use, apply, space, rtClick], it => it.Bindings.Contains(key));
}
