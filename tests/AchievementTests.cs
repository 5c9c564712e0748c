using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;
using LanternsBelow.StorePlatfroms;

/// <summary>All thirty achievements can be earned. Each test plays the last step, in the places and scenes of the game.</summary>
public sealed class AchievementTests : FreshWorld
{
    [SetUp]
    public void OnDisk()
    {
        Files.Folder = Folder;
        StorePlatformManager.Init();
    }

    /// <param name="zone">the chapter in which the story stands; none is the hub</param>
    static void Begin(HeroType hero, string zone, GameDifficultyType difficulty = GameDifficultyType.Normal)
    {
        if (Scene.Name != "Gameplay") Play();
        PlayStory(hero, new() { chaptersAmount = 5, cacheCurrentZone = zone, isSaveZone = zone == "" }, difficulty);
    }

    static void NotYet(string name) => Assert.That(StorePlatformEditor.Unlocked, Does.Not.Contain(name));

    static void Earned(params string[] names) => Assert.That(StorePlatformEditor.Unlocked, Is.SupersetOf(names));

    /// <summary>Returns all parts of this kind in all scenes of the game.</summary>
    static T[] InScenes<T>() where T : class
    {
        List<T> found = [];
        foreach (var scene in SceneReader.Scenes())
            foreach (var part in scene.Prototype.AllBelow<Component>(inactiveToo: true)) SceneReader.Read(part, it => { if (it is T wanted) found.Add(wanted); });
        return [.. found.Distinct()];
    }

    [Test]
    public void ScenesFreeAllHeroesAndHoldAllTestimoniesAndSecondCases()
    {
        Begin(HeroType.Detective, "Catacombs_Detective");
        foreach (var joins in InScenes<UnlockHeroEvent>()) joins.Run(sender: null);
        GamePlayEvent[] toldInPlay = // entered by code, so that SceneReader does not find them
        [
            Tale.Register("Galley Proof, Corrected", HeroType.Professor, sideStory: 4), Tale.Register("Hotel Silver", HeroType.Thief, sideStory: 1),
            Tale.Register("Photograph of a Happy Family", HeroType.Thief, sideStory: 4), Tale.Register("His Own Headstone", HeroType.Ghoul, sideStory: 1),
            Tale.Register("The Toad's Good Manners", HeroType.Ghoul, sideStory: 2), Tale.Register("Seating Plan of the Drowned", HeroType.Ghoul, sideStory: 3),
        ];
        foreach (var found in InScenes<UnlockInfoEvent>().Concat(toldInPlay)) found.Run();
        foreach (var closed in InScenes<ChangeGameplayAchievementEvent>().Where(it => it.achivement.Key is [_, >= '1' and <= '4'])) closed.Run();
        Assert.That(LegenderyInfoItemDatabase.Asset.Value.data.Where(it => !it.IsFound).Select(it => it.item), Is.Empty);

        Seconds(1);
        GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
        Earned("COMPLETE_BOSS_INFO", "ALL_COMPLETE_BOSS_INFO", "COMPLETE_ALL_SECOND_QUEST");
        Earned("UNLOCKED_PROFESSOR", "UNLOCKED_WITCH", "UNLOCKED_THIEF", "UNLOCKED_GHOUL");
    }

    [Test]
    public void EveryChapterHasSideStoriesToHear()
    {
        foreach (var hero in Heroes.All)
            foreach (string zone in ZonesManager.GetBaseZonesOfHero(hero))
            {
                Begin(hero, zone);
                Assert.That(Zone.playStatistic.IsHaveMiniQuest(), $"{zone} has no side story");
                StorePlatformManager.achievementResolver.AnlockMiniQuestOnLevel();
                GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
            }
        Earned("COMPLETE_75_MINIQUEST", "COMPLETE_ALL_MINIQUEST");
    }

