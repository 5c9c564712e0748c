using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Scenes of the jungle, with any answers.</summary>
public sealed class JungleTests() : LandTests("jungle")
{
    void Enter(string room, Vector2 at)
    {
        Enter(room);
        Hero.Position = Room.Position + at;
        Steps(3);
    }

    /// <summary>Waits, and closes each screen that opens meanwhile.</summary>
    static void Wait(Func<bool> until)
    {
        for (int i = 0; i < 3000 && !until(); i++) Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default);
        Assert.That(until());
    }

    [TestCase(15262, 1, TestName = "Castro fights whoever wants no answers"), TestCase(15263, 2 / 3f, TestName = "Castro fights whoever has the whistle, and for a shorter time")]
    public void CastroFights(int answer, float health)
    {
        Enter("castros_landing", new(12, 1.2f));
        Assert.That(Room.isBlockedDoorInRoom, "from the first step in");
        Hero.Position = Room.Position + new Vector2(12, 3.4f);
        for (int i = 0; i < 1200 && Time.Scale != 0; i++) Steps(1);
        Say(answer);
        for (int i = 0; i < 1200 && !Room.isLiveMonsters; i++) Steps(1);
        var castro = Room.enemiesContainer.GetBelow<Castro>()!;
        Steps(1);
        Assert.That(castro.unitStatsManager.health.Value / castro.unitStatsManager.healthLimit.Value, Is.EqualTo(health).Within(0.01f));
        Assert.That((Room.isBlockedDoorInRoom, Room.isComplete, Hero.IsInvulnerable()), Is.EqualTo((false, false, false)), "only he keeps the doors shut");

        var kept = SavedThings.Write(Room); // a hero who dies, or leaves the game, sees the scene again
        castro.Die();
        Steps(5);
        Assert.That((Room.isBlockedDoorInRoom, Room.isComplete), Is.EqualTo((false, true)));
        StartAgain();
        Enter("castros_landing", new(12, 1.2f));
        Room.Object.Active = false;
        SavedThings.Read(Room, kept);
        Room.Object.Active = true;
        Steps(3);
        Assert.That(Room.isBlockedDoorInRoom);
    }

    [Test]
    public void AStackThatCreaksDoesNotWander()
    {
        Enter("monkey_stair", new(8, 2));
        var stack = Room.Object.GetBelow<LogRun>()!;
        var place = stack.Position;
        stack.Warn();
        for (int i = 0; i < 30 && stack.Position == place; i++) Steps(1);
        Assert.That(stack.Position, Is.Not.EqualTo(place));
        Room.Object.Active = false; // the hero has left the room
        Assert.That(stack.Position, Is.EqualTo(place));
    }

    [Test]
    public void FlatteryCostsButNeverBlocks()
    {
        Enter("idol_pool", new(8, 5));
        var idols = Room.Object.AllBelow<IdolOfCthulhu>();
        float mind = Hero.playerStatsManager.mind.Value;
        for (int i = 0; i < 15; i++)
        {
            idols[i % 4].Use(Hero);
            Say(15402 + i % 3);
            Say(15407);
            Steps(5);
            if (i == 0) Assert.That(Hero.playerStatsManager.mind.Value, Is.LessThan(mind - 5));
        }
        Assert.That(Hero.isDead, Is.False);
        idols[2].Use(Hero);
        Say(15405);
        Say(15409);
        Assert.That(idols.TrueForAll(it => it.isActivate));
        Wait(() => GameAchievemntsController.data.GetStringValue("p2") == "1");
    }

    [Test]
    public void TheBookIsReadOnBlackUntilItIsCorrected()
    {
        Enter("reading_tree", new(7, 5));
        var book = Find<Necronomicon>();
        book.Use(Hero);
        Say(15502);
        for (int i = 0; i < 120 && EventDialogManager.currentDialog!.messageId != 15504; i++) Steps(1);
        foreach (int wrong in (int[])[15506, 15507])
        {
            Assert.That((EventDialogManager.currentDialog!.messageId, EventDialogManager.currentDialog.isOnBlack), Is.EqualTo((15504, true)));
            Say(wrong);
            Assert.That(EventDialogManager.currentDialog.isOnBlack);
            Say(15509);
        }
        Say(15505);
        Say(15511);
        Wait(() => GameAchievemntsController.data.GetStringValue("w4") == "1");
        Assert.That(book.isActivate);
    }

    [TestCase(15702, false, TestName = "Sixty dollars buy peace"), TestCase(15705, true, TestName = "Nothing is short weight")]
    public void TheEmptyPan(int answer, bool isShut)
    {
        Enter("zoog_market", new(9, 4));
        Assert.That(Room.isBlockedDoorInRoom);
        Hero.inventory.money = 100;
        Find<QuestCloseObject>().Use(Hero);
        Say(answer);
        Steps(5);
        Assert.That(Room.isBlockedDoorInRoom || Room.isLiveMonsters, Is.EqualTo(isShut));
        Assert.That(Room.enemyList, Has.Count.EqualTo(answer == 15705 ? 6 : 0));
    }

    [Test]
    public void SeedlingsStopShotsAndFireWakesTheirParent()
    {
        Enter("root_nursery", new(10, 1));
        foreach (var it in Room.enemyList.ToArray()) it.DestroyDie();
        var row = Find<Seedlings>();
        Hero.Position = row.Position + new Vector2(-2.5f, -0.6f);
        Steps(2);
        Steps(90, Hands.Holding(Camera.Main!.ToPixel(row.Position + new Vector2(0, 0.15f)), Key.MouseLeft));
        Assert.That((row.Object.Active, Room.isLiveMonsters), Is.EqualTo((false, false)));
        row = Room.Object.AllBelow<Seedlings>().First();
        row.Get<RoomProperty>()!.SetDamage(new(DamageType.Fire, 5), row.Position);
        Steps(10);
        Assert.That((row.Object.Active, Room.enemiesContainer.GetBelow<DarkYoung>() != null), Is.EqualTo((false, true)), "the parent smells it");
    }
}
