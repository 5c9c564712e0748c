namespace LanternsBelow;

/// <summary>The actions that screens and menus are used with. Their keys never change.</summary>
public sealed class InterfaceActionsKeys : ActionSet
{
    const int FramesToRepeat = 24, FramesBetween = 7;

    /// <summary>Seconds in which a second press of a key belongs to the first.</summary>
    const float DoublePress = 0.4f;

    /// <summary>Seconds that a player needs to notice a page that opened by itself.</summary>
    const float ToSee = 1;

    public readonly InputAction moveLeft, moveUp, moveRight, moveDown;
    public readonly InputAxes move;
    public readonly InputAction back, use, apply, space, rtClick;
    public readonly InputAction[] keysNumber;
    [NameOnly] public readonly InputAction key1, key2, key3, key4, key5, key6, key7, key8, key9;

    int held;
    double yesFrom, pageFrom;

    public event Action? OnBack;
    public event Action? OnUse;
    public event Action? OnApply;
    public event Action? OnSpace;

    /// <summary>Told which way the selection moves: once for a push, and then again and again while it is held.</summary>
    public event Action<Direction4>? OnMove;

    /// <summary>Whether what is told now comes from a key that was held, not pressed.</summary>
    public bool isRepeating => held > 1;

    /// <summary>Told the place of a number key, from 0 to 8.</summary>
    public event Action<int>? OnNumberKey;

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
        rtClick = Add("Right Stick Click", Pad.RightTrigger);
        keysNumber = [key1 = Number(1), key2 = Number(2), key3 = Number(3), key4 = Number(4), key5 = Number(5), key6 = Number(6), key7 = Number(7),
            key8 = Number(8), key9 = Number(9)];

        InputAction Number(int key) => Add($"Key{key}", Key.Digit1 + key - 1);
    }

    public void Update()
    {
        if (!IsPageSeen)
        {
            held = 0;
            return;
        }
        if (IsMoved()) OnMove?.Invoke(AngleHelper.Axes2Direction(move.Value.X, move.Value.Y));
        if (back.IsPressed) OnBack?.Invoke();
        if (IsYesHeard)
        {
            if (use.IsPressed || apply.IsPressed || space.IsPressed) Pointer.Arrive();
            if (use.IsPressed) OnUse?.Invoke();
            if (apply.IsPressed) OnApply?.Invoke();
            if (space.IsPressed) OnSpace?.Invoke();
        }
        if (Array.FindIndex(keysNumber, it => it.IsPressed) is >= 0 and var index) OnNumberKey?.Invoke(index);
    }

    /// <summary>Ignores the key that agrees for a moment: it was pressed for something else.</summary>
    public void IgnoreYes() => yesFrom = Time.RealNow + DoublePress;

    /// <summary>Ignores all keys until the player can have seen a page that opened by itself: they were meant for the world, in which he was busy.</summary>
    public void LetPageBeSeen() => yesFrom = pageFrom = Time.RealNow + ToSee;

    public bool IsYesHeard => Time.RealNow >= yesFrom;

    /// <summary>Whether the player can have seen the page that opened by itself last.</summary>
    public bool IsPageSeen => Time.RealNow >= pageFrom;

    /// <summary>Does what the key of an action does, as if it had been pressed.</summary>
    public void Press(ActionDescriptionInputType key)
    {
        if (!IsPageSeen && GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch) return; // the thumb that aimed still lies on the screen
        if (key == ActionDescriptionInputType.Use) Selection.Current?.Click();
        (key switch
        {
            ActionDescriptionInputType.Use => OnUse,
            ActionDescriptionInputType.Back => OnBack,
            ActionDescriptionInputType.Space => OnSpace,
            ActionDescriptionInputType.Apply => OnApply,
            _ => null,
        })?.Invoke();
    }

    /// <summary>
    /// Tells whether the selection moves in this frame. A key that was held before a screen was there to hear it, as by a running hero, moves nothing in
    /// it.
    /// </summary>
    bool IsMoved()
    {
        if (move.IsPressed) held = 1;
        else if (held > 0) held++;
        if (move.Value == default || OnMove == null) held = 0;
        return held == 1 || held > FramesToRepeat && (held - FramesToRepeat) % FramesBetween == 1;
    }

    public InputAction? GetPlayerActionOfType(ActionDescriptionInputType type) => type switch
    {
        ActionDescriptionInputType.Use => use,
        ActionDescriptionInputType.Back => back,
        ActionDescriptionInputType.Space => space,
        ActionDescriptionInputType.Apply => apply,
        _ => null,
    };

    /// <summary>Whether screens have work of their own for a key. Bound to what opens a screen, it does not close it.</summary>
    public bool IsNeeded(Binding key) =>
        Array.Exists<InputAction>([moveLeft, moveUp, moveRight, moveDown, use, apply, space, rtClick], it => it.Bindings.Contains(key));
}
