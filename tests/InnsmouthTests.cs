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

    /// <summary>A mother looks for her boy, who hides in a well until the hero has spoken with her. Both stand in one room here, to be visited in any order.</summary>
    [TestCase("mother boy mother", TestName = "{m}: the mother is asked first")]
    [TestCase("boy mother boy mother", TestName = "{m}: the well is empty until somebody has asked")]
    [TestCase("mother mother boy mother", TestName = "{m}: the mother is asked twice")]
    [TestCase("mother leave boy leave mother", TestName = "{m}: each room is left and entered again")]
    [TestCase("mother save boy save mother", TestName = "{m}: the game is left after each step")]
    public void MotherAndBoyFindEachOther(string visits)
    {
        Play();
        Hero.isInvulnerable = true; // there are three cultists in this room
        var (mother, boy) = Build(oldMother: null, oldBoy: null);
        foreach (string visit in visits.Split(' '))
            switch (visit)
            {
                case "mother":
                    mother.Use(Hero);
                    Answer(mother.isFindBoy ? FranticMother.finish : mother.qHelperActivateBoy!.isActivate ? "" : FranticMother.activateBoy);
                    break;
                case "boy":
                    Assert.That(boy.isCanBeUsed, Is.EqualTo(mother.qHelperActivateBoy!.isActivate), "the boy is there once his mother has been asked");
                    if (!boy.isCanBeUsed) break;
                    boy.Use(Hero);
                    Answer(LostBoy.finish);
                    Steps(2);
                    Assert.That(CanAct, Is.False);
                    Seconds(10);
                    Assert.That(CanAct);
                    Assert.That(boy.Object.Active, Is.False, "the boy has run away, and the hero can act");
                    break;
                case "leave":
                    (mother.Object.Active, boy.Object.Active) = (false, false);
                    Steps(2);
                    (mother.Object.Active, boy.Object.Active) = (true, true);
                    Steps(2);
                    break;
                case "save": // the zone is built anew, and knows only what was done
                    (mother, boy) = Build(mother, boy);
                    break;
            }
        Seconds(4);
        Assert.That(mother.isOpen);
        Assert.That(mother.Object.Active, Is.False);
    }

    /// <summary>Builds both of them. If there were others before, these are destroyed, and what was done with them stays done.</summary>
    static (FranticMother, LostBoy) Build(FranticMother? oldMother, LostBoy? oldBoy)
    {
        string[] done = [.. ((QuestStatusHelper?[])[oldMother?.qHelperActivateBoy, oldMother?.qHelper, oldBoy?.qHelper])
            .Where(it => it is { isActivate: true }).Select(it => it!.questKey)];
        oldMother?.Object.Destroy();
        oldBoy?.Object.Destroy();
        Steps(2);
        Zone.objectsStatus.SetStatus(PumpAndWell.FranticMother.Path, isActive: false);
        Zone.objectsStatus.SetStatus(PumpAndWell.LostBoy.Path, isActive: false);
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
        var zones = PlayStory(HeroType.Thief, new() { chaptersAmount = 4, cacheCurrentZone = "Innsmouth_Thief" }).caseData.zoneList;
        var boat = WayOut.SailBoat.Instantiate<SailBoatController>(Hero.Position + new Vector2(2, 0), parent: Room.Object);
        Steps(2);
        boat.StartMoving();
        Seconds(1);
        Assert.That(Hero.Object.Parent, Is.EqualTo(boat.Object));
        Assert.That(Hero.body.Enabled, Is.False);
        Assert.That(CanAct, Is.False);

        for (int i = 0; i < 3000 && Zone.zoneConfig.Id == "Innsmouth_Thief"; i++) Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default);
        UntilPlayBegins();
        // the hub shows a first visitor around
        for (int i = 0; i < 1800 && !CanAct; i++)
            Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default);
        Assert.That(zones.isSaveZone);
        Assert.That(Hero.body.Enabled);
        Assert.That(Hero.isImunForAllDamage, Is.False);
        Assert.That(CanAct);
    }

    [TestCase(false, ExpectedResult = true, TestName = "{m}: a hero who stands in it is reached by an arm")]
    [TestCase(true, ExpectedResult = false, TestName = "{m}: a hero who cannot move is left alone")]
    public bool TheTideHurts(bool isHeld)
    {
        Enter("tide_cellar");
        var tide = Room.roomPropsContainer.GetBelow<Tide>()!;
        var water = Room.Position + new Vector2(2.5f, 5.5f);
        foreach (var enemy in Room.enemyList) // far away, and still
        {
            enemy.isFrozen = true;
            enemy.Position = Room.Position + new Vector2(16, 11);
            enemy.agent!.Enabled = false;
        }
        Hero.isInvisible = true;
        for (int i = 0; i < 1200 && !tide.isHigh; i++) Steps(1);
        float before = Health;
        for (int i = 0; i < 330; i++)
        {
            Hero.Position = water;
            if (isHeld) GamePlayStateManager.Inst!.DisableInput();
            Steps(1);
        }
        float after = Health;
        Until(() => !tide.isHigh, "the tide goes out again", seconds: 10);
        return after < before;
    }

    [Test]
    public void HopscotchCanBeBegunAgainAndIsRewardedOnce()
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
            Seconds(7);
            return Room.pickableItemsContainer.AllBelow<PickableObject>().Count;
        }
        int before = HopTo(end: 3.1f);
        Assert.That(HopTo(end: 6), Is.EqualTo(before), "half way");

        int after = HopTo(end: 9);
        Assert.That(after, Is.GreaterThan(before));
        Assert.That(HopTo(end: 9), Is.EqualTo(after));
    }

    [Test]
    public void ARoomHasMoreEnemiesFromTheThirdChapterOn()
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
        Assert.That(waiting, Is.EqualTo((int[])[5, 6]), "in an early chapter, and in a later one");
    }
}
