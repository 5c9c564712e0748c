using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Scenes of Innsmouth, in any order in which the player may do things.</summary>
public sealed class InnsmouthTests() : LandTests("innsmouth")
{
    /// <summary>Goes through all pages of a dialog to the answer with this word.</summary>
    static void Answer(string word)
    {
        for (int i = 0; i < 5; i++)
        {
            var answers = EventDialogManager.currentDialog!.answers;
            EventDialogManager.UseAnswer(Array.Find(answers, it => it.callback == word) ?? answers[0]);
            if (Array.Exists(answers, it => it.callback == word)) return;
        }
        Assert.Fail($"Nobody can say {word}");
    }

    /// <summary>Both stand in one room here, so that each case can visit them in its own order.</summary>
    [TestCase("mother boy mother", TestName = "asked first")]
    [TestCase("boy mother boy mother", TestName = "the well is empty until somebody has asked")]
    [TestCase("mother mother boy mother", TestName = "asked twice")]
    [TestCase("mother leave boy leave mother", TestName = "each room is left and entered again")]
    [TestCase("mother save boy save mother", TestName = "the game is left after each step")]
    public void MotherAndBoyFindEachOther(string visits)
    {
        Play();
        Hero.isInvulnerable = true; // there are three cultists in this room
        var (mother, boy) = Meet(null, null);
        foreach (string visit in visits.Split(' '))
            switch (visit)
            {
                case "mother":
                    mother.Use(Hero);
                    Answer(mother.isFindBoy ? FranticMother.finish : mother.qHelperActivateBoy!.isActivate ? "" : FranticMother.activateBoy);
                    break;
                case "boy":
                    Assert.That(boy.isCanBeUsed, Is.EqualTo(mother.qHelperActivateBoy!.isActivate), "He is there as soon as somebody looks for him");
                    if (!boy.isCanBeUsed) break;
                    boy.Use(Hero);
                    Answer(LostBoy.finish);
                    Steps(2);
                    Assert.That(GamePlayStateManager.Inst!.getInputState, Is.EqualTo(InputCharacterState.Disable));
                    Steps(600);
                    Assert.That((GamePlayStateManager.Inst.getInputState, boy.Object.Active), Is.EqualTo((InputCharacterState.Enable, false)),
                        "He runs, and the hero has his hands back");
                    break;
                case "leave":
                    (mother.Object.Active, boy.Object.Active) = (false, false);
                    Steps(2);
                    (mother.Object.Active, boy.Object.Active) = (true, true);
                    Steps(2);
                    break;
                case "save": // the zone is built anew, and only the keys are left
                    (mother, boy) = Meet(mother, boy);
                    break;
            }
        Steps(240);
        Assert.That((mother.isOpen, mother.Object.Active), Is.EqualTo((true, false)));
    }

    static (FranticMother, LostBoy) Meet(FranticMother? before, LostBoy? waiting)
    {
        string[] done = [.. ((QuestStatusHelper?[])[before?.qHelperActivateBoy, before?.qHelper, waiting?.qHelper])
            .Where(it => it is { isActivate: true }).Select(it => it!.questKey)];
        before?.Object.Destroy();
        waiting?.Object.Destroy();
        Steps(2);
        Zone.objectsStatus.SetStatus(PumpAndWell.FranticMother.Path, false);
        Zone.objectsStatus.SetStatus(PumpAndWell.LostBoy.Path, false);
        var room = Room.Object.AddChild("Another room");
        room.Active = false; // as before the first visit
        var mother = PumpAndWell.FranticMother.Instantiate<FranticMother>(Room.center + new Vector2(-2, 1), parent: room);
        var boy = PumpAndWell.LostBoy.Instantiate<LostBoy>(Room.center + new Vector2(-5, -1), parent: room);
        foreach (var it in room.AllBelow<QuestStatusHelper>(inactiveToo: true))
            if (done.Contains(it.questKey)) it.ActivateQuest();
        room.Active = true;
        Steps(2);
        return (mother, boy);
    }

