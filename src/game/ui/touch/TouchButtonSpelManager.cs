namespace LanternsBelow;

/// <summary>The touch controls on the battle screen. They turn fingers into the input of a gamepad, and leave other fingers to the interface.</summary>
public sealed class TouchButtonSpelManager : Component
{
    const float BelowWeapon = -176; // height of the small buttons there; the upper edge of the screen has 0

    public TouchSpellButtonController[] spells = [];
    public UseButtonController useButon = null!;
    public TouchButton reload = null!;
    public TouchStick moveStick = null!, shootStick = null!;

    TouchControl[] controls = []; // if several lie under a finger, the first one gets it
    readonly List<int> ownFingers = []; // fingers that came down on a control; until they are lifted, the interface does not see them
    readonly List<int> fingersBefore = []; // all fingers that were down in the last frame
    SceneObject glass = null!; // holds all controls
    IPlayerSpells? hero; // whose abilities the buttons have

    /// <summary>Whether the controls are shown; also while the hero goes through a door, so that a thumb can stay on its stick.</summary>
    bool IsSeen => glass.Active && GameplayUIView.Inst is { isActive: true, screen.isShow: true };

    public static void Build(SceneObject above)
    {
        var glass = above.AddElement("Glass", Rect.Fill());
        var keys = GlobalInputManager.playerActions;
        TouchButtonSpelManager manager = new()
        {
            glass = glass,
            moveStick = TouchStick.Build(glass, new() { left = keys.left, right = keys.right, down = keys.down, up = keys.up }),
            shootStick = TouchStick.Build(glass, new() { left = keys.shootLeft, right = keys.shootRight, down = keys.shootDown, up = keys.shootUp }),
            spells = [.. Enumerable.Range(0, 3).Select(_ => TouchSpellButtonController.Build(glass))],
            useButon = TouchButton.Build(glass, "use", new() { Anchor = default }, new UseButtonController { action = keys.use }),
        };
        TouchButton Small(string sign, InputAction action, float x, float y = -24) =>
            TouchButton.Build(glass, sign, Rect.At(Vector2.One, new(x, y), default), new TouchButton { action = action, piece = "glass_small" });
        manager.reload = Small("reload", keys.reload, -448, BelowWeapon);
        manager.controls = [Small("pause", keys.escape, -24), Small("pockets", keys.inventory, -128), Small("map", keys.map, -232),
            Small("swap", keys.swapWeapon, -344, BelowWeapon), manager.reload,
            manager.useButon, .. manager.spells, manager.moveStick, manager.shootStick];
        UITouchCursorDirection.Build(glass);
        above.Add(manager);
    }

    public static TouchButtonSpelManager? Inst { get => field.Living(); private set; }

    /// <summary>Adds the areas of the controls, where no words should stand.</summary>
    public void AddTaken(List<Bounds> taken)
    {
        if (!IsSeen) return;
        foreach (var control in controls)
            if (control.Object.IsActiveInScene) taken.Add(control.Get<Rect>()!.Area);
    }

    protected override void Wake() => Inst = this;

    public TouchButton? ButtonOf(InputAction action) => controls.OfType<TouchButton>().FirstOrDefault(it => it.action == action);

    protected override void SwitchedOn()
    {
        Input.TouchControls = TurnIntoGamepad;
        TouchBattleScreenSettingItem.OnChangeSetting += SetCurrentSetting;
        SetCurrentSetting(TouchBattleScreenSettingItem.currentSetting);
    }

    protected override void SwitchedOff()
    {
        if (Input.TouchControls == TurnIntoGamepad) Input.TouchControls = null;
        TouchBattleScreenSettingItem.OnChangeSetting -= SetCurrentSetting;
    }

    public void SetCurrentSetting(TouchBattleScreenSetting layout)
    {
        ButtonBattleScreenSetting[] places = [layout.spell1, layout.spell2, layout.spell3];
        for (int i = 0; i < spells.Length; i++) spells[i].Arrange(places[i]);
        var use = useButon.Get<Rect>()!;
        use.Offset = layout.use.Place;
        use.Scale = new(layout.use.size / 100);
        moveStick.Arrange(layout.stickMove, isLeft: true);
        shootStick.Arrange(layout.stickShoot, isLeft: false);
    }

    protected override void LateFrame()
    {
        glass.Active = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
        if (!glass.Active || PlayerManager.instancePlayer is not { } player) return;
        reload.Object.Active = player.rangedWeapon != null;
        if (hero == player) return;
        hero = player;
        var settings = TouchSpellButtonSetting.Of(player.heroType);
        IPlayerSpellAvialable[] states = [player.spell1, player.spell2, player.spell3];
        for (int i = 0; i < spells.Length; i++) spells[i].SetSetting(settings[i], states[i]);
    }

    /// <summary>Turns fingers into the input of a gamepad. PERF: without any, nothing is to be done.</summary>
    Hands TurnIntoGamepad(Hands hands)
    {
        bool isTouched = hands.Touches is { Length: > 0 } || fingersBefore.Count > 0;
        return isTouched ? Read(hands) : hands;
    }

    Hands Read(Hands hands)
    {
        var touches = hands.Touches ?? [];
        if (!IsSeen)
            foreach (var control in controls)
                if (control.currentTouch != null) control.LetGo();
        foreach (var touch in touches) Follow(touch.Finger, touch.Place / Camera.Picture * Canvas.Screen.Size);
        foreach (var control in controls)
            if (control.currentTouch is { } finger && IsLifted(finger)) control.End();
        ownFingers.RemoveAll(IsLifted);
        fingersBefore.Clear();
        foreach (var touch in touches) fingersBefore.Add(touch.Finger);
        var pad = hands.Pad;
        foreach (var control in controls) pad = control.Press(pad);
        if (ownFingers.Count == 0 && pad == hands.Pad) return hands;
        return hands with { Pad = pad with { IsTouch = true }, Touches = Array.FindAll(touches, it => !ownFingers.Contains(it.Finger)) };

        bool IsLifted(int finger) => !Array.Exists(touches, it => it.Finger == finger);
    }

    /// <summary>Moves the control that a finger holds. A finger that has just come down takes hold of the control under it, if there is one.</summary>
    void Follow(int finger, Vector2 place)
    {
        if (Array.Find(controls, it => it.currentTouch == finger) is { } holder) holder.Move(place);
        else if (!fingersBefore.Contains(finger) && IsSeen && Find(place) is { } control)
        {
            control.Begin(finger, place);
            ownFingers.Add(finger);
        }
    }

    /// <summary>Finds the control at a place. Elements of the interface, such as the belt, lie above the areas of the sticks.</summary>
    TouchControl? Find(Vector2 place)
    {
        var control = Array.Find(controls, it => it.currentTouch == null && it.Object.IsActiveInScene && it.Takes(place));
        return control is TouchStick && Pointer.Find<Selectable>(place) != null ? null : control;
    }
}
