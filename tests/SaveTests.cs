using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>The three files of a game: settings, progress of all heroes, and the story that is being played.</summary>
public sealed partial class SaveTests : FreshWorld
{
    const string Progress = "Save/UserProgress.qev", Story = "Save/UserStory.qev", Setting = "Save/UserSetting.conf";

    static UserProfileData Profile => UserProfileController.profile!;

    /// <summary>A story with something in most of its fields.</summary>
    static StoryData Wandering() => new()
    {
        heroType = HeroType.Witch, gameDifficultyType = GameDifficultyType.Hard,
        inventory = new() { money = 70, items = [new() { index = 3, itemId = "Chocolate", amount = 2, isOpen = true }] },
        caseData = new()
        {
            zoneList = new()
            {
                cacheCurrentZone = "Graveyard_Witch",
                globalState = new() { currentGlobalEffects = [GlobalBundles.Get(GlobalEffectName.DagonCurse, "EnergyLimit+7")] }
            },
            zoneSaveData = new() { seed = 5, rooms = [new() { number = 2, pickableItems = [new() { itemId = "Ankh", itemLocalPosition = new(1.5f, -2, 0) }] }] },
        },
    };

    /// <summary>Reads all files anew, as at the start of the program.</summary>
    static void Restart() => UserProfileController.Initialize();

    [Test]
    public void TimePlayedCountsOnceHoweverOftenItIsSaved()
    {
        GlobalPlayerProgress progress = new();
        for (int i = 0; i < 3; i++)
        {
            Steps(125); // a little more than two seconds
            progress.ResolveTimerPlayed();
        }
        Assert.That(progress.timePlayed, Is.EqualTo(3 * 2));
    }

    [Test]
    public void TheFirstStartFindsDefaults()
    {
        Restart();
        Assert.That(Files.Load(Progress), Is.Empty);
        Assert.That(Files.Load(Story), Is.Empty);
        Assert.That(Files.Load(Setting), Is.Empty);
        Assert.That(Profile.story, Is.Null);
        Assert.That(Profile.setting.language, Is.EqualTo(GameLanguage.None));
        Assert.That(Profile.globalHeroProgress!.heroesProgress.Where(it => it.isUnlock).Select(it => it.hero), Is.EqualTo(new[] { HeroType.Detective }));
        Assert.That(Profile.globalHeroProgress.storage.items, Has.Length.EqualTo(14), "gifts for the first hero");
    }

    [Test]
    public void EverythingComesBackAsItWas()
    {
        Restart();
        Profile.story = Wandering();
        Profile.globalHeroProgress!.Unlock(HeroType.Witch);
        Profile.setting.language = GameLanguage.Italian;
        Game.SaveGame();
        string?[] written = [Files.Load(Setting), Files.Load(Progress), Files.Load(Story)];
        Restart();
        Assert.That(Profile.story!.caseData.zoneSaveData!.rooms[0].pickableItems[0].itemLocalPosition, Is.EqualTo(new System.Numerics.Vector3(1.5f, -2, 0)));

        Game.SaveGame();
        Assert.That((string?[])[Files.Load(Setting), Files.Load(Progress), Files.Load(Story)], Is.EqualTo(written));
        Assert.That(written[2], Does.StartWith(
            """{"heroType":3,"heroData":{"mind":100},"inventory":{"money":70,"investigate":0,"items":[{"index":3,"itemId":"Chocolate","amount":2,"isOpen":true}]}"""));
    }

    /// <summary>Saves name items, effects and places by names and numbers, so these must never change.</summary>
    [Test]
    public void AStoryOfTheFirstEditionGoesOn()
    {
        Files.Folder = Folder;
        Directory.CreateDirectory(Path.Combine(Folder, "Save"));
        foreach (string file in (string[])[Progress, Story]) File.Copy(Assets.FullPath($"../tests/saved/{Path.GetFileName(file)}"), Path.Combine(Folder, file));
        Play();
        Restart();
        var saved = Profile.story!;
        var kinds = typeof(ISavedThing).Assembly.GetTypes().Where(it => it.IsAssignableTo(typeof(ISavedThing))).Select(it => it.Name);
        Assert.That(saved.caseData.zoneSaveData!.rooms.SelectMany(it => it.things).Select(it => it.kind).Except(kinds), Is.Empty, "classes that have another name by now");

        string[] had = [.. saved.inventory.items.Where(it => it.itemId != "").Select(it => $"{it.amount} {it.itemId} in {it.index}")];
        StoryController.ContinueStory();
        UntilPlayBegins();
        Assert.That(had, Has.Length.EqualTo(21));
        Assert.That(Hero.inventory.allItems.Index().Where(it => it.Item.isOccupied).Select(it => $"{it.Item.item!.count} {it.Item.item.data!.Id} in {it.Index}"), Is.EqualTo(had));
        Assert.That(Hero.heroType, Is.EqualTo(HeroType.Witch));
        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Desert_Witch"));
        Assert.That(Hero.inventory.money, Is.EqualTo(saved.inventory.money));

        var barber = Hero.effectsManager.GetGlobalEffects().Single();
        Assert.That(barber is { name: GlobalEffectName.TenYearsOff, effects: [{ effectFactory: { stat: UnitStat.MovementSpeed, value: 0.4f } }] });
    }

