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
    FranticMother mother = null!;
    LostBoy boy = null!;

    [Test]
    public void MotherAndBoyFindEachOtherWhenSheIsAskedFirst()
    {
        MeetMotherAndBoy();
        AskMother();
        LookIntoTheWell();
        AskMother();
        AssertTheyHaveGone();
    }

    [Test]
    public void MotherAndBoyFindEachOtherWhenTheHeroHasLookedIntoTheWellBefore()
    {
        MeetMotherAndBoy();
        LookIntoTheWell();
        AskMother();
        LookIntoTheWell();
        AskMother();
        AssertTheyHaveGone();
    }

    [Test]
    public void MotherAndBoyFindEachOtherWhenSheIsAskedTwice()
    {
        MeetMotherAndBoy();
        AskMother();
        AskMother();
        LookIntoTheWell();
        AskMother();
        AssertTheyHaveGone();
    }

    [TestCase(false, TestName = "{m}: the hero leaves and comes back")]
    [TestCase(true, TestName = "{m}: the game is left and continued")]
    public void MotherAndBoyFindEachOtherWithPausesBetween(bool isGameLeft)
    {
        MeetMotherAndBoy();
        AskMother();
        Pause();
        LookIntoTheWell();
        Pause();
        AskMother();
        AssertTheyHaveGone();

        void Pause()
        {
            if (isGameLeft) ContinueTheGame();
            else LeaveBothAndComeBack();
        }
    }

    void MeetMotherAndBoy()
    {
        Play();
        Hero.isInvulnerable = true; // there are three cultists in this room
        Build(done: []);
    }

    void AskMother()
    {
        bool wasAsked = mother.qHelperActivateBoy!.isActivate;
        string word = wasAsked ? "" : FranticMother.activateBoy;
        if (mother.isFindBoy) word = FranticMother.finish;
        mother.Use(Hero);
        Answer(word);
    }

    void LookIntoTheWell()
    {
        Assert.That(boy.isCanBeUsed, Is.EqualTo(mother.qHelperActivateBoy!.isActivate), "the boy is there once his mother has been asked");
        if (!boy.isCanBeUsed) return;
        boy.Use(Hero);
        Answer(LostBoy.finish);
        Steps(2);
        Assert.That(CanAct, Is.False, "the hero watches him run away");

        Seconds(10);
        Assert.That(CanAct);
        Assert.That(boy.Object.Active, Is.False);
    }

    void LeaveBothAndComeBack()
    {
        mother.Object.Active = boy.Object.Active = false;
        Steps(2);
        mother.Object.Active = boy.Object.Active = true;
        Steps(2);
    }

    /// <summary>Builds both anew, as in a continued game, which knows only what was done.</summary>
    void ContinueTheGame()
    {
        QuestStatusHelper[] deeds = [mother.qHelperActivateBoy!, mother.qHelper!, boy.qHelper!];
        string[] done = [.. deeds.Where(it => it.isActivate).Select(it => it.questKey)];
        mother.Object.Destroy();
        boy.Object.Destroy();
        Build(done);
    }

    void Build(string[] done)
    {
        Steps(2);
        Zone.objectsStatus.SetStatus(PumpAndWell.FranticMother.Path, isActive: false);
        Zone.objectsStatus.SetStatus(PumpAndWell.LostBoy.Path, isActive: false);
        var room = Room.Object.AddChild("Another room");
        room.Active = false; // as before the first visit
        mother = PumpAndWell.FranticMother.Instantiate<FranticMother>(Room.center + new Vector2(-2, 1), parent: room);
        boy = PumpAndWell.LostBoy.Instantiate<LostBoy>(Room.center + new Vector2(-5, -1), parent: room);
        foreach (var it in room.AllBelow<QuestStatusHelper>(inactiveToo: true))
            if (done.Contains(it.questKey)) it.ActivateQuest();
        room.Active = true;
        Steps(2);
    }

    void AssertTheyHaveGone()
    {
        Seconds(4);
        Assert.That(mother.isOpen);
        Assert.That(mother.Object.Active, Is.False);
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

        PressEnterUntil(() => Zone.zoneConfig.Id != "Innsmouth_Thief");
        UntilPlayBegins();
        PressEnterUntil(() => CanAct); // the hub shows a first visitor around
        Assert.That(zones.isSaveZone);
        Assert.That(Hero.body.Enabled);
        Assert.That(Hero.isImunForAllDamage, Is.False);
        Assert.That(CanAct);

        static void PressEnterUntil(Func<bool> isSo)
        {
            for (int i = 0; i < 3000 && !isSo(); i++) Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default);
        }
    }

    /// <summary>An arm comes out of the water when the tide is high.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void TheTideHurtsAHeroWhoStandsInItOnlyIfHeCanMove(bool canMove)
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
        Until(() => tide.isHigh, "the tide comes in", seconds: 20);
        float before = Health;
        for (int i = 0; i < 330; i++)
        {
            Hero.Position = water;
            if (!canMove) GamePlayStateManager.Inst!.DisableInput();
            Steps(1);
        }
        bool isHurt = Health < before;
        Assert.That(isHurt, Is.EqualTo(canMove));

        Until(() => !tide.isHigh, "the tide goes out again", seconds: 10);
    }

    [Test]
    public void HopscotchCanBeBegunAgainAndIsRewardedOnce()
    {
        Enter("mother_at_the_pump");
        int before = HopTo(end: 3.1f);
        Assert.That(HopTo(end: 6), Is.EqualTo(before), "half way");

        int after = HopTo(end: 9);
        Assert.That(after, Is.GreaterThan(before));
        Assert.That(HopTo(end: 9), Is.EqualTo(after), "the second time there is no reward");

        // comes into the room, hops from the first stone to this place, and counts what lies in the room then
        static int HopTo(float end)
        {
            const float FirstStone = 3;
            Room.Object.Active = false;
            Steps(2);
            Room.Object.Active = true;
            for (float x = FirstStone; x < end; x += 0.25f)
            {
                Hero.Position = Room.Position + new Vector2(x, 1.9f);
                Steps(x == FirstStone ? 300 : 3);
            }
            Seconds(7);
            return Room.pickableItemsContainer.AllBelow<PickableObject>().Count;
        }
    }

    [Test]
    public void ARoomHasMoreEnemiesFromTheThirdChapterOn()
    {
        Assert.That(EnemiesOfTheChapel("Innsmouth_Thief"), Is.EqualTo(5), "in an early chapter");

        StartAgain();
        Assert.That(EnemiesOfTheChapel("Innsmouth_Detective"), Is.EqualTo(6), "in a later one");

        static int EnemiesOfTheChapel(string zone)
        {
            Play(zone);
            var chapel = Zone.roomCatalog.Single(it => it.conf.id == "innsmouth/chapel_of_the_order");
            chapel.PrepareForPlayer();
            return chapel.enemyList.Count;
        }
    }
}
