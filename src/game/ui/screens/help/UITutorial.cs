namespace LanternsBelow;

/// <summary>The help, with the pages of <see cref="HelpPage"/>. Each hero has pages of his own.</summary>
public sealed class UITutorial : Component, IScreenShow, IScreenDisable
{
    /// <summary>A page, with its button and the line that marks the open one.</summary>
    public sealed record TutorState(SceneObject stateView, Button button, Image indexStateIco)
    {
        public void SetActive(bool isActive) => stateView.Active = indexStateIco.Enabled = isActive;
    }

    public List<TutorState> states = []; // the pages
    public Toggle toggleImage = null!; // is on while no page opens by itself
    public UISelectionInputGroup selectionGroup = null!;

    Button close = null!;

    /// <summary>The index of the open page.</summary>
    public int currentState { get; private set; }

    /// <param name="clips">the clips that show the hero's abilities, in the order of their keys</param>
    internal static void Build(SceneObject it, HeroType hero, string?[] clips)
    {
        it.Add(Rect.Fill());
        it.Add<ScreenFadeIn>();
        it.AddDark();
        var panel = it.AddPanel(new() { Size = new(1440, 840) });
        var tutor = new UITutorial { selectionGroup = it.Add(UISelectionInputGroup.ForUseAndApply()) };
        var name = panel.AddWords("", Rect.At(new(0, 1), new(56, -120), new(600, Font.Text.Capitals)), Tone.Lit);
        name.Object.Add(new UICurrentHeroName { heroNameView = name });
        var row = panel.AddElement("Pages", Rect.At(Vector2.One, new(-56, -32), new(0, 68)));
        row.Get<Rect>()!.FitsWidth = true;
        row.Add(new Row { Spacing = 8 });
        AddArrow(row, "◀", tutor.PressLeft);
        int fighting = hero switch
        {
            HeroType.Thief or HeroType.Ghoul => Texts.WalkAimStrike,
            HeroType.Witch => Texts.WalkAimFillsByItself,
            _ => Texts.WalkAimFire,
        };
        // in the order of HelpPage
        var walking = tutor.AddPage(panel, row, Texts.MovingAndFighting, fighting);
        walking.AddWords(Texts.RedVialIsYourHealth, Rect.At(new(0, 1), new(56, -420), new(600, 240)));
        AddFighting(walking, hero);
        AddAbilities(tutor.AddPage(panel, row, Texts.Abilities, ""), hero, clips);
        AddPockets(tutor.AddPage(panel, row, Texts.PocketsAndMap, Texts.WhatYouWearWorksAtOnce));
        var mind = tutor.AddPage(panel, row, Texts.Mind, Texts.HowWellYouRememberYourself);
        // three of the photographs that show how much of the hero's mind is left
        for (int i = 0; i < 3; i++) mind.AddPiece($"mind_{hero.ToString().ToLowerInvariant()}_{2 * i + 1}", new(0, 1), new(728 + 208 * i, -180));
        tutor.AddPage(panel, row, Texts.LowerLightTitle, Texts.WhatOneHeroLeavesOnTheShelves).AddPiece("photo_lowerlight", new(0, 1), new(728, -180));
        AddArrow(row, "▶", tutor.PressRight);

        var list = panel.AddElement("Switch", Rect.At(default, new(0, 144), new(1416, 60)));
        list.Add(new Column());
        tutor.close = panel.AddButton(Texts.AllRight, Rect.At(new(0.5f, 0), new(0, 48), default), Close);
        tutor.toggleImage = list.AddTickEntry(Texts.DontOpenThesePagesByThemselves);
        tutor.toggleImage.Changed += _ => tutor.ChangeDisableTutor();
        tutor.selectionGroup.InitSelectGroup(tutor.close, tutor.toggleImage);
        it.Add(tutor);
        // left and right turn the pages; up and down move the selection
        it.Add(new ScreenKeys(Texts.Close, Close) { Help = Close, Move = tutor.Turn, Number = tutor.PressNumber });
    }

    SceneObject AddPage(SceneObject panel, SceneObject row, int title, Wording words)
    {
        int index = states.Count;
        var page = panel.AddElement("Page", Rect.Fill());
        page.AddTitle(title, Rect.At(new(0, 1), new(56, -48), new(900, Font.Title.Capitals)));
        page.AddWords(words, Rect.At(new(0, 1), new(56, -180), new(600, 440)));
        var button = row.AddButton((index + 1).ToString(System.Globalization.CultureInfo.InvariantCulture), new() { Size = new(68, 68) },
            () => ShowState(index));
        button.Object.Get<Row>()!.Padding = new(16, 0, 16, 0);
        var mark = button.Object.AddLine(new()
        {
            AnchorMin = Vector2.Zero, AnchorMax = new(1, 0), Pivot = new(0.5f, 1), Offset = new(0, -8), Size = new(-16, 8), IsFree = true,
        }, Tone.Lit);
        states.Add(new(page, button, mark));
        return page;
    }

