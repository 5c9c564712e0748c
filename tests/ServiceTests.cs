using LanternsBelow;
using LanternsBelow.StorePlatfroms;
using LanternsBelow.UnitMessage;

/// <summary>Achievements that are reported to the store, and what enemies say.</summary>
public sealed class ServiceTests : FreshWorld
{
    readonly List<string> unlocked = [];

    [SetUp]
    public void Listen()
    {
        unlocked.Clear();
        const string Sign = "<color=white> Unlock </color>";
        Log.Written += (_, text, _) => { if (text.StartsWith(Sign)) unlocked.Add(text[Sign.Length..]); };
        UserProfileController.Initialize();
        StorePlatformManager.Init();
    }

    static StoreAchivementResolver Rules => StorePlatformManager.achievementResolver;

    [TestCase(5, "KILLING_DAGON KILLING_CTHULHU KILLING_NYARLOTHOTEP KILLING_SHUB_NIGGURATH KILLING_AZATHOTH KILL_ALL_BOSSES")]
    [TestCase(4, "KILLING_DAGON KILLING_CTHULHU KILLING_NYARLOTHOTEP KILLING_SHUB_NIGGURATH")]
    public void VictoriesOverTheFiveLastBossesAreReported(int killed, string expected)
    {
        var flags = UserProfileController.profile!.globalHeroProgress!.gameAchievements;
        for (int i = 1; i <= 5; i++) flags.SetIntValue($"legenderyPortalState{i}", i <= killed ? GodIsBeaten : DoorIsOpen);
        Rules.CheckKillBosses();
        Assert.That(string.Join(' ', unlocked), Is.EqualTo(expected));
    }

    [Test]
    public void SpendingCountsInBothCurrenciesAndOnce()
    {
        Rules.MoneySpent(100_000, ShopCurrency.Money);
        Rules.MoneySpent(99_999, ShopCurrency.Investigate);
        Assert.That(unlocked, Is.Empty);
        Rules.MoneySpent(1, ShopCurrency.Investigate);
        Rules.MoneySpent(1, ShopCurrency.Investigate);
        Assert.That(unlocked, Is.EqualTo(new[] { "GOLD_INFO_100K" }));
    }

    [Test]
    public void EachHerosMadnessIsReportedOnceAndAgainAfterAReset()
    {
        Rules.PlayerDeadOfMind(HeroType.Detective);
        Rules.PlayerDeadOfMind(HeroType.Detective);
        Assert.That(unlocked, Is.EqualTo(new[] { "MADNESS_DEAD" }));
        SaveSystem.ResetGlobalAndUserProgress();
        Rules.PlayerDeadOfMind(HeroType.Detective);
        Assert.That(unlocked, Has.Count.EqualTo(2));
        Assert.That(SaveSystem.GetGlobalHeroProgress().GetHeroesProgress(HeroType.Detective)!.isDeadOfMind);
    }

    /// <summary>Stands for an enemy, and raises its events.</summary>
    sealed class Talker : Component, IUnitEventsState
    {
        public event Action OnfirstSeenPlayer = () => { };
        public event Action OnLoseSightOfPlayer = () => { };
        public event Action OnPlayerIsDead = () => { };
        public event Action OnDie = () => { };

        public void See() => OnfirstSeenPlayer();
        public void Lose() => OnLoseSightOfPlayer();
        public void Kill() => OnPlayerIsDead();
        public void End() => OnDie();
    }

    [Test]
    public void AnEnemyThatHasJustSpokenIsSilentForAWhile()
    {
        const int Greeting = 22000, Farewell = 22010, Threat = 22020, LastWords = 22040; // numbers of texts
        List<string> said = [];
        GameUIMessages.OnDisplayUnitText += (text, _, _) => said.Add(text);
        static UnitMessagePool Say(int id) => new() { messagesId = [id], randomChance = 100 };
        var talker = Place(it =>
        {
            it.Add<Talker>();
            it.Add(new UnitMessages
            {
                firstSeenPlayer = Say(Greeting), loseSightOfPlayer = Say(Farewell), battle = Say(Threat), die = Say(LastWords), delayOfBattleMessageTime = 5,
            });
        }).Get<Talker>()!;
        talker.See(); // greets the hero
        talker.See();
        talker.Lose(); // too soon after the greeting
        Steps(200);
        talker.See(); // greets him again
        Steps(380); // threatens him after five to six seconds
        Time.Scale = 0;
        Seconds(10);
        Time.Scale = 1;
        Steps(190); // too soon for the next threat, since the pause does not count
        talker.End();
        talker.See();
        Assert.That(said, Is.EqualTo(new[] { Greeting, Greeting, Threat, LastWords }.Select(LanternsBelow.Localization.LocalizationManager.GetText)));
    }
}
