namespace LanternsBelow;

/// <summary>Makes the help for the hero of the story when it is first opened.</summary>
public sealed class UITutorialSwitcher : Component, IScreenShow, IScreenDisable
{
    /// <summary>The help of each hero, with the clips for his three abilities.</summary>
    public static readonly Template[] Screens =
    [
        Pages(HeroType.Detective, "Throw", "Flip", "Melee"), Pages(HeroType.Professor, "Drop", "SuperShot", "Idle"),
        Pages(HeroType.Thief, "Throw", "Flip", "EnterSmoke"), Pages(HeroType.Witch, "Fire", null, "Fire"), Pages(HeroType.Ghoul, "Melee:2", "Flip", "Roar"),
    ];

    UIElement? pages;

    public static void Build(SceneObject it) => it.Add<UITutorialSwitcher>();

    /// <summary>The texts with the names of a hero's abilities and with what they are good for, in the order of their keys.</summary>
    public static (int Name, int Use)[] AbilitiesOf(HeroType hero) => hero switch
    {
        HeroType.Professor =>
        [
            (Texts.Mine, Texts.ForWhoeverStepsOnIt), (Texts.GreatShot, Texts.HitsHarderThanAnythingElse), (Texts.Shield, Texts.BlowsCostEnergyInsteadOfHealth),
        ],
        HeroType.Thief =>
        [
            (Texts.Knife, Texts.ForWhoeverIsFarAway), (Texts.Roll, Texts.NothingTouchesYouOnTheWay), (Texts.Smoke, Texts.ForTenSecondsNobodySeesYou),
        ],
        HeroType.Witch => [(Texts.Fire, Texts.BreaksOutAroundYou), (Texts.BeElsewhere, Texts.FiveStepsTheWayYouPoint), (Texts.Ice, Texts.SlowsWhoeverIsClose)],
        HeroType.Ghoul => [(Texts.HeavyBlows, Texts.ThreeInARow), (Texts.Roll, Texts.NothingTouchesYouAndItHurts), (Texts.Roar, Texts.WhoeverIsCloseIsDazed)],
        _ => [(Texts.Throw, Texts.GrenadeOrWhateverElse), (Texts.Roll, Texts.NothingTouchesYouOnTheWay), (Texts.Punch, Texts.ForWhoeverComesTooClose)],
    };

    /// <summary>The order in which a hero's abilities are explained, by the indices of their keys: first those that save him.</summary>
    public static int[] ReadingOrder(HeroType hero) => hero == HeroType.Professor ? [2, 1, 0] : [1, 2, 0];

    public static string GetCurrentHelpScreenName()
    {
        var hero = HeroPropertyManager.GetCurrenStorytHero().heroType;
        return "UI/HelpInputScreen" + (hero == HeroType.None ? HeroType.Detective : hero);
    }

    public void StartShow()
    {
        pages ??= new("Pages", Assets.Load<Template>(GetCurrentHelpScreenName())!.Instantiate(parent: Object).Get<Canvas>());
        pages.Value.SetActiveCanvases(true);
    }

    public void Disable() => pages?.SetActiveCanvases(false);

    static Template Pages(HeroType hero, params string?[] clips) => new("UI/HelpInputScreen" + hero, it =>
    {
        it.Add(new Canvas { Order = CanvasOrder.Screen });
        UITutorial.Build(it, hero, clips);
    });
}
