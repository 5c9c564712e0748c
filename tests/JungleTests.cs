/*
 * Plays scenes of the jungle and checks what answers, shots and the use of things lead to: fights,
 * shut doors, a loss of mind, flags of the story. Each test enters a room, lets the game run for
 * some steps or until a condition holds, and picks answers in dialogs by the number of their text.
 * It then reads the state of the room, the hero or the story. Room and Hero mean the current ones,
 * so a room has to be entered before either is used.
 */
using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Scenes of the jungle, with any answers.</summary>
public sealed class JungleTests() : LandTests("jungle")
{
    /// <summary>Enters a room, and puts the hero at this place in it.</summary>
    void Enter(string room, Vector2 at)
    {
        Enter(room);
        // The place counts from the position of the room, so the room must be entered first. The
        // steps afterwards let the game react to the jump.
        Hero.Position = Room.Position + at;
        Steps(3);
    }

    /// <summary>Waits until something is so, and closes each screen that opens meanwhile.</summary>
    static void Wait(Func<bool> until)
    {
        // Enter is held for one step in thirty and released for the others, so each time counts as
        // a new press. After 3000 steps, or 100 presses, the condition is asked once more and
        // fails the test if it is still false.
        for (int i = 0; i < 3000 && !until(); i++) Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default);
        Assert.That(until());
    }

    /// <param name="health">the share with which he begins the fight</param>
    [TestCase(Texts.KeepYourAnswers, 1, TestName = "{m}: the hero wants no answers")]
    [TestCase(Texts.ListenToThis, 2 / 3f, TestName = "{m}: the hero blows a whistle that weakens him")]
    public void CastroFightsAfterTheTalkAndTheDoorsOpenWhenHeIsDead(int answer, float health)
    {
        Enter("castros_landing", new(12, 1.2f));
        Assert.That(Room.isBlockedDoorInRoom, "from the first step in");

        Hero.Position = Room.Position + new Vector2(12, 3.4f);
        // Time stands still while a dialog is open, which shows that he has begun to speak.
        Until(() => Time.Scale == 0, "he speaks", seconds: 20);
        Say(answer);
        Until(() => Room.isLiveMonsters, "he fights", seconds: 20);
        var castro = Room.enemiesContainer.GetBelow<Castro>()!;
        Steps(1);
        // Health is compared as a share of its limit, so 2/3 accepts about 0.657 to 0.677 whatever
        // the limit is.
        Assert.That(castro.unitStatsManager.health.Value / castro.unitStatsManager.healthLimit.Value, Is.EqualTo(health).Within(0.01f));
        Assert.That(Room.isBlockedDoorInRoom, Is.False, "only Castro keeps the doors shut");
        Assert.That(Room.isComplete, Is.False);
        Assert.That(Hero.IsInvulnerable(), Is.False);

        var kept = SavedThings.Write(Room); // a hero who dies, or leaves the game, sees the scene again
        castro.Die();
        Steps(5);
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
        Assert.That(Room.isComplete);

        StartAgain();
        Enter("castros_landing", new(12, 1.2f));
        Room.Object.Active = false;
        // The room is switched off while it reads the state kept during the fight, and then wakes
        // with it. The doors must be shut again, although they were open when the state was
        // written, because the scene starts from its beginning.
        SavedThings.Read(Room, kept);
        Room.Object.Active = true;
        Steps(3);
        Assert.That(Room.isBlockedDoorInRoom);
    }

    [Test]
    public void AStackOfLogsThatShakesStaysWhereItIs()
    {
        Enter("monkey_stair", new(8, 2));
        var stack = Room.Object.GetBelow<LogRun>()!;
        var place = stack.Position;
        stack.Warn();
        // The stack must be caught away from its place, or the last check would prove nothing.
        Until(() => stack.Position != place, "it shakes", seconds: 1);

        Room.Object.Active = false; // the hero has left the room
        Assert.That(stack.Position, Is.EqualTo(place));
    }

    /// <summary>Four idols ask which of them is the tallest. To flatter one costs some of the mind; the right answer is the smallest.</summary>
    [Test]
    public void WrongAnswersToTheIdolsCostSomeOfTheMindAndCanBeCorrected()
    {
        Enter("idol_pool", new(8, 5));
        var idols = Room.Object.AllBelow<IdolOfCthulhu>();
        float mind = Hero.playerStatsManager.mind.Value;
        // Twelve rounds pair each of the four idols with each of the three wrong answers, and
        // three more repeat some. All fifteen together must not kill the hero.
        for (int i = 0; i < 15; i++)
        {
            idols[i % 4].Use(Hero);
            Say(Texts.Tallest + i % 3); // the numbers of the three wrong answers follow each other
            Say(Texts.LetMeLookAgain);
            Steps(5);
            if (i == 0) Assert.That(Hero.playerStatsManager.mind.Value, Is.LessThan(mind - 5));
        }
        Assert.That(Hero.isDead, Is.False);

        idols[2].Use(Hero);
        Say(Texts.Smallest);
        Say(Texts.IShallCollectIt);
        // One right answer, given to one idol, settles all four.
        Assert.That(idols.TrueForAll(it => it.isActivate));

        Wait(() => GameAchievemntsController.data.GetStringValue("p2") == "1");
    }

    /// <summary>The book tells a story that is wrong in one place. While it is read, the room is black.</summary>
    [Test]
    public void TheBookIsReadUntilTheHeroCorrectsIt()
    {
        Enter("reading_tree", new(7, 5));
        var book = Find<Necronomicon>();
        book.Use(Hero);
        Say(Texts.ReadOn);
        Until(() => EventDialogManager.currentDialog!.messageId == Texts.ConstanceWickAgedSeven, "the story begins", seconds: 2);
        // Either wrong correction keeps the screen black and leads back to the first page, which
        // the checks at the start of the next round and the right answer after the loop rely on.
        foreach (int wrong in (int[])[Texts.SheWasNeverCalledPatience, Texts.SheKnewMyName])
        {
            Assert.That(EventDialogManager.currentDialog!.messageId, Is.EqualTo(Texts.ConstanceWickAgedSeven));
            Assert.That(EventDialogManager.currentDialog.isOnBlack);
            Say(wrong);
            Assert.That(EventDialogManager.currentDialog.isOnBlack);
            Say(Texts.FromTheTop);
        }
        Say(Texts.SheWasLeftHanded);
        Say(Texts.ThankYouItWasWellRead);
        Wait(() => GameAchievemntsController.data.GetStringValue("w4") == "1");
        Assert.That(book.isActivate);
    }

    [TestCase(Texts.SixtyDollars, 0, TestName = "{m}: he pays sixty dollars")]
    [TestCase(Texts.NothingTodayForYou, 6, TestName = "{m}: he pays nothing")]
    public void TheMarketLetsAHeroGoWhoPaysAndFightsHimOtherwise(int answer, int enemies)
    {
        Enter("zoog_market", new(9, 4));
        Assert.That(Room.isBlockedDoorInRoom);

        // This is more than the sixty dollars asked, so he can pay in the one case and refuses by
        // choice in the other.
        Hero.inventory.money = 100;
        Find<QuestCloseObject>().Use(Hero);
        Say(answer);
        Steps(5);
        Assert.That(Room.enemyList, Has.Count.EqualTo(enemies));
        // With no enemies both must be false; with six, a shut door or a live monster is enough.
        Assert.That(Room.isBlockedDoorInRoom || Room.isLiveMonsters, Is.EqualTo(enemies > 0));
    }

    [Test]
    public void SeedlingsStopShotsAndFireWakesTheirParent()
    {
        Enter("root_nursery", new(10, 1));
        // With the first enemies gone, a live monster later on can only be a newcomer. The copy is
        // needed because the list may change while they die.
        foreach (var it in Room.enemyList.ToArray()) it.DestroyDie();
        var row = Find<Seedlings>();
        Hero.Position = row.Position + new Vector2(-2.5f, -0.6f);
        Steps(2);
        // The mouse is given in pixels, so the point just above the foot of the row is converted
        // by the camera.
        Seconds(1.5, Hands.Holding(Camera.Main!.ToPixel(row.Position + new Vector2(0, 0.15f)), Key.MouseLeft));
        Assert.That(row.Object.Active, Is.False, "the shots have broken it");
        Assert.That(Room.isLiveMonsters, Is.False);

        // The broken row is inactive and AllBelow leaves inactive things out unless told
        // otherwise, so this is another row.
        row = Room.Object.AllBelow<Seedlings>().First();
        row.Get<RoomProperty>()!.SetDamage(new(DamageType.Fire, 5), row.Position);
        Steps(10);
        Assert.That(row.Object.Active, Is.False);
        Assert.That(Room.enemiesContainer.GetBelow<DarkYoung>(), Is.Not.Null, "fire calls the parent");
    }
}
