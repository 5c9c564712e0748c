using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Handles screens: reads them, tries the controls and closes them. In the menu it starts a new story or continues the old one.</summary>
sealed class ScreenHandler(Options options, Random dice)
{
    // Frames that a screen has been open
    const int ReadFor = 40; // before anything is pressed
    const int StuckAfter = 400; // then the usual key has not helped in a fade or a menu
    const int ControlsTriedFor = 600, ChoicesTriedFor = 900;
    const int AnythingAfter = 1500; // tries all keys that close screens

    /// <summary>Keys that close most screens, and keys that do something on them; the first four choose.</summary>
    static readonly Key[] closing = [Key.Escape, Key.E, Key.Enter, Key.Escape, Key.Space, Key.Escape],
        trying = [Key.W, Key.A, Key.S, Key.D, Key.E, Key.Enter, Key.Space, Key.S, Key.D];

    string? screen;
    int framesOpen;
    bool areCreditsUp;

    /// <summary>Whether to continue the saved story instead of starting another.</summary>
    public bool IsContinuing { get; set; }

    /// <summary>Whether a story was played before, so that a finished story in the menu is this one.</summary>
    public bool HasPlayed { get; set; }

    /// <summary>Whether the story is over, and the credits have gone by.</summary>
    public bool HasSeenCredits { get; private set; }

    /// <summary>The name of the open screen.</summary>
    public static string Shown
    {
        get
        {
            var elements = Scene.Name == "MainMenu" ? MainMenuManager.Instance?.elements : GameplayUIManager.Inst?.elements;
            return elements?.FirstOrDefault(it => it.canvases is [{ Enabled: true }, ..]).name ?? "";
        }
    }

    static bool IsStoryOver => UserProfileController.profile?.story is { caseData.zoneList.isCompleted: true };

    /// <summary>Whether nothing comes after the credits that are shown now.</summary>
    bool AreLastCredits => options.SeeksTilly ? SceneCache.Find<ArdenvellSecret>() != null : HasPlayed && IsStoryOver;

    public void Handle(KeyPresser keys)
    {
        if (Shown != screen)
        {
            screen = Shown;
            framesOpen = 0;
        }
        if (AreLastCredits && SceneCache.Find<UICreditsScreen>() != null) areCreditsUp = true;
        else if (areCreditsUp && screen == MainMenuUI.MainMenu) HasSeenCredits = true;
        if (Scene.Name == SceneLoader.Outro) keys.Press(Key.Enter, pause: 40);
        framesOpen++;
        if (framesOpen < ReadFor || !keys.IsFree || areCreditsUp) return;

        bool isBindingKeys = SceneCache.All<UIInputOptionsWindow>().Exists(it => it.IsRunning && it.Object.GetAbove<Canvas>() is { Enabled: true });
        if (isBindingKeys) keys.Press(Key.Escape); // the bot needs them later
        else if (Scene.Name == "MainMenu") keys.Press(ChooseInMenu(), pause: 30);
        else if (screen == "" && framesOpen < StuckAfter) keys.Press(Key.Enter, pause: 40); // a fade, or a loading screen that waits for a key
        else if (framesOpen > AnythingAfter && screen != GamePlayUI.dialogWindow) keys.Press(closing[dice.Next(closing.Length)]);
        else keys.Press(ChooseInPlay());
    }

