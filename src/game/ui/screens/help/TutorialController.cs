namespace LanternsBelow;

/// <summary>The pages of the help. "Pockets" are the hero's inventory; the Lower Light is the hub between the chapters.</summary>
public enum HelpPage { Walking, Abilities, Pockets, Mind, LowerLight }

/// <summary>Things that are explained outside the help, during play. Their numbers follow those of its pages, since both are remembered together.</summary>
public enum Aside { Mind = HelpPage.LowerLight + 1, Health, Energy, Draught, Fire, FirstAbility, SecondAbility, ThirdAbility }

/// <summary>Opens pages of the help by itself, until the player switches that off, and remembers what each hero's player has read.</summary>
public static class TutorialController
{
    const string TUTOR_KEY = "TUTORIAL_STATUS", SEEN_KEY = "TUTORIAL_SEEN_";

    static string SeenKey => SEEN_KEY + StoryController.currentStory?.heroType;

    /// <summary>The page on which the help opens. It is the first one when the player opens the help himself.</summary>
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

    /// <summary>Forgets what was explained, so that all of it will be explained again to all heroes.</summary>
    public static void ForgetSeen()
    {
        foreach (var hero in Enum.GetValues<HeroType>()) Preferences.SetInt(SEEN_KEY + hero, 0);
    }

    /// <summary>Whether something still has to be explained to the hero of this story. Call <see cref="Remember"/> when that was done.</summary>
    public static bool IsNew(Aside aside) => enable && !IsKnown((int)aside);

    /// <summary>Whether a page or an <see cref="Aside"/> was shown to the hero of this story before.</summary>
    /// <remarks>The saved number has one bit for each page and aside.</remarks>
    public static bool IsKnown(int page) => (Preferences.GetInt(SeenKey) & 1 << page) != 0;

    public static void Remember(int page) => Preferences.SetInt(SeenKey, Preferences.GetInt(SeenKey) | 1 << page);

    public static void ShowTutorial(int indexState)
    {
        if (!enable || GameplayUIManager.Inst is not { } screens || screens.currentActiveelement == GamePlayUI.dieScreen) return;
        stateIndex = indexState;
        screens.ShowUIElement(GamePlayUI.helpScreen);
        stateIndex = 0; // for the next time, when the player opens the help himself
        GlobalInputManager.interfaceActions.IgnoreKeysForNewPage();
    }
}
