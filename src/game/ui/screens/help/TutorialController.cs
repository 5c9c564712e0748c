namespace LanternsBelow;

/// <summary>What the pages of the help are about, in their order.</summary>
public enum HelpPage { Walking, Abilities, Pockets, Mind, LowerLight }

/// <summary>What is explained where it is seen. It is remembered together with the pages of the help, so its numbers follow theirs.</summary>
public enum Aside { Mind = HelpPage.LowerLight + 1, Health, Energy, Draught, Fire, FirstAbility, SecondAbility, ThirdAbility }

/// <summary>Shows pages of the help at chosen moments, until the player has had enough of them.</summary>
public static class TutorialController
{
    const string TUTOR_KEY = "TUTORIAL_STATUS", SEEN_KEY = "TUTORIAL_SEEN_";

    static string SeenKey => SEEN_KEY + StoryController.currentStory?.heroType;

    /// <summary>The page to open.</summary>
    public static int stateIndex { get; private set; }

    public static bool enable
    {
        get => Preferences.GetInt(TUTOR_KEY, 1) > 0;
        set
        {
            if (value && !enable) ForgetSeen();
            Preferences.SetInt(TUTOR_KEY, value ? 1 : 0);
        }
    }

    /// <summary>Explains everything to all heroes once more.</summary>
    public static void ForgetSeen()
    {
        foreach (var hero in Enum.GetValues<HeroType>()) Preferences.SetInt(SEEN_KEY + hero, 0);
    }

    /// <summary>Whether something has to be explained to the hero of this story. From now on it has been.</summary>
    public static bool IsNew(Aside aside) => enable && IsNew((int)aside);

    /// <summary>Whether the hero of this story has not been shown the page by itself before. From now on he has.</summary>
    public static bool IsNew(int page)
    {
        bool isNew = !IsKnown(page);
        Remember(page);
        return isNew;
    }

    /// <summary>Whether the hero of this story has been shown it before.</summary>
    public static bool IsKnown(int page) => (Preferences.GetInt(SeenKey) & 1 << page) != 0;

    public static void Remember(int page) => Preferences.SetInt(SeenKey, Preferences.GetInt(SeenKey) | 1 << page);

    public static void ShowTutorial(int indexState)
    {
        if (!enable || GameplayUIManager.Inst is not { } screens || screens.currentActiveelement == GamePlayUI.dieScreen) return; // the dead learn nothing more
        stateIndex = indexState;
        screens.ShowUIElement(GamePlayUI.helpScreen);
        stateIndex = 0;
        GlobalInputManager.interfaceActions.LetPageBeSeen();
    }
}
