using LanternsBelow;
using LanternsBelow.Localization;

public sealed class InputTests : FreshWorld
{
    /// <param name="between">the events between two frames: + down, - up</param>
    /// <param name="frames">how many keys are held in the frames that follow</param>
    [TestCase("+-", "10", TestName = "{m}: A click shorter than a frame is seen for one frame")]
    [TestCase("+-+-", "1010", TestName = "{m}: A quick double click is two clicks")]
    [TestCase("+++", "111", TestName = "{m}: A key that repeats itself stays down")]
    public void NothingPressedIsLost(string between, string frames)
    {
        var keys = new KeyChanges();
        foreach (char change in between) keys.Add(Key.MouseLeft, change == '+');
        Assert.That(string.Concat(frames.Select(_ => keys.Next().Length)), Is.EqualTo(frames));
    }

    /// <summary>The numbers are scan codes, which tell where a key lies on any keyboard.</summary>
    [Test]
    public void KeysAreKnownByTheirPlace()
    {
        Assert.That(((int[])[26, 4, 22, 7, 8, 44, 79, 30, 41]).Select(KeyPlaces.At),
            Is.EqualTo(new[] { Key.W, Key.A, Key.S, Key.D, Key.E, Key.Space, Key.Right, Key.Digit1, Key.Escape }));

        Key[] all = [.. Enum.GetValues<Key>().Where(it => it != Key.None && ((Binding)it).IsKeyboard)];
        Assert.That(all.Where(it => KeyPlaces.Of(it) < 0), Is.Empty, "each key has a place");
        Assert.That(all.Select(it => KeyPlaces.At(KeyPlaces.Of(it))), Is.EqualTo(all));
    }

    [Test]
    public void KeysAreCalledByTheirLetterOnThisKeyboardIfAFontHasIt()
    {
        Devices.KeyLabel = key => key switch { Key.E => "У", Key.R => "ئ", _ => null };
        var keys = GlobalInputManager.playerActions;
        Assert.That(InputActionKeyName.GetKeyboardKeyName(keys.use), Is.EqualTo("У"));
        Assert.That(InputActionKeyName.GetKeyboardKeyName(keys.reload), Is.EqualTo("R"), "no font has its letter");
        Assert.That(InputActionKeyName.GetKeyboardKeyName(keys.map), Is.EqualTo("Tab"));
    }

    [TestCase(Key.LeftShift, "Umschalt links")]
    [TestCase(Key.Delete, "Entf")]
    [TestCase(Key.MouseForward, "Maus: vor")]
    [TestCase(Key.Keypad7, "Num 7")]
    [TestCase(Key.KeypadPlus, "Num +")]
    [TestCase(Key.F5, "F5")]
    public void KeysAreCalledByTheWordOfTheLanguage(Key key, string german)
    {
        GameInitializer.InitGame();
        LocalizationManager.ChangeLanguage(GameLanguage.German);
        var reload = GlobalInputManager.playerActions.reload;
        reload.Bindings.Clear();
        reload.Bindings.Add(key);
        Assert.That(InputActionKeyName.GetCap(InputDeviceType.Keyboard, reload), Is.EqualTo(german));
    }

    [Test]
    public void TheDeviceIsTheOneUsedLast()
    {
        List<Device> used = [];
        Devices.Changed += used.Add;
        var idlePad = new Hands { Pad = new() { IsThere = true } };
        Steps(1, idlePad);
        Steps(1, new Hands { Pad = new(new(0.1f, 0), default) { IsThere = true } }); // a stick that rests slightly off its middle
        Steps(2, HoldingPad(Pad.Action1));
        Steps(1, idlePad with { Pointer = new(1, 1) });
        Steps(1, idlePad with { Touches = [new(0, default)] });
        Steps(1, Hands.Holding(new(1, 1), Key.W) with { Pad = idlePad.Pad });
        Steps(1, HoldingPad(Pad.Start));
        Steps(1); // unplugged
        Assert.That(used, Is.EqualTo(new[] { Device.Gamepad, Device.Touch, Device.Keyboard, Device.Gamepad, Device.Keyboard }));
    }