    static void AddFighting(SceneObject page, HeroType hero)
    {
        bool isMelee = hero is HeroType.Thief or HeroType.Ghoul;
        var keys = AddKeys(page);
        var walk = UIHelpKeyInputItem.Build(keys, Texts.Walk, InputActionType.UpMove, InputActionType.LeftMove, InputActionType.DownMove,
            InputActionType.RightMove);
        var attack = UIHelpKeyInputItem.Build(keys, Texts.AimAndAttack, InputActionType.UpShoot, InputActionType.LeftShoot, InputActionType.DownShoot,
            InputActionType.RightShoot);
        var reload = isMelee || hero == HeroType.Witch ? null : UIHelpKeyInputItem.Build(keys, Texts.Reload, InputActionType.Reload);
        UIHelpKeyInputItem.Build(keys, Texts.Use, InputActionType.Use);
        UIHelpKeyInputItem.Build(keys, Texts.SwapWeapon, InputActionType.SwapWeapon);
        List<(Label, string?)> acts = [(walk, "Run"), (attack, isMelee ? "Melee" : "Fire")];
        if (reload != null) acts.Add((reload, "IsReload"));
        UIHelpActs.Build(page, hero, [.. acts]);
    }

    /// <summary>Adds the abilities with their keys, and what each is good for.</summary>
    static void AddAbilities(SceneObject page, HeroType hero, string?[] clips)
    {
        var list = page.AddElement("List", Rect.At(new(0, 1), new(56, -180), new(1060, 480)));
        list.Add(new Column { Spacing = 24 });
        var abilities = UITutorialSwitcher.AbilitiesOf(hero);
        UIHelpActs.Build(page, hero, [.. UITutorialSwitcher.ReadingOrder(hero).Select(i =>
        {
            var ability = list.AddElement("Ability", Rect.Across());
            ability.Add(new Column { Spacing = 12 });
            var name = UIHelpKeyInputItem.Build(ability, abilities[i].Name, InputActionType.Ability1 + i);
            ability.AddParagraph(abilities[i].Use);
            return (name, clips[i]);
        })]);
    }

    static void AddPockets(SceneObject page)
    {
        var keys = AddKeys(page);
        UIHelpKeyInputItem.Build(keys, Texts.Pockets, InputActionType.Inventory);
        UIHelpKeyInputItem.Build(keys, Texts.Map, InputActionType.Map);
        UIHelpKeyInputItem.Build(keys, Texts.Belt, InputActionType.Belt1, InputActionType.Belt2, InputActionType.Belt3, InputActionType.Belt4);
    }

    static SceneObject AddKeys(SceneObject page)
    {
        var list = page.AddElement("List", Rect.At(new(0, 1), new(728, -180), new(656, 480)));
        list.Add(new Column { Spacing = 24 });
        return list;
    }

    static void AddArrow(SceneObject row, string arrow, Action turn)
    {
        var button = row.AddImage("Arrow", null, new() { Size = new(48, 68) });
        button.Colour = Colour.Clear;
        button.Object.AddWords(arrow, Rect.Fill(), Tone.Brass).Align = new(0.5f);
        var turning = button.Object.Add<Button>();
        turning.Clicked += turn;
        turning.AddSounds();
    }

    public void StartShow()
    {
        GamePlayStateManager.Inst!.StopPlay();
        toggleImage.IsOn = !TutorialController.enable;
        ShowState(TutorialController.stateIndex);
        selectionGroup.EnableGroup(close.Object);
        UISoundsManager.Instance?.PlayUISound(UISoundClipType.Open);
    }

    /// <summary>Hides the pages too, since they read the names of their keys when they are switched on again.</summary>
    public void Disable()
    {
        ChangeDisableTutor(); // saves the choice even if the player has not touched it
        foreach (var state in states) state.SetActive(false);
        selectionGroup.DisableGroup();
    }

    public void ChangeDisableTutor() => TutorialController.enable = !toggleImage.IsOn;
    public static void Close() => UIGameCommonButtons.ReturnToButtleScreen();

    // Turning the pages

    /// <summary>Shows a page and hides the others. If there is no such page, none is shown.</summary>
    public void ShowState(int index)
    {
        for (int i = 0; i < states.Count; i++) states[i].SetActive(i == index);
        if (index < states.Count) currentState = index;
    }

    public void PressLeft() => ShowState((currentState + states.Count - 1) % states.Count);
    public void PressRight() => ShowState((currentState + 1) % states.Count);

    void Turn(Direction4 way)
    {
        if (way == Direction4.Left) PressLeft();
        if (way == Direction4.Right) PressRight();
    }

    void PressNumber(int index)
    {
        if (index < states.Count) ShowState(index);
    }
}
