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
            Steps(125);
            progress.ResolveTimerPlayed();
        }
        Assert.That(progress.timePlayed, Is.EqualTo(6));
    }

    [Test]
    public void TheFirstStartFindsDefaults()
    {
        Restart();
        Assert.That((Files.Load(Progress), Files.Load(Story), Files.Load(Setting)), Is.EqualTo(("", "", "")));
        Assert.That((Profile.story, Profile.setting.language), Is.EqualTo(((StoryData?)null, GameLanguage.None)));
        Assert.That(Profile.globalHeroProgress!.heroesProgress.Where(it => it.isUnlock).Select(it => it.hero), Is.EqualTo(new[] { HeroType.Detective }));
        Assert.That(Profile.globalHeroProgress.storage.items, Has.Length.EqualTo(14));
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
        Assert.That((Hero.heroType, Zone.zoneConfig.Id, Hero.inventory.money), Is.EqualTo((HeroType.Witch, "Desert_Witch", saved.inventory.money)));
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
        int told = 0;
        ZoneManager.OnAutoSaveProgressZone += () => told++;
        Play();
        Files.Folder = Path.Combine(Folder, "a");
        File.WriteAllText(Files.Folder, "in the way");
        Game.SaveGame();
        SaveWatch.IsAutomatic = true;
        SaveWatch.Await();
        Steps(300);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.pauseScreen);
        Steps(300);
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
        Steps(5);
        var warning = Scene.Find<UIAutoSaveEffect>()!.refused;
        Assert.That((told, warning.Enabled), Is.EqualTo((0, true)));
        File.Delete(Files.Folder);
        Steps(400);
        Assert.That((told, warning.Enabled, Files.Load(Progress) != null), Is.EqualTo((1, false, true)));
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
        Assert.That((kept.itemId, kept.amount, Profile.globalHeroProgress!.storage.items[0].itemId), Is.EqualTo(("Moon Key", 3, "Gun of Tomorrow")));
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
        Assert.That((Profile.story, Profile.globalHeroProgress!.spentMoney, SaveSystem.lostFile), Is.EqualTo(((StoryData?)null, 40, FileSaveSystem.USER_STORY_FILE_NAME)));
        log.Clear();
    }

    [Test]
    public void AResetKeepsTheSettingsOnly()
    {
        Restart();
        Profile.story = Wandering();
        Profile.setting.keyBindings = "mine";
        Profile.globalHeroProgress!.UnlockAll();
        Steps(120);
        Game.SaveGame();
        SaveSystem.ResetGlobalAndUserProgress();
        Game.SaveGame();
        Assert.That((Profile.story, Profile.setting.keyBindings, Profile.globalHeroProgress!.IsUnlocked(HeroType.Ghoul), Profile.globalHeroProgress.timePlayed),
            Is.EqualTo(((StoryData?)null, "mine", false, 0L)));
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
        Assert.That((Profile.story, Profile.globalHeroProgress!.timePlayed), Is.EqualTo(((StoryData?)null, 0L)));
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
        Assert.That((CloudSaveManager.isHaveSave, Profile.story!.inventory.money), Is.EqualTo((false, 70)));

        static void Start(long seconds)
        {
            Restart();
            Profile.globalHeroProgress!.timePlayed = seconds;
            CloudSaveManager.cloud = "elsewhere";
            CloudSaveManager.Init();
        }
    }
}
