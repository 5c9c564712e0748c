using LanternsBelow;

/// <summary>Translates keys and mouse into fingers on a touch screen.</summary>
static class TouchScreen
{
    const float Push = 110; // how far a finger moves a stick, in the units of the screen
    const int LeftThumb = 0, RightThumb = 1, Finger = 2;

    static readonly Vector2 middle = Canvas.Screen.Size / 2;

    /// <summary>Where the menu has its arrow to the next hero.</summary>
    static readonly Vector2 nextHero = new(590, 586);

    /// <summary>Which keys the buttons and hints on a screen stand for.</summary>
    static readonly (Key Key, ActionDescriptionInputType Action)[] actions =
    [
        (Key.Escape, ActionDescriptionInputType.Back), (Key.Space, ActionDescriptionInputType.Space),
        (Key.Enter, ActionDescriptionInputType.Apply), (Key.E, ActionDescriptionInputType.Use),
    ];

    // What was so in the last frame: a finger first touches the middle of a stick or button, and is moved then
    static bool wasOnStick, wasShooting, wasOnButton;

    static Vector2? tapped; // where a finger is on a screen, even if another screen has opened under it

    /// <summary>The line of a list that is to be touched.</summary>
    public static Rect? Wanted { get; set; }

    public static Hands Translate(Hands hands, bool isInPlay)
    {
        List<Touch> touches = [];
        if (isInPlay)
        {
            tapped = null;
            TouchControls(hands, Touch);
        }
        else
        {
            wasOnStick = false;
            var place = FindOnScreen(hands);
            tapped = place == null ? null : tapped ?? place; // the finger stays where it is until the keys are let go
            if (tapped is { } there) Touch(Finger, there);
        }
        return default(Hands) with { Touches = touches.Count > 0 ? [.. touches] : null };

        void Touch(int finger, Vector2 place) => touches.Add(new(finger, place / Canvas.Screen.Size * Camera.Picture));
    }

    /// <summary>Plays with the two sticks and the buttons of the battle screen.</summary>
    static void TouchControls(Hands hands, Action<int, Vector2> touch)
    {
        var controls = Scene.Find<TouchButtonSpelManager>()!;
        var aim = Gamepad.AimDirection(hands);
        touch(LeftThumb, controls.moveStick.rest + (wasOnStick ? Gamepad.WalkDirection(hands).Normalized() * Push : default));
        wasOnStick = true;

        bool isShooting = hands.Hold(Key.MouseLeft);
        if (isShooting) touch(RightThumb, controls.shootStick.rest + (wasShooting ? aim * Push : default));
        wasShooting = isShooting;

        var button = FindInPlay(hands, controls);
        if (button is { } place) touch(Finger, place + (wasOnButton ? aim * Push / 2 : default)); // a finger that drags an ability's button aims it
        wasOnButton = button != null;
    }

    /// <summary>Returns the button on the battle screen that does what these keys do: a slot of the belt, or an ability.</summary>
    static Vector2? FindInPlay(Hands hands, TouchButtonSpelManager controls)
    {
        for (int i = 0; i < 4; i++)
            if (hands.Hold(Key.Digit1 + i)) return CentreOf(Scene.Find<UIEquipMobile>()!.slots[i]);
        foreach (var action in GlobalInputManager.playerActions.Actions)
            if (action.Bindings.Exists(it => it.IsKeyboard && hands.Hold(it.Key)) && controls.ButtonOf(action) is { } button) return CentreOf(button);
        return null;
    }

    /// <summary>Returns where to touch a screen for these keys: the next element in that direction, the button for a key, or the selected element.</summary>
    static Vector2? FindOnScreen(Hands hands)
    {
        foreach (var (key, direction) in ((Key, Vector2)[])[(Key.A, -Vector2.UnitX), (Key.D, Vector2.UnitX), (Key.S, -Vector2.UnitY), (Key.W, Vector2.UnitY)])
        {
            if (!hands.Hold(key)) continue;
            bool isChoosingHero = ScreenHandler.Shown == MainMenuUI.SelectHeroes && !Scene.Find<UISelectHeroesScreen>()!.chapterStories.Object.Active;
            return isChoosingHero ? nextHero : FindNext(direction);
        }
        foreach (var (key, action) in actions)
            if (hands.Hold(key)) return FindButton(action) ?? (key is Key.Enter or Key.E && Selection.Current is { } selected ? CentreOf(selected) : middle);
        return null;
    }

    /// <summary>Returns the hint or button that does this when it is touched.</summary>
    static Vector2? FindButton(ActionDescriptionInputType action)
    {
        var hint = Scene.All<UIDescriptionInputKey>()
            .Find(it => it.descriptionKey is { IsClickable: true, IsForKeysOnly: false } shown && shown.padKey == action && it.description is { Enabled: true });
        if (hint != null) return hint.description!.Rect.Centre;
        var button = Scene.All<UIDescriptionInputButton>().Find(it => it.description.key == action && Pointer.Find<Selectable>(CentreOf(it))?.Object == it.Object);
        return button == null ? null : CentreOf(button);
    }

    /// <summary>Returns the nearest element in this direction from the selected one, unless a line of a list is wanted.</summary>
    static Vector2 FindNext(Vector2 direction)
    {
        if (Wanted is { IsRunning: true } wanted) return wanted.Centre;
        var from = Selection.Current is { } selected ? CentreOf(selected) : middle;
        var others = Scene.All<Selectable>()
            .Where(it => it != Selection.Current && it.IsInteractable && Pointer.Find<Graphic>(CentreOf(it))?.Object.GetAbove<Selectable>() == it)
            .Select(CentreOf).Where(it => Vector2.Dot((it - from).Normalized(), direction) > 0.7f);
        return others.DefaultIfEmpty(middle).MinBy(it => Vector2.Distance(it, from));
    }

    static Vector2 CentreOf(Component element) => element.Get<Rect>()!.Centre;
}
