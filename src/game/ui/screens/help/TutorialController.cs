namespace LanternsBelow;

public enum HelpPage { Walking, Abilities, Pockets, Mind, LowerLight }

/// <summary>Things that are explained during play. They are saved together with the pages of the help, so their numbers follow those.</summary>
public enum Aside { Mind = HelpPage.LowerLight + 1, Health, Energy, Draught, Fire, FirstAbility, SecondAbility, ThirdAbility }

/// <summary>Opens pages of the help by themselves, until the player switches that off.</summary>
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

    /// <summary>Explains everything anew to all heroes.</summary>
    public static void ForgetSeen()
    {
        foreach (var hero in Enum.GetValues<HeroType>()) Preferences.SetInt(SEEN_KEY + hero, 0);
    }

    /// <summary>Whether something still has to be explained to the hero of this story. Call <see cref="Remember"/> when that was done.</summary>
    public static bool IsNew(Aside aside) => enable && !IsKnown((int)aside);

    /// <summary>Whether a page or an <see cref="Aside"/> was shown to the hero of this story before.</summary>
    public static bool IsKnown(int page) => (Preferences.GetInt(SeenKey) & 1 << page) != 0;

    public static void Remember(int page) => Preferences.SetInt(SeenKey, Preferences.GetInt(SeenKey) | 1 << page);

    public static void ShowTutorial(int indexState)
    {
        if (!enable || GameplayUIManager.Inst is not { } screens || screens.currentActiveelement == GamePlayUI.dieScreen) return;
        stateIndex = indexState;
        screens.ShowUIElement(GamePlayUI.helpScreen);
        stateIndex = 0;
        GlobalInputManager.interfaceActions.IgnoreKeysForNewPage();
    }
}
