namespace LanternsBelow;

/// <summary>The screen after the hero's death: its cause, and the ways to go on.</summary>
public sealed class UIDieScreen : Component, IScreenShow, IScreenInit, IScreenDisable
{
    const float WorldFade = 1.5f; // seconds in which the sounds of the world fade out

    public HeroNote note = null!;

    /// <summary>An item on the hero's belt that would have helped him, with its key.</summary>
    public UIEquipSlot unused = null!;
    public Button returnToSaveRoom = null!;

    /// <summary>Says where the story goes on if the player presses the selected button.</summary>
    public Label prospect = null!;
    public UISelectionInputGroup buttonsGroup = null!;
    public Question windowAnswer = null!;

    bool isHubShown;

    public static void Build(SceneObject it)
    {
        it.AddDark(1);
        for (int i = 1; i < 6; i++) // the background gets redder towards the bottom
        {
            var band = it.AddImage("Band", null,
                new() { AnchorMin = default, AnchorMax = new(1, 0), Pivot = default, Offset = new(0, 180 * (5 - i)), Size = new(0, 180) });
            band.Colour = Colour.FromHex(0x1c0a1a) with { A = 0.16f * i };
        }
        var screen = new UIDieScreen
        {
            note = HeroNote.Build(it, new(0.5f, 1), new(0, -56), hasCause: true),
            buttonsGroup = it.Add(UISelectionInputGroup.ForUseAndApply()),
        };
        var pocket = it.AddElement("Unused", Rect.At(Vector2.Zero, new(1520, 300), new(400, 200)));
        screen.unused = UIEquipSlot.Build(pocket, Vector2.Zero, new(0, 44), "belt");
        pocket.AddWords(Texts.NotUsed, Rect.At(Vector2.Zero, Vector2.Zero, new(400, Font.Text.Capitals)), Tone.Second);
        var row = it.AddElement("Buttons", Rect.At(new(0.5f, 0), new(0, 176), new(1864, Buttons.ButtonHeight)));
        row.Add(new Row { Spacing = 24, IsEven = true, Align = new(0.5f) });
        Button Add(int text, Action clicked) => row.AddButton(text, new() { Size = new(448, Buttons.ButtonHeight) }, clicked);
        var again = Add(Texts.TryAgain, UIGameCommonButtons.RestartGamePlay); // selected first, since the player loses the least by it
        screen.returnToSaveRoom = Add(Texts.ToTheLowerLight, screen.ReturnToSaveRoom);
        screen.buttonsGroup.InitSelectGroup(again, screen.returnToSaveRoom, Add(Texts.MainMenu, UIGameCommonButtons.ReturnMainMenu),
            Add(Texts.Exit, UIGameCommonButtons.Exit));
        screen.prospect = it.AddWords(Texts.YouGoOnFromTheLastSave, Rect.At(new(0.5f, 0), new(0, 108), new(1700, Font.Text.Capitals)), Tone.Second);
        screen.windowAnswer = Question.Build(it);
        it.Add(screen);
    }

    public void Init() => returnToSaveRoom.Object.Active = UIPause.IsHubReachable;

    public void StartShow()
    {
        note.ShowStory();
        var hero = PlayerManager.instancePlayer!;
        note.ShowCause(hero.playerStatsManager.reasonDeath.reason, hero.assailants.Pictures);
        ShowUnused(hero);
        note.TypeAdvice();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        buttonsGroup.EnableGroup();
        UIFade.Instance?.FadeOut(null); // the screen is still red from his death
        TypeMixerContainer.Instance?.FadeOutWorld(WorldFade); // his killers would still be heard
        if (SoundManager.Instance is { } sounds) sounds.ChangeMusic(sounds.GetSpecialMusic(SpecialMusicType.CharacterDeath), loop: true);
    }

    protected override void Frame()
    {
        bool isHub = Selection.Current == returnToSaveRoom || windowAnswer.IsOpen;
        if (isHub == isHubShown) return;
        isHubShown = isHub;
        prospect.SetWords(isHub ? Texts.YouHaveWhatYouHadWhenYouLeft : Texts.YouGoOnFromTheLastSave);
    }

    /// <summary>Shows the item on the belt that would have given the hero the most health, or the most mind if he has lost that.</summary>
    void ShowUnused(UnitPlayer hero)
    {
        var belt = hero.inventory.equipmentSlots.FindAll(it => it.slotType == InventorySlotType.Belt);
        var lost = hero.playerStatsManager.reasonDeath.reason == DeathReasons.Mental ? UnitStat.Mind : UnitStat.Health;
        float AmountIn(ItemSlot slot) => (slot.item?.data as UsableItemData)?.AmountFor(lost) ?? 0;
        int index = belt.MaxBy(AmountIn) is { } best && AmountIn(best) > 0 ? belt.IndexOf(best) : -1;
        unused.Object.Parent!.Active = index >= 0;
        if (index < 0) return;
        var device = GlobalInputManager.currentInputDeviceType;
        unused.isOnlyCarried = device == InputDeviceType.Touch;
        unused.Init(belt[index], hero.inventory.GetIndexOf(belt[index]));
        unused.SetKeyName(UIEquip.GetKey(device, index));
        unused.face.Look(Appearance.Selected);
    }

    public void Disable() => buttonsGroup.DisableGroup();

    protected override void Destroyed() => Disable();

    void ReturnToSaveRoom()
    {
        Disable();
        windowAnswer.Ask(UIPause.HubQuestion, isYes =>
        {
            buttonsGroup.EnableGroup();
            if (isYes) GamePlayStateManager.Inst!.ReturnToSaveRoom();
        }, isFinal: true);
    }
}
