using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>The screens: their callbacks, where the arrow keys lead, and the key hints.</summary>
public sealed class ScreenTests : FreshWorld
{
    [Test]
    public void WhoeverClosesTheWindowDuringPlayIsAskedOnce(
        [Values(GamePlayUI.battleScreen, GamePlayUI.inventoryWindow, GamePlayUI.miniMapScreen, GamePlayUI.pauseScreen)] string screen)
    {
        PlayAlone();
        Assert.That(Scene.IsStaying(), Is.False, "at the beginning hardly anything can be lost, so the window closes at once");
        Seconds(10);
        GameplayUIManager.Inst!.ShowUIElement(screen);
        Steps(5);
        Assert.That(Scene.IsStaying(), "the first time a question comes");
        Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.pauseScreen));
        Assert.That(Scene.IsStaying(), Is.False, "the second time the window closes");
    }

    [Test]
    public void TheWindowClosesWithoutAQuestionOnTheLastScreen([Values] bool isDeath)
    {
        PlayAlone();
        Seconds(10);
        if (isDeath) Hero.Die();
        else GameplayUIManager.Inst!.ShowWinScreen(LegenderyInfoItemDatabase.BossesType.Dagon);
        Seconds(1);
        Assert.That(Scene.IsStaying(), Is.False, "the window closes");
    }

    /// <summary>Adds a button in this direction from the middle.</summary>
    static SceneObject AddDot(SceneObject it, float angle, float distance)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var dot = it.AddChild($"{angle:0}°");
        dot.Add(new Rect { Offset = new Vector2(cos, sin) * distance, Size = new(2) });
        dot.Add<Button>();
        return dot;
    }

    /// <param name="dots">the direction and distance of each button; 0° is to the right</param>
    [TestCase("60° 100", "60°", TestName = "{m}: just within reach")]
    [TestCase("61° 100", null, TestName = "{m}: just out of reach")]
    [TestCase("10° 200, 35° 80", "35°", TestName = "{m}: of two in a good direction, the nearer")]
    [TestCase("5° 300, 45° 50", "5°", TestName = "{m}: not the nearer one in a bad direction")]
    [TestCase("0° 400, 30° 10", "30°", TestName = "{m}: on the border of a good direction")]
    [TestCase("0° 400, 31° 10", "0°", TestName = "{m}: just beyond the border of a good direction")]
    [TestCase("180° 50, 340° 90", "340°", TestName = "{m}: around the full circle")]
    public void AKeyToTheRightLeadsTo(string dots, string? expected)
    {
        SceneObject from = null!;
        var list = new NavigationList(30, 60);
        Place(it =>
        {
            it.Add<Canvas>();
            from = AddDot(it, angle: 0, distance: 0);
            list.connections = [from, .. dots.Split(", ").Select(dot => dot.Split("° ")).Select(dot => AddDot(it, float.Parse(dot[0]), float.Parse(dot[1])))];
            it.AddChild("Hidden").Active = false;
        });
        Assert.That(list.GetConnectionObject(from, 0)?.Name, Is.EqualTo(expected));
    }

    /// <summary>A player without a mouse reaches everything on a screen from what is chosen first.</summary>
    [Test]
    public void ArrowKeysLeadToEverythingOnAScreen()
    {
        List<string> lost = [];
        int found = 0;
        void Look(string? screen)
        {
            Steps(3);
            if (Selection.Current?.Object is not { } first
                || Scene.All<UISelectionInputGroup>().Find(it => it.navigationList.connections.Contains(first))?.navigationList is not { } list) return;
            List<SceneObject> reached = [first];
            for (int i = 0; i < reached.Count; i++)
                for (int way = 0; way < 360; way += 90)
                    if (list.GetConnectionObject(reached[i], way) is { } next && !reached.Contains(next)) reached.Add(next);
            found += reached.Count;
            lost.AddRange(list.connections.Where(it => it.IsActiveInScene).Except(reached).Select(it => $"{screen}: {it.Parent?.Name}/{it.Name} {it.GetBelow<Label>()?.Text}"));
        }

        MenuTests.OpenMenu();
        foreach (string screen in MainMenuManager.Instance!.elements.Select(it => it.name).Distinct().ToArray())
        {
            MainMenuManager.Instance.ShowUIElement(screen);
            Look(screen);
        }
        MainMenuManager.Instance.ShowUIElement(MainMenuUI.Options);
        foreach (var page in Scene.Find<UIOptionsScreen>()!.options.Where(it => it is UIOptionLines or UIInputOptionsWindow))
        {
            page.root.StartShow();
            page.root.OpenOption(page, isDisableOldObject: true);
            Look(page.Object.Name);
        }
        Play();
        foreach (string screen in GameplayUIManager.Inst!.elements.Select(it => it.name).ToArray())
        {
            GameplayUIManager.Inst.ShowUIElement(screen);
            Look(screen);
        }
        Shop.ShowShop(new() { medicSlot = new() { conreteItem = DataBaseManager.GetItem("AidKit_Small") } });
        Look(GamePlayUI.Shop);
        QuestInventory.ShowQuestInventory(new() { items = [DataBaseManager.GetItem("Chocolate")!] }, sender: null);
        Look(GamePlayUI.questInventory);
        Assert.That(lost, Is.Empty);
        Assert.That(found, Is.GreaterThan(300));
    }

    /// <summary>Left out are the heroes' screen, where steps are heard, and item slots, which have sounds of their own.</summary>
    [TestCase("MainMenu"), TestCase("Gameplay")]
    public void EveryButtonHasItsSounds(string scene)
    {
        Scene.Load(scene);
        Seconds(2);
        var silent = from screen in Scene.Find<ScreenManager>()!.elements
                     from canvas in screen.canvases
                     from it in canvas!.Object.AllBelow<Selectable>(inactiveToo: true)
                     where screen.name is not (MainMenuUI.SelectHeroes or GamePlayUI.battleScreen) && it is not (UIInventoryItemSlot or TextField)
                         && it.Get<UIButtonSoundHelper>() == null
                     select $"{screen.name}: {it.Object.Parent?.Name}/{it.Object.Name}";
        Assert.That(silent.Distinct(), Is.Empty);
    }

    [Test]
    public void AGroupFollowsKeysAndPointerUntilItIsDisabled()
    {
        Button[] buttons = [];
        var group = new UISelectionInputGroup { isEnter = true };
        Place(it =>
        {
            it.Add<GlobalTime>();
            it.AddSharedScreens();
            var list = it.AddCanvas("Screen", 0).Object.AddList(Rect.At(new(0, 1), default, new(400, 500)));
            buttons = [.. Enumerable.Range(0, 3).Select(i => list.AddEntry($"{i}", () => told.Add($"click {i}")))];
            it.Add(group);
            group.InitSelectGroup(buttons);
        });
        GlobalInputManager.Initialize();
        buttons[0].Object.Active = false;
        group.EnableGroup(buttons[0].Object);
        group.OnSelectItem += it => told.Add("to " + Array.IndexOf(buttons, it));
        Press(Key.Down, Key.Down, Key.Enter);
        buttons[1].Select();
        Steps(2);
        Press(Key.Enter);
        group.DisableGroup(isUnselectCurrentElement: true);
        Press(Key.Enter, Key.Up);
        Assert.That(string.Join(", ", told), Is.EqualTo("to 2, click 2, click 1"));
        Assert.That(Selection.Current, Is.Null);
    }

    sealed class Screen(List<string> told, string name) : Component, IScreenInit, IScreenShow, IScreenDisable
    {
        public void Init() => told.Add("init " + name);
        public void StartShow() => told.Add("show " + name);
        public void Disable() => told.Add("hide " + name);
    }

    [Test]
    public void ScreensAreToldInOrder()
    {
        var ui = new GameplayUIManager();
        Place(it =>
        {
            it.Add(ui);
            foreach (string name in (string[])["A", "B"]) ui.Add(name, screen => screen.Add(new Screen(told, name)));
            ui.elements.Add(new("Both", ui.elements[0].canvases[0], null, ui.elements[1].canvases[0]));
        });
        Assert.That(After(ui.InitAllelements), Is.EqualTo("init A, init B"));
        Assert.That(After(() => ui.ShowUIElement("B")), Is.EqualTo("hide A, hide B, hide A, show B"));
        Assert.That(After(() => ui.ShowUIElement("nothing")), Is.EqualTo("hide A, hide B, hide A"));
        Assert.That(ui.currentActiveelement, Is.EqualTo("B"));
        Assert.That(After(() => ui.ShowUIElement("Both")), Does.EndWith("show A"));

        string After(Action act)
        {
            told.Clear();
            act();
            return string.Join(", ", told);
        }
    }

    [Test]
    public void ANewFadeDropsTheOldOnesCallback()
    {
        UIFade fade = null!;
        Place(it => fade = it.AddCanvas("Fade", 0, UIFade.Build).Object.GetBelow<UIFade>()!);
        fade.FadeIn(Colour.Black, () => told.Add("first"), 0.1f);
        Steps(3);
        fade.FadeIn(new(1, 0, 0, 0.3f), () => told.Add("second"), 0.1f);
        Steps(6);
        Assert.That(told, Is.Empty);

        Steps(2);
        Assert.That(told.Single(), Is.EqualTo("second"));
        Assert.That(fade.fadeView.Colour, Is.EqualTo(new Colour(1, 0, 0, 0.3f)));
    }

    [Test]
    public void HintsShowTheKeysOfTheDeviceInUse()
    {
        Place(it => { it.Add<GlobalTime>(); it.AddSharedScreens(); });
        GlobalInputManager.Initialize();
        DesciptionKey choose = new(ActionDescriptionInputType.Use, 339), back = new(ActionDescriptionInputType.Back, 7);
        var panel = UIDescriptionInputPanel.instance!;
        panel.ShowDescriptionsKey(choose, back, choose);
        Assert.That(Shown(), Is.EqualTo("E Choose Esc Back"));

        Steps(1, HoldingPad(Pad.DPadUp));
        Assert.That(Shown(), Is.EqualTo("A Choose B Back"));

        panel.HideDescriptions(choose);
        Assert.That(Shown(), Is.EqualTo("B Back"));

        string Shown() => string.Join(" ", panel.contentList.AllBelow<Label>().Where(it => it.Text != "").Select(it => it.Text));
    }

    [Test]
    public void AQuestionIsAnsweredOnceAndByItsOwnKeys()
    {
        Question question = null!;
        Place(it => { it.Add<GlobalTime>(); it.AddSharedScreens(); question = Question.Build(it.AddCanvas("Screen", 0).Object); });
        GlobalInputManager.Initialize();
        Assert.That(AnswersTo(Key.Space), Is.EqualTo(new[] { "no" }));
        Assert.That(AnswersTo(Key.Enter), Is.EqualTo(new[] { "yes" }));

        List<string> AnswersTo(Key key)
        {
            told.Clear();
            question.Ask(Texts.GoBackToTheLowerLight, isYes => told.Add(isYes ? "yes" : "no"));
            for (int i = 0; i < 3; i++)
            {
                Steps(1, Hands.Holding(default, key));
                Steps(1);
            }
            Assert.That(question.IsOpen, Is.False);
            return told;
        }
    }
}
