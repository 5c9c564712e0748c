using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;
using static SceneTests;

/// <summary>The hub, called the Lower Light, where the hero rests between two chapters, and the room below its well.</summary>
public sealed class HubTests : FreshWorld
{
    /// <summary>Saved for the doors to the last chapters, from 1 to 5: see DoorIsOpen and GodIsBeaten.</summary>
    static string Door(int number) => $"legenderyPortalState{number}";

    /// <summary>Builds all things of the hub that take part in its scenes, and lets the hero arrive there.</summary>
    /// <param name="saved">what the save says</param>
    static void ComeHome(params (string Key, int Value)[] saved)
    {
        Play();
        RemoveEnemies();
        foreach (var (key, value) in saved) GameAchievemntsController.data.SetIntValue(key, value);
        string[] doors = ["DagonDoor", "CthulhuDoor", "ShubNiggurathDoor", "NyarlathotepDoor", "AzathothDoor"];
        foreach (string name in (string[])["Arrival", "Lever", "Register", "LostProperty", "CastingBench", "Star", "Exit", .. doors])
            Assets.Load<Template>("Hub/" + name)!.Instantiate(Hero.Position + new Vector2(3, 3), parent: Room.roomPropsContainer);
        Scene.Find<SaveRoomController>()!.StartEnterHeroInRoom();
    }

    [TestCase(false, TestName = "{m}: the player watches the scene")]
    [TestCase(true, TestName = "{m}: the player skips the scene")]
    public void TheFirstVisitIsDarkUntilTheLeverIsPulled(bool isSkipped)
    {
        TutorialController.enable = false;
        ComeHome();
        Seconds(0.5);
        Assert.That(CanAct, Is.False);
        Assert.That(Hero.mainSprite.Enabled, Is.False, "the hero has not come in yet");

        UntilHeCanAct();
        var lamps = Scene.All<SaveRoomLightItem>();
        Assert.That(Hero.mainSprite.Enabled);
        Assert.That(lamps.Exists(it => it.light!.Enabled), Is.False);

        var lever = Scene.Find<SaveRoomLever>()!;
        lever.Use(Hero);
        Seconds(0.5);
        Assert.That(CanAct, Is.False);

        if (isSkipped) Steps(2, Hands.Holding(default, Key.Escape));
        UntilHeCanAct();
        Assert.That(lamps.TrueForAll(it => it.light!.Enabled));
        Assert.That(lever.isActivate);
        Assert.That(SaveRoomController.isLit);
        Assert.That(Scene.All<SaveRoomLegendaryPortal>().TrueForAll(it => it.column.Sprite == it.columnRaised));
    }

    /// <summary>Each of five doors leads to a last chapter. It opens when its book was found.</summary>
    [Test]
    public void ABookThatWasFoundOpensItsDoorAndNoOther()
    {
        ComeHome((SaveRoomController.FirstEnterKey, 1), ("Revelations of CthulhuItem", 1), (Door(1), GodIsBeaten));
        UntilHeCanAct();
        var lever = Scene.Find<SaveRoomLever>()!;
        Assert.That(lever.isActivate, Is.False);

        lever.Use(Hero);
        UntilHeCanAct();
        var doors = Enumerable.Range(1, 5).Select(i => GameAchievemntsController.data.GetIntValue(Door(i)));
        Assert.That(doors, Is.EqualTo(new[] { GodIsBeaten, DoorIsOpen, 0, 0, 0 }));
        Assert.That(Scene.All<SaveRoomLegendaryPortal>().Select(it => it.portalFX.Active), Is.EqualTo(new[] { false, true, false, false, false }));
        Assert.That(lever.isActivate);
    }

    [TestCase(0, null)]
    [TestCase(1, "music/explore_light_with_1")]
    [TestCase(5, "music/explore_light_with_4")]
    public void TheMusicOfTheHubHasMoreInstrumentsTheMoreLastBossesWereBeaten(int beaten, string? song)
    {
        ComeHome((SleepersNight.Beaten, beaten));
        Assert.That(Scene.All<RoomSongs>().Select(it => it.getMusicClip?.Path), Is.EqualTo(new[] { song }));
    }

    [TestCase(4)]
    [TestCase(5)]
    public void ANightLightOpensTheWellOnceAllFiveLastBossesAreBeaten(int beaten)
    {
        bool isDone = beaten == 5;
        Play();
        for (int i = 1; i <= 5; i++) GameAchievemntsController.SetForGood(Door(i), i <= beaten ? GodIsBeaten : DoorIsOpen);
        RemoveEnemies();
        bool isHinted = false;
        GameUIMessages.OnDisplayUnitText += (text, _, _) => isHinted |= text == LocalizationManager.GetText(Texts.NoPlaceWithoutANightLight);
        Assets.Load<Template>("Hub/DryWell")!.Instantiate(Hero.Position + new Vector2(0, 1.5f), parent: Room.roomPropsContainer);
        Steps(5);
        Assert.That(isHinted, Is.EqualTo(isDone));

        foreach (var it in ((QuestItemData)DataBaseManager.GetItem("Night-light")!).usableEvents) it.Run(Hero.inventory);
        Steps(10);
        bool isCarriedAway = Scene.Find<TeleportAnimationHelper>() != null;
        Assert.That(isCarriedAway, Is.EqualTo(isDone));
        Assert.That(CanAct, Is.EqualTo(!isDone));
        Assert.That(Room.isLiveMonsters, Is.EqualTo(!isDone), "too early, the light calls enemies");
    }

    [Test]
    public void ATravellerCrossesTheHubAndVanishes()
    {
        var traveller = Meet("Hub/Traveller").Get<SaveRoomFakeTraveler>()!;
        Until(() => traveller.traveler.Object.Active, "he comes in", seconds: 17);
        Steps(400);
        Assert.That(traveller.traveler.Object.Active, Is.False);
        Assert.That(traveller.traveler.Position, Is.EqualTo(traveller.target.Position));
    }

    [Test]
    public void FiveLanternsAndTheRightNameLeadToTheHiddenEnding()
    {
        Play("Secret_Nursery");
        LanternsBelow.StorePlatfroms.StorePlatformManager.Init();
        for (int i = 1; i <= 5; i++)
        {
            Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.Not.EqualTo(GamePlayUI.dialogWindow));
            Room.Object.AllBelow<RoomObjectTrigger>().First(it => it.Object.Name == $"Lantern{i}").Use(Hero);
            Seconds(3);
        }
        Seconds(2);
        Say(Texts.Tilly);
        Say(Texts.IllCarryTheLadder);
        Seconds(1);
        Assert.That(Time.Scale, Is.EqualTo(1));
        Assert.That(Scene.All<UICreditsScreen>(), Has.Count.EqualTo(1));
        Assert.That(CanAct, Is.False);
        Assert.That(LanternsBelow.StorePlatfroms.StorePlatformEditor.Unlocked, Does.Contain("FIND_ARDENVELL_SECRET"));

        Steps(2, Hands.Holding(default, Key.Escape));
        Seconds(1);
        Assert.That(Scene.Find<OutroController>(), Is.Not.Null);
    }
}
