using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Handles screens: reads them, tries the controls and closes them. In the menu it starts a new story or continues the old one.</summary>
sealed class Reader(Plan plan, Random dice)
{
    /// <summary>Keys that close most screens, and keys that do something on them.</summary>
    static readonly Key[] Closing = [Key.Escape, Key.E, Key.Enter, Key.Escape, Key.Space, Key.Escape],
        Trying = [Key.W, Key.A, Key.S, Key.D, Key.E, Key.Enter, Key.Space, Key.S, Key.D];

    string? screen;
    int seen; // how many frames the screen has been open
    bool areCreditsUp;

    /// <summary>Whether to continue the saved story instead of starting another.</summary>
    public bool Continues { get; set; }

    /// <summary>Whether a story was played before, so that a finished story in the menu is this one.</summary>
    public bool HasPlayed { get; set; }

    /// <summary>Whether the story is over, and the credits have gone by.</summary>
    public bool HasSeenCredits { get; private set; }

    static bool IsStoryOver => UserProfileController.profile?.story is { caseData.zoneList.isCompleted: true };

    /// <summary>Whether nothing comes after the credits that are shown now.</summary>
    bool AreTheLast => plan.SeeksTilly ? Sight.Find<ArdenvellSecret>() != null : HasPlayed && IsStoryOver;

    /// <summary>The name of the open screen.</summary>
    public static string Shown =>
        (Scene.Name == "MainMenu" ? MainMenuManager.Instance?.elements : GameplayUIManager.Inst?.elements)?.FirstOrDefault(it => it.canvases is [{ Enabled: true }, ..]).name ?? "";

    public void Read(Fingers fingers)
    {
        if (Shown != screen)
        {
            screen = Shown;
            seen = 0;
        }
        if (AreTheLast && Sight.Find<UICreditsScreen>() != null) areCreditsUp = true;
        else if (areCreditsUp && screen == MainMenuUI.MainMenu) HasSeenCredits = true;
        if (Scene.Name == SceneLoader.Outro) fingers.Press(Key.Enter, pause: 40);
        seen++;
        if (seen < 40 || !fingers.IsFree || areCreditsUp) return;
        // changes no keys, since the bot needs them later
        if (Sight.All<UIInputOptionsWindow>().Any(it => it.IsRunning && it.Object.GetAbove<Canvas>() is { Enabled: true })) fingers.Press(Key.Escape);
        else if (Scene.Name == "MainMenu") fingers.Press(InMenu(), pause: 30);
        else if (screen == "" && seen < 400) fingers.Press(Key.Enter, pause: 40); // a fade, or a loading screen that waits for a key
        else fingers.Press(seen > 1500 && screen != GamePlayUI.dialogWindow ? Closing[dice.Next(Closing.Length)] : InPlay());
    }

    Key InPlay() => screen switch
    {
        GamePlayUI.dialogWindow when Known is { } known => Selection.Current == known.button ? Key.E : Key.S,
        GamePlayUI.dialogWindow => dice.Next(seen > 900 ? 2 : 3) == 0 ? Key.S : Key.E, // sometimes chooses another answer, since the first may lead nowhere
        GamePlayUI.dieScreen => Key.Enter,
        GamePlayUI.Shop when plan.IsStory => Trade(),
        GamePlayUI.inventoryWindow when Player.WellWithALight != null => UseLight(),
        GamePlayUI.Storage or GamePlayUI.inventoryWindow or GamePlayUI.pauseScreen when plan.IsStory => Key.Escape, // closes the screen, so that no item is put away
        GamePlayUI.questInventory when seen < 900 && Scene.Find<UIQuestInventoryWindow>() is { buttonAtivate.IsInteractable: true } => Key.Enter, // all items are handed over
        GamePlayUI.questInventory when seen < 900 => dice.Next(3) == 0 ? Trying[dice.Next(4)] : Key.E, // hands over an item or chooses another
        GamePlayUI.Shop or GamePlayUI.Storage or GamePlayUI.inventoryWindow or GamePlayUI.questInventory or GamePlayUI.ItemUnlockBoard or GamePlayUI.miniMapScreen
            or GamePlayUI.pauseScreen when seen < 600 => Trying[dice.Next(Trying.Length)],
        _ => Closing[seen / 100 % Closing.Length],
    };

    /// <summary>The answer that is known from things to read in the same place.</summary>
    static UIDialogItem? Known => Scene.All<UIDialogItem>().Find(it => it.IsRunning && it.answer is { callback: "Right" } or { answerId: Texts.Marigold or Texts.FortyOne });

    static bool IsChosen(int text) => Selection.Current?.Object.GetBelow<Label>()?.Text == LocalizationManager.GetText(text);

    static Key Trade()
    {
        Pockets.Trade(PlayerManager.instancePlayer!);
        return Key.Escape;
    }

    static Key UseLight()
    {
        Scene.All<UIInventoryItemSlot>().Find(it => it.item?.data.Id == Pockets.Light)!.Select();
        return Key.E;
    }

    Key InMenu()
    {
        bool isChoice = screen is MainMenuUI.SelectDifficulty or MainMenuUI.SelectHeroes; // only moves the choice: to confirm it would start the story of another hero
        if (seen < 900 && plan.IsCurious && !Continues) return Trying[dice.Next(isChoice ? 4 : Trying.Length)];
        switch (screen)
        {
            case MainMenuUI.Options or MainMenuUI.Achievements: return Closing[dice.Next(Closing.Length)];
            case MainMenuUI.MainMenu:
                var menu = Scene.Find<UIMainMenuScreen>()!;
                if (plan.IsStory && IsStoryOver && HasPlayed) return IsChosen(Texts.Credits) ? Key.Enter : Key.S;
                return Selection.Current == (Continues ? menu.continueButton : menu.newGameButton) ? Key.Enter : Key.S;
            case MainMenuUI.SelectDifficulty:
                return UISelectDifficultyScreen.currentSelectDifficulty.CompareTo(plan.Difficulty) switch { 0 => Key.Enter, < 0 => Key.D, _ => Key.A };
            case MainMenuUI.SelectHeroes:
                var heroes = Scene.Find<UISelectHeroesScreen>()!;
                TouchScreen.Wanted = heroes.chapterStories.parentChapters.Children.ElementAtOrDefault(plan.Chapter + 1)?.Get<Rect>();
                if (heroes.anotherStory.IsOpen) return IsChosen(Texts.AnswerYes) ? Key.Enter : Key.A; // confirms that the old story is lost
                if (heroes.chapterStories.Object.Active) return heroes.chapterStories.currentZone == plan.Chapter ? Key.Enter : Key.S;
                return heroes.selectHero == plan.Hero ? Key.Enter : Key.D;
            default: return seen > 400 ? Key.Escape : Key.Enter;
        }
    }
}