    [Test]
    public void TheBoatTakesTheHeroHomeAndHandsBackTheInput()
    {
        Play();
        UserProfileController.profile!.story = new()
        {
            heroType = HeroType.Thief,
            caseData = new() { zoneList = new() { chaptersAmount = 4, cacheCurrentZone = "Innsmouth_Thief" } }
        };
        StoryController.ContinueStory();
        UntilPlayBegins();
        var zones = StoryController.currentStory!.caseData.zoneList;
        var boat = WayOut.SailBoat.Instantiate<SailBoatController>(Hero.Position + new Vector2(2, 0), parent: Room.Object);
        Steps(2);
        boat.StartMoving();
        Steps(60);
        Assert.That((Hero.Object.Parent, Hero.body.Enabled, GamePlayStateManager.Inst!.getInputState), Is.EqualTo((boat.Object, false, InputCharacterState.Disable)));
        for (int i = 0; i < 3000 && Zone.zoneConfig.Id == "Innsmouth_Thief"; i++) Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default);
        UntilPlayBegins();
        // the hub shows a first visitor around
        for (int i = 0; i < 1800 && GamePlayStateManager.Inst!.getInputState == InputCharacterState.Disable; i++)
            Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default);
        Assert.That((zones.isSaveZone, Hero.body.Enabled, Hero.isImunForAllDamage, GamePlayStateManager.Inst!.getInputState),
            Is.EqualTo((true, true, false, InputCharacterState.Enable)));
    }

    [TestCase(false, ExpectedResult = true, TestName = "whoever stands in the tide is reached by an arm")]
    [TestCase(true, ExpectedResult = false, TestName = "who cannot move is left alone")]
    public bool TheTideHurts(bool isHeld)
    {
        Enter("tide_cellar");
        var tide = Room.roomPropsContainer.GetBelow<Tide>()!;
        var water = Room.Position + new Vector2(2.5f, 5.5f);
        foreach (var enemy in Room.enemyList)
        {
            enemy.isFrozen = true;
            enemy.Position = Room.Position + new Vector2(16, 11);
        }
        foreach (var enemy in Room.enemyList) enemy.agent!.Enabled = false;
        Hero.isInvisible = true;
        for (int i = 0; i < 1200 && !tide.isHigh; i++) Steps(1);
        float before = Hero.playerStatsManager.health.Value;
        for (int i = 0; i < 330; i++)
        {
            Hero.Position = water;
            if (isHeld) GamePlayStateManager.Inst!.DisableInput();
            Steps(1);
        }
        float after = Hero.playerStatsManager.health.Value;
        Until(() => !tide.isHigh, "it goes out again", 10);
        return after < before;
    }

    [Test]
    public void WhoLeavesTheHopscotchMayBeginAgainAndIsRewardedOnce()
    {
        Enter("mother_at_the_pump");
        int HopTo(float end)
        {
            Room.Object.Active = false;
            Steps(2);
            Room.Object.Active = true;
            for (float x = 3; x < end; x += 0.25f)
            {
                Hero.Position = Room.Position + new Vector2(x, 1.9f);
                Steps(x == 3 ? 300 : 3);
            }
            Steps(420);
            return Room.pickableItemsContainer.AllBelow<PickableObject>().Count;
        }
        int before = HopTo(3.1f);
        Assert.That(HopTo(6), Is.EqualTo(before), "half way");
        int after = HopTo(9);
        Assert.That((after > before, HopTo(9)), Is.EqualTo((true, after)));
    }

    [Test]
    public void TheSameStreetBringsMoreFromTheThirdChapterOn()
    {
        int[] waiting = [.. ((string[])["Innsmouth_Thief", "Innsmouth_Detective"]).Select(zone =>
        {
            StartAgain();
            Play(zone);
            return Zone.roomCatalog.Where(it => it.conf.id == "innsmouth/chapel_of_the_order").Sum(it =>
            {
                it.PrepareForPlayer();
                return it.enemyList.Count;
            });
        })];
        Assert.That(waiting, Is.EqualTo((int[])[5, 6]));
    }
}