    /// <summary>The mouse stays far to the right all the time.</summary>
    [Test]
    public void AnAttackAimedDuringARollGoesThereAfterIt([Values] bool isThrownByPad)
    {
        PlayAlone();
        Give("Grenade");
        static Hands Holding(PadHands pad, params Key[] keys) => Hands.Holding(Camera.Picture, keys) with { Pad = pad };
        PadHands idle = new() { IsThere = isThrownByPad };
        Steps(12, isThrownByPad ? Holding(idle with { RightTrigger = 1 }) : Holding(idle, Key.Space));
        Steps(2, isThrownByPad ? Holding(idle with { LeftTrigger = 1, RightStick = -Vector2.UnitX }) : Holding(idle, Key.Left));
        Assert.That(Hero.currentState, Is.TypeOf<SpellFlipPlayer>());

        Steps(40, Holding(idle));
        Assert.That(Hero.faceDirection, Is.EqualTo(Direction4.Left));
    }

    [Test]
    public void AKeyIsBoundAnewByPressingIt()
    {
        GlobalInputManager.Initialize();
        var keys = GlobalInputManager.playerActions;
        string first = keys.Save();
        GlobalInputManager.OnRebindingSuccessful += action => told.Add(action.Name);
        GlobalInputManager.OnFailRebinding += () => told.Add("refused");

        Steps(1, Hands.Holding(default, Key.Enter));
        GlobalInputManager.ListenForRebindAction(keys.reload);
        Steps(2, Hands.Holding(default, Key.Enter)); // the key that chose the row is still down
        Steps(1, Hands.Holding(default, Key.Q));
        Assert.That(keys.reload.Bindings[0], Is.EqualTo((Binding)Key.Q));
        Assert.That(keys.swapWeapon.Bindings.Exists(it => it.IsKeyboard), Is.False);
        Assert.That(keys.isHasUnbindingKey);
        Assert.That(keys.reload.IsPressed, Is.False);

        Steps(1);
        Steps(1, Hands.Holding(default, Key.Q));
        Assert.That(keys.reload.IsPressed);

        GlobalInputManager.ListenForRebindAction(keys.reload);
        Steps(1, Hands.Holding(default, Key.Escape));
        Assert.That(keys.reload.Bindings[0], Is.EqualTo((Binding)Key.Q));
        Assert.That(keys.escape.IsPressed, Is.False);
        Assert.That(told, Is.EqualTo(new[] { "Reload", "refused" }));

        string changed = keys.Save();
        keys.Reset();
        keys.Load(changed);
        Assert.That(keys.Save(), Is.EqualTo(changed));

        keys.Load("Reload=;;=;Nothing=Q;Use=Blah,999,PadX,,E;" + (char)0);
        Assert.That(keys.reload.Bindings, Is.Empty);
        Assert.That(keys.use.Bindings.Single(), Is.EqualTo((Binding)Key.E));

        keys.Load(first);
        Assert.That(keys.Save(), Is.EqualTo(first));
    }

    /// <summary>Whatever a file says, one key pauses the game, and Enter and J do one thing each.</summary>
    [Test]
    public void SavedKeysLeaveAWayToPauseAndOneActionForEachKey()
    {
        UserProfileController.InitEmpty();
        GlobalInputManager.Initialize();
        var keys = GlobalInputManager.playerActions;
        Load("Escape=;Mouse1=");
        Assert.That(ActionsOf(Key.Enter), Is.EqualTo("Use"));
        Assert.That(ActionsOf(Key.J), Is.EqualTo("Jump"));

        Load("Reload=Enter;LeftMove=J");
        Assert.That(ActionsOf(Key.Enter), Is.EqualTo("Reload"));
        Assert.That(ActionsOf(Key.J), Is.EqualTo("LeftMove"));

        GlobalInputManager.ResetBindings();
        Assert.That(ActionsOf(Key.Enter), Is.EqualTo("Use"));

        string ActionsOf(Key key) => string.Join(' ', keys.Actions.Where(it => it.Bindings.Contains(key)).Select(it => it.Name));

        void Load(string saved)
        {
            UserProfileController.profile!.setting.keyBindings = saved;
            GlobalInputManager.LoadBindings();
            Assert.That(keys.escape.Bindings[0], Is.EqualTo((Binding)Key.Escape));
            Assert.That(keys.mouseClickLeft.Bindings.Single(), Is.EqualTo((Binding)Key.MouseLeft));
        }
    }