    [Test]
    public void TheProgressOfAnOlderGameGetsTheFlagsOfItsVictories()
    {
        Files.Save(Progress, """{"gameAchievements":{"items":[{"Key":"legenderyPortalState2","Value":"3"},{"Key":"legenderyPortalState1","Value":"x"}]}}""");
        Restart();
        Assert.That(Profile.globalHeroProgress!.gameAchievements.items.Skip(2).Select(it => it.Key), Is.EqualTo(new[] { "BOSS_DIE_Cthulhu", "Revelations of CthulhuItem" }));
        Assert.That(Profile.globalHeroProgress.storage.items, Is.Empty);
    }

    [Test]
    public void ASaveIsReportedOnceItIsOnTheDiskAndAWarningShowsUntilThen()
    {
        int reports = 0;
        ZoneManager.OnAutoSaveProgressZone += () => reports++;
        Play();
        Files.Folder = Path.Combine(Folder, "a");
        File.WriteAllText(Files.Folder, "in the way");
        Game.SaveGame();
        SaveWatch.IsAutomatic = true;
        SaveWatch.Await();
        Seconds(5);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.pauseScreen);
        Seconds(5);
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
        Steps(5);
        var warning = Scene.Find<UIAutoSaveEffect>()!.refused;
        Assert.That(reports, Is.EqualTo(0));
        Assert.That(warning.Enabled);

        File.Delete(Files.Folder); // the file that was in the way
        Seconds(7);
        Assert.That(reports, Is.EqualTo(1));
        Assert.That(warning.Enabled, Is.False);
        Assert.That(Files.Load(Progress), Is.Not.Null);
        log.Clear();
    }

    /// <summary>An item of a newer version, or one that is missing in a damaged table, is saved again as it was.</summary>
    [Test]
    public void AnUnknownItemKeepsItsNameAndItsPlace()
    {
        Restart();
        Profile.story = Wandering();
        ItemInventoryData strange = new() { index = 5, itemId = "Moon Key", amount = 3, isOpen = true };
        Profile.story.inventory.items = [strange];
        Profile.globalHeroProgress!.storage.items = [new() { index = 0, itemId = "Gun of Tomorrow", amount = 1, isOpen = true }];
        for (int i = 0; i < 2; i++)
        {
            DataBaseManager.Init();
            PlayerInventoryManager.RessetCaheAllInventory();
            PlayerInventoryManager.GetCurrentHeroInventory();
            PlayerInventoryManager.GetCurrentStorageInventory();
            PlayerInventoryManager.SetCurrentPlayerInventoryToUserProfile();
            PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
            Game.SaveGame();
            Restart();
        }
        var kept = Profile.story!.inventory.items[5];
        Assert.That(kept.itemId, Is.EqualTo("Moon Key"));
        Assert.That(kept.amount, Is.EqualTo(3));
        Assert.That(Profile.globalHeroProgress!.storage.items[0].itemId, Is.EqualTo("Gun of Tomorrow"));
    }

    [Test]
    public void TheStoryOfAnUnknownHeroIsPutAsideAndTheProgressStays()
    {
        Restart();
        Profile.story = Wandering();
        Profile.story.heroType = HeroType.None;
        Profile.globalHeroProgress!.spentMoney = 40;
        for (int i = 0; i < 2; i++) Game.SaveGame();
        Restart();
        Assert.That(Profile.story, Is.Null);
        Assert.That(Profile.globalHeroProgress!.spentMoney, Is.EqualTo(40));
        Assert.That(SaveSystem.lostFile, Is.EqualTo(FileSaveSystem.USER_STORY_FILE_NAME));
        log.Clear();
    }

    [Test]
    public void AResetKeepsTheSettingsOnly()
    {
        Restart();
        Profile.story = Wandering();
        Profile.setting.keyBindings = "mine";
        Profile.globalHeroProgress!.UnlockAll();
        Seconds(2);
        Game.SaveGame();
        SaveSystem.ResetGlobalAndUserProgress();
        Game.SaveGame();
        Assert.That(Profile.story, Is.Null);
        Assert.That(Profile.setting.keyBindings, Is.EqualTo("mine"));
        Assert.That(Profile.globalHeroProgress!.IsUnlocked(HeroType.Ghoul), Is.False);
        Assert.That(Profile.globalHeroProgress.timePlayed, Is.EqualTo(0));
    }

    [Test]
    public void ProgressThatWasResetInAnOlderGameDoesNotComeBack()
    {
        Restart();
        Profile.story = Wandering();
        Profile.globalHeroProgress!.timePlayed = 500;
        for (int i = 0; i < 2; i++) Game.SaveGame();
        Files.Save(Progress, "{\"timePlayed\":0}");
        Files.Save(Story, "");
        Restart();
        Assert.That(Profile.story, Is.Null);
        Assert.That(Profile.globalHeroProgress!.timePlayed, Is.EqualTo(0));
    }

    /// <summary>Several machines share a folder for saves.</summary>
    [Test]
    public void AnotherMachineIsOfferedTheSaveThatWasPlayedLongest()
    {
        Start(seconds: 500);
        Profile.story = Wandering();
        Game.SaveGame();
        Start(seconds: 20);
        Game.SaveGame(); // must not replace the longer one
        Assert.That(CloudSaveManager.isHaveSave);

        CloudSaveManager.TryLoadSave((file, progress, story) =>
        {
            Profile.globalHeroProgress = progress;
            Profile.story = story;
        });
        Game.SaveGame();
        Start(seconds: 500);
        Assert.That(CloudSaveManager.isHaveSave, Is.False);
        Assert.That(Profile.story!.inventory.money, Is.EqualTo(70));

        static void Start(long seconds)
        {
            Restart();
            Profile.globalHeroProgress!.timePlayed = seconds;
            CloudSaveManager.cloud = "elsewhere";
            CloudSaveManager.Init();
        }
    }
}