    Key ChooseInMenu()
    {
        bool wouldStartStory = screen is MainMenuUI.SelectDifficulty or MainMenuUI.SelectHeroes; // if the choice were confirmed, with another hero
        if (options.IsCurious && framesOpen < ChoicesTriedFor && !IsContinuing) return trying[dice.Next(wouldStartStory ? 4 : trying.Length)];
        switch (screen)
        {
            case MainMenuUI.Options or MainMenuUI.Achievements: return closing[dice.Next(closing.Length)];
            case MainMenuUI.MainMenu:
                var menu = Scene.Find<UIMainMenuScreen>()!;
                bool wantsCredits = options.IsStory && IsStoryOver && HasPlayed;
                if (wantsCredits) return IsSelected(Texts.Credits) ? Key.Enter : Key.S;
                return Selection.Current == (IsContinuing ? menu.continueButton : menu.newGameButton) ? Key.Enter : Key.S;
            case MainMenuUI.SelectDifficulty:
                return UISelectDifficultyScreen.currentSelectDifficulty.CompareTo(options.Difficulty) switch { 0 => Key.Enter, < 0 => Key.D, _ => Key.A };
            case MainMenuUI.SelectHeroes: return ChooseHero(Scene.Find<UISelectHeroesScreen>()!);
            default: return framesOpen > StuckAfter ? Key.Escape : Key.Enter;
        }
    }

    Key ChooseHero(UISelectHeroesScreen heroes)
    {
        var chapters = heroes.chapterStories;
        TouchScreen.Wanted = chapters.parentChapters.Children.ElementAtOrDefault(options.Chapter + 1)?.Get<Rect>(); // the first line is the prologue
        if (heroes.anotherStory.IsOpen) return IsSelected(Texts.AnswerYes) ? Key.Enter : Key.A; // confirms that the old story is lost
        if (chapters.Object.Active) return chapters.currentZone == options.Chapter ? Key.Enter : Key.S;
        return heroes.selectHero == options.Hero ? Key.Enter : Key.D;
    }

    static bool IsSelected(int text) => Selection.Current?.Object.GetBelow<Label>()?.Text == LocalizationManager.GetText(text);

    Key ChooseInPlay() => screen switch
    {
        GamePlayUI.dialogWindow => ChooseAnswer(),
        GamePlayUI.dieScreen => Key.Enter,
        GamePlayUI.Shop when options.IsStory => Trade(),
        GamePlayUI.inventoryWindow when Bot.FindOpenWell() != null => UseNightLight(),
        GamePlayUI.Storage or GamePlayUI.inventoryWindow or GamePlayUI.pauseScreen when options.IsStory => Key.Escape, // so that no item is put away
        GamePlayUI.questInventory when framesOpen < ChoicesTriedFor => HandOverItem(),
        GamePlayUI.Shop or GamePlayUI.Storage or GamePlayUI.inventoryWindow or GamePlayUI.ItemUnlockBoard or GamePlayUI.miniMapScreen or GamePlayUI.pauseScreen
            when framesOpen < ControlsTriedFor => trying[dice.Next(trying.Length)],
        _ => closing[framesOpen / 100 % closing.Length],
    };

    static Key Trade()
    {
        Trader.Trade(PlayerManager.instancePlayer!);
        return Key.Escape;
    }

    static Key UseNightLight()
    {
        Scene.All<UIInventoryItemSlot>().Find(it => it.item?.data.Id == Trader.NightLight)!.Select();
        return Key.E;
    }

    /// <summary>Gives the right answer if things to read in the same place tell it; else mostly the first, and sometimes another, since the first may lead nowhere.</summary>
    Key ChooseAnswer()
    {
        var known = Scene.All<UIDialogItem>().Find(it => it.IsRunning && it.answer is { callback: "Right" } or { answerId: Texts.Marigold or Texts.FortyOne });
        if (known != null) return Selection.Current == known.button ? Key.E : Key.S;
        return dice.Next(framesOpen > ChoicesTriedFor ? 2 : 3) == 0 ? Key.S : Key.E;
    }

    /// <summary>Hands over an item or chooses another, until all are there.</summary>
    Key HandOverItem()
    {
        bool areAllThere = Scene.Find<UIQuestInventoryWindow>() is { buttonAtivate.IsInteractable: true };
        if (areAllThere) return Key.Enter;
        return dice.Next(3) == 0 ? trying[dice.Next(4)] : Key.E;
    }
}