    [Test]
    public void GivingAButtonToOneActionLeavesTheOthersTheirs()
    {
        var keys = new PlayerActionKey();
        InputAction[] inPlay =
        [
            keys.use, keys.reload, keys.swapWeapon, keys.spell1, keys.spell2, keys.spell3, keys.inventory, keys.map, keys.belt1, keys.belt2, keys.belt3, keys.belt4,
        ];
        static Binding ButtonOf(InputAction it) => it.Bindings.Find(binding => binding.IsPad);
        Binding[] buttons = [.. inPlay.Select(ButtonOf)];
        foreach (var action in keys.Actions.Where(it => !keys.isIgnorSettingKeys(it)))
            foreach (var button in buttons)
            {
                keys.Reset();
                keys.Swap(action, button);
                Assert.That(inPlay.Select(ButtonOf), Is.Unique, $"{action.Name} by {button.Name}");
                Assert.That(ButtonOf(keys.help), Is.Not.EqualTo(ButtonOf(keys.map)), $"{action.Name} by {button.Name}");
            }
    }

    /// <summary>The right shoulder button opens the map, and both together the help. A player never presses both in the same frame.</summary>
    /// <param name="leftLater">frames from the right button to the left one</param>
    [TestCase(0, "help")]
    [TestCase(3, "help")]
    [TestCase(-3, "help")]
    [TestCase(20, "map")]
    public void BothShoulderButtonsNeedNotBePressedInOneFrame(int leftLater, string expected)
    {
        Play();
        bool hasStruck = false;
        GamePlayInputHandler.Inst!.OnHelp += () => told.Add("help");
        GamePlayInputHandler.Inst.OnMapUse += () => told.Add("map");
        for (int i = -10; i < 12; i++)
        {
            List<Pad> held = [];
            if (i >= 0) held.Add(Pad.RightBumper);
            if (i >= leftLater) held.Add(Pad.LeftBumper);
            Steps(1, HoldingPad([.. held]));
            hasStruck |= Hero.input.spell >= 0;
            if (told.Count > 0) break;
        }
        Assert.That(told.Single(), Is.EqualTo(expected));
        Assert.That(hasStruck, Is.EqualTo(leftLater < 0), "the left button alone uses an ability at once");
    }

    static readonly object[] openers =
    [
        new object[] { GamePlayUI.miniMapScreen, Hands.Holding(default, Key.Tab) }, new object[] { GamePlayUI.miniMapScreen, HoldingPad(Pad.RightBumper) },
        new object[] { GamePlayUI.inventoryWindow, Hands.Holding(default, Key.I) },
        new object[] { GamePlayUI.pauseScreen, Hands.Holding(default, Key.Escape) }, new object[] { GamePlayUI.pauseScreen, HoldingPad(Pad.Start) },
        new object[] { GamePlayUI.helpScreen, Hands.Holding(default, Key.F1) }, new object[] { GamePlayUI.helpScreen, HoldingPad(Pad.LeftBumper, Pad.RightBumper) },
    ];

