using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;
using static SceneTests;

/// <summary>The hub, called the Lower Light, where the hero rests between two chapters, and the room below its well.</summary>
public sealed class HubTests : FreshWorld
{
    /// <summary>Builds all things of the hub that take part in its scenes, and lets the hero arrive there.</summary>
    static void ComeHome(params (string Flag, int Value)[] flags)
    {
        Play();
        RemoveEnemies();
        foreach (var (flag, value) in flags) GameAchievemntsController.data.SetIntValue(flag, value);
        string[] doors = ["DagonDoor", "CthulhuDoor", "ShubNiggurathDoor", "NyarlathotepDoor", "AzathothDoor"];
        foreach (string name in (string[])["Arrival", "Lever", "Register", "LostProperty", "CastingBench", "Star", "Exit", .. doors])
            Assets.Load<Template>("Hub/" + name)!.Instantiate(Hero.Position + new Vector2(3, 3), parent: Room.roomPropsContainer);
        Scene.Find<SaveRoomController>()!.StartEnterHeroInRoom();
    }

    [TestCase(false)]
    [TestCase(true)]
    public void TheFirstVisitIsDarkUntilTheLeverIsPulled(bool isSkipped)
    {
        TutorialController.enable = false;
        ComeHome();
        Seconds(0.5);
        Assert.That(CanAct, Is.False);
        Assert.That(Hero.mainSprite.Enabled, Is.False);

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
        ComeHome((SaveRoomController.FirstEnterKey, 1), ("Revelations of CthulhuItem", 1), ("legenderyPortalState1", GodIsBeaten));
        UntilHeCanAct();
        var lever = Scene.Find<SaveRoomLever>()!;
        Assert.That(lever.isActivate, Is.False);

        lever.Use(Hero);
        UntilHeCanAct();
        var doors = Enumerable.Range(1, 5).Select(i => GameAchievemntsController.data.GetIntValue($"legenderyPortalState{i}"));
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

    [TestCase(true)]
    [TestCase(false)]
    public void ANightLightOpensTheWellOnceAllFiveLastBossesAreBeaten(bool isDone)
    {
        Play();
        for (int i = 1; i <= 5; i++) GameAchievemntsController.SetForGood($"legenderyPortalState{i}", isDone || i < 5 ? GodIsBeaten : DoorIsOpen);
        RemoveEnemies();
        bool isHinted = false;
        GameUIMessages.OnDisplayUnitText += (text, _, _) => isHinted |= text == LocalizationManager.GetText(Texts.NoPlaceWithoutANightLight);
        Assets.Load<Template>("Hub/DryWell")!.Instantiate(Hero.Position + new Vector2(0, 1.5f), parent: Room.roomPropsContainer);
        Steps(5);
        Assert.That(isHinted, Is.EqualTo(isDone));

        foreach (var it in ((QuestItemData)DataBaseManager.GetItem("Night-light")!).usableEvents) it.Run(Hero.inventory);
        Steps(10);
        Assert.That(Room.isLiveMonsters, Is.EqualTo(!isDone));
        Assert.That(Scene.Find<TeleportAnimationHelper>() != null, Is.EqualTo(isDone));
        Assert.That(CanAct, Is.EqualTo(!isDone));
    }

    [Test]
    public void ATravellerCrossesTheHubAndVanishes()
    {
        var traveller = Meet("Hub/Traveller").Get<SaveRoomFakeTraveler>()!;
        for (int i = 0; i < 1000 && !traveller.traveler.Object.Active; i++) Steps(1);
        Assert.That(traveller.traveler.Object.Active);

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