    [Test]
    public void TheMenuNamesTheChaptersThatAreMissing()
    {
        Begin(HeroType.Detective, "Innsmouth_Detective"); // it has two side stories
        string chapter = LocalizationManager.GetText(Zone.zoneConfig.localizationZoneName);
        Zone.roomCatalog.Select(it => it.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)).First(it => it != null)!.ActivateMiniQuest();
        GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
        Assert.That(AchievementProgress.Of(AchivementsId.COMPLETE_75_MINIQUEST), Does.Not.Contain(chapter));
        Assert.That(AchievementProgress.Of(AchivementsId.COMPLETE_ALL_MINIQUEST), Does.Contain(chapter));
    }

    [Test]
    public void FiveHardStoriesFiveBeatenSleepersAndFiveLostMindsEarnAchievements()
    {
        Begin(HeroType.Detective, "Catacombs_Detective");
        new StoryComplete().Run(sender: null);
        NotYet("COMPLETE_HARD_HERO_STORY");
        string[] killed = ["KILLING_DAGON", "KILLING_CTHULHU", "KILLING_SHUB_NIGGURATH", "KILLING_NYARLOTHOTEP", "KILLING_AZATHOTH"];
        foreach (var hero in Heroes.All)
        {
            string night = ZonesManager.GetDatabaseOfHero(hero).zonesResources[^1].name;
            Begin(hero, night, GameDifficultyType.Hard);
            new StoryComplete().Run(sender: null);
            var sleeper = Scene.Find<SleepersNight>()!.who;
            GameAchievemntsController.data.SetIntValue(SleepersNight.Door(sleeper), GodIsBeaten);
            QuestBossMindResolver.PlayerWin();
            GameAchievemntsController.SaveData();
            StorePlatformManager.achievementResolver.CheckKillBosses();
            Earned(killed[(int)sleeper]);
            Hero.playerStatsManager.AddStatValue(UnitStat.Mind, -1000);
            Steps(5);
        }
        for (int i = 0; i < 4; i++) QuestBossMindResolver.PlayerWin();
        GamePlayStateManager.Inst!.FinishBossKill();
        Earned("COMPLETE_HARD_HERO_STORY", "COMPLETE_HARD_HERO_ALL_STORY", "THE_SAINT", "NOT_PURCHASE", "MADNESS_DEAD", "All_MADNESS_DEAD", "KILL_BOSS_OUT_INFO", "FAVORITE",
            "KILL_ALL_BOSSES", "KILLING_DAGON", "KILLING_CTHULHU", "KILLING_SHUB_NIGGURATH", "KILLING_NYARLOTHOTEP", "KILLING_AZATHOTH");
    }

    [Test]
    public void AHundredPiecesOfChocolateEarnAnAchievement()
    {
        Begin(HeroType.Thief, "Catacombs_Thief");
        var pockets = Hero.inventory;
        for (int i = 0; i < 100; i++)
        {
            Hero.playerStatsManager.AddStatValue(UnitStat.Mind, i == 0 ? -20 : -6); // chocolate is refused while the mind is full
            Give("Chocolate");
            pockets.UseSlot(pockets.allItems.FindIndex(it => it.item?.data?.Id == "Chocolate"));
            Steps(2);
        }
        Earned("CHOCOLATE_100");
    }

    [Test]
    public void AnOpenedSecretDoorEarnsAnAchievement()
    {
        Begin(HeroType.Thief, "Catacombs_Thief");
        Zone.roomCatalog.SelectMany(it => it.allDoors).First(it => it.IsSecret()).Open();
        Earned("FIND_SECRET_ROOM_ANY_HERO");
    }

    [Test]
    public void AllCursesTogetherEarnAnAchievement()
    {
        Begin(HeroType.Thief, "Catacombs_Thief");
        for (var curse = GlobalEffectName.CthulhuCurse; curse <= GlobalEffectName.AzathothCurse; curse++)
        {
            NotYet("CURSED_PRO");
            Hero.GetEffectManager().SetEffect(GlobalBundles.Get(curse).GetCopy());
        }
        Earned("CURSED_PRO");
    }

    [Test]
    public void ALotThatIsSpentInShopsEarnsAnAchievement()
    {
        Begin(HeroType.Thief, "Catacombs_Thief");
        var pockets = Hero.inventory;
        foreach (var currency in Enum.GetValues<ShopCurrency>())
        {
            pockets.SetMoneyValue(200_000, currency);
            Shop.ShowShop(new() { currency = currency });
            while (pockets.GetMoneyValue(currency) > 100_000)
            {
                Shop.SellItem(pockets, DataBaseManager.GetItem("Elephant Gun")!, currency);
                pockets.DeleteItem(pockets.allItems.FindIndex(it => it.item?.data?.Id == "Elephant Gun")); // the floor would be full
            }
        }
        Earned("GOLD_INFO_100K");
    }

    [Test]
    public void WhatIsEarnedWhileTheDiskRefusesIsKeptLater()
    {
        Begin(HeroType.Detective, "");
        string inTheWay = Directory.CreateDirectory(Path.Combine(Folder, "preferences.json.new")).FullName;
        Hero.Die();
        string Kept() => Files.Load("preferences.json") ?? "";
        Assert.That(Files.IsRefused);
        Assert.That(Kept(), Does.Not.Contain("DEAD_IN_SAVE_ROOM"));

        Directory.Delete(inTheWay);
        Until(() => !Files.IsRefused, "the disk is tried again", seconds: 10);
        Assert.That(Kept(), Does.Contain("DEAD_IN_SAVE_ROOM"));
        log.Clear();
    }

    [Test]
    public void AshClothesThatAreWornTogetherEarnAnAchievement()
    {
        Begin(HeroType.Professor, "Desert_Professor");
        foreach (string thing in (string[])["Ash Chainsaw", "Ash Pants", "Ash Shirt"]) Give(thing);
        Earned("FIND_EASTER_EGGS");
    }

    [Test]
    public void DeathInTheHubEarnsAnAchievement()
    {
        Begin(HeroType.Detective, "");
        Hero.Die();
        Earned("DEAD_IN_SAVE_ROOM");
    }
}