    [TestCaseSource(nameof(openers))]
    public void WhatOpensAScreenClosesIt(string screen, Hands hands)
    {
        Play();
        var idle = hands.Pad.IsThere ? HoldingPad() : default;
        foreach (string expected in (string[])[screen, GamePlayUI.battleScreen, screen])
        {
            Steps(3, hands);
            Seconds(0.5, idle);
            Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(expected));
        }
    }

    [Test]
    public void AKeyThatScreensUseCanOpenOneButNotCloseIt()
    {
        Play();
        var keys = GlobalInputManager.playerActions;
        keys.Bind(keys.inventory, Key.E, Key.I);
        Assert.That(ScreenAfter(Key.E), Is.EqualTo(GamePlayUI.inventoryWindow));
        Assert.That(ScreenAfter(Key.E), Is.EqualTo(GamePlayUI.inventoryWindow), "there it puts things on");
        Assert.That(ScreenAfter(Key.Escape), Is.EqualTo(GamePlayUI.battleScreen));

        static string? ScreenAfter(Key key)
        {
            Steps(3, Hands.Holding(default, key));
            Seconds(0.5);
            return GameplayUIManager.Inst!.currentActiveelement;
        }
    }

    [Test]
    public void TwoKeysOfOneActionActOnceInScreens()
    {
        var keys = GlobalInputManager.interfaceActions;
        keys.OnMove += way => told.Add(way.ToString());
        keys.OnNumberKey += index => told.Add(index.ToString());
        foreach (Key[] held in (Key[][])[[Key.W, Key.Up], [Key.W], [Key.W, Key.Up], [], [Key.Digit5, Key.Digit3], [Key.Digit3, Key.Digit5]])
        {
            Steps(1, Hands.Holding(default, held));
            keys.Update();
        }
        Assert.That(told, Is.EqualTo(new[] { "Up", "2" }));
    }

    [Test]
    public void AHeldKeyGoesOnMovingInTheScreenWhereItWasPressed()
    {
        var keys = GlobalInputManager.interfaceActions;
        int moves = 0;
        void Hold(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                Steps(1, Hands.Holding(default, Key.D));
                keys.Update();
            }
        }
        Hold(frames: 60); // the hero was running
        keys.OnMove += _ => moves++;
        Hold(frames: 60);
        Assert.That(moves, Is.Zero);

        Steps(1);
        Hold(frames: 20);
        Assert.That(moves, Is.EqualTo(1));

        Hold(frames: 60);
        Assert.That(moves, Is.InRange(6, 12));
    }

    [Test]
    public void APadAimsASpellWhileItsButtonIsHeldAndCastsItWhenItIsLetGo()
    {
        GlobalInputManager.Initialize();
        const int NoSpell = -1, FirstSpell = 0;
        Vector2 middle = default, left = new(-0.9f, 0);
        Check(Read(rightStick: middle, isHeld: true), NoSpell, aim: middle);
        Check(Read(rightStick: left, isHeld: true), NoSpell, aim: left);
        Check(Read(rightStick: middle, isHeld: true), NoSpell, aim: left);
        Check(Read(rightStick: middle, isHeld: false), FirstSpell, aim: left);

        var later = Read(rightStick: left, isHeld: false, leftStick: new(0.29f, 0.9f));
        Check(later, NoSpell, aim: left, Direction4.Left); // without the button the stick shoots
        Assert.That(later.moveDirection, Is.EqualTo(Vector2.UnitY));

        static UnitStateInput Read(Vector2 rightStick, bool isHeld, Vector2 leftStick = default)
        {
            Steps(1, new Hands { Pad = new PadHands(leftStick, rightStick, isHeld ? 1 : 0) { IsThere = true } });
            return UnitStateInput.GetStateInput(GlobalInputManager.playerActions, HeroType.Detective);
        }

        static void Check(UnitStateInput input, int spell, Vector2 aim, Direction4 attack = Direction4.None)
        {
            Assert.That(input.spell, Is.EqualTo(spell));
            Assert.That(input.attackVector, Is.EqualTo(aim));
            Assert.That(input.attack, Is.EqualTo(attack));
        }
    }

    [Test]
    public void TheStrongestRumbleIsFelt()
    {
        Place(it => it.Add<GlobalTime>());
        GlobalInputManager.Initialize();
        GlobalInputManager.Vibration(0.5f, 1);
        GlobalInputManager.Vibration(1.7f, 0.2f);
        GlobalInputManager.Vibration(-1, 2);
        Steps(5);
        Assert.That(Devices.Rumble, Is.EqualTo(1), "1.7 is more than there is");

        Steps(20);
        Assert.That(Devices.Rumble, Is.EqualTo(0.5f));

        Seconds(1);
        Assert.That(Devices.Rumble, Is.EqualTo(0));
    }
}
