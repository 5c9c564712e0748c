using LanternsBelow;

/// <summary>Journeys by ticket, which lead the hero out of a fight to a quiet room.</summary>
public sealed class TicketTests : FreshWorld
{
    static Room AnotherRoom => Zone.roomCatalog.Find(it => it != Zone.actualRoom)!;

    [Test]
    public void AReturnTicketLeadsToAQuietRoom()
    {
        Play("Catacombs_Detective");
        Seconds(1);
        Room here = Room, there = AnotherRoom;
        Dummy.InTheWay(); // here it is not quiet
        there.isVisited = true;
        Hero.SetEffect(new SafeRoomEscape(), default);
        Assert.That(Hero.IsInvulnerable());
        Assert.That(CanAct, Is.False);

        Lamp.Ambient = Colour.Black;
        Until(() => Zone.actualRoom == there, "he is away");
        Assert.That(Lamp.Ambient, Is.EqualTo(there.AmbientLight), "he sees it in its own light");

        Seconds(1);
        Assert.That(Zone.actualRoom, Is.EqualTo(there));
        Assert.That(here.Object.Active, Is.False);
        Assert.That(there.IsPointWithinRoom(Hero.Position));
        Assert.That(Hero.IsInvulnerable(), Is.False);
        Assert.That(CanAct);
        Assert.That(Hero.mainSprite.Colour.A, Is.EqualTo(1));
    }

    /// <summary>The fade of the journey must not hide the death screen.</summary>
    [TestCase(5, TestName = "{m}: while it grows dark")]
    [TestCase(40, TestName = "{m}: in the dark")]
    public void DeathDuringAJourneyByTicketShowsTheDeathScreen(int frames)
    {
        Play("Catacombs_Detective");
        Hero.SetEffect(new SafeRoomEscape(), default);
        Steps(frames);
        Hero.HardDieWithReason(DeathReasons.Wounds);
        Seconds(4);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dieScreen));
        Assert.That(UIFade.IsCovering, Is.False);
    }

    [Test]
    public void AJumpToAnotherRoomDuringAJourneyByTicketLeavesTheHeroFree()
    {
        Play("Catacombs_Detective");
        Seconds(1);
        Hero.SetEffect(new SafeRoomEscape(), default);
        Steps(40);
        Zone.JumpToRoom(AnotherRoom);
        Seconds(4);
        Assert.That(Hero.IsInvulnerable(), Is.False);
        Assert.That(CanAct);
        Assert.That(Hero.mainSprite.Colour.A, Is.EqualTo(1));
    }

    /// <summary>A roll, a ticket and an effect protect or hide the hero at the same time: the end of one must not end another.</summary>
    [Test]
    public void EachProtectionOfTheHeroEndsByItself()
    {
        Play("Catacombs_Detective");
        Seconds(1);
        AnotherRoom.isVisited = true;
        Steps(5, Hands.Holding(default, Key.D, Key.Space));
        Assert.That(Hero.currentState, Is.TypeOf<SpellFlipPlayer>());

        Hero.effectsManager.SetEffect(new Invisibility { duration = 4 });
        Hero.effectsManager.SetEffect(new SafeRoomEscape());
        Seconds(2.5);
        Assert.That(Hero.isInvulnerable, Is.False, "the roll and the journey are over");
        Assert.That(Hero.isInvisible);

        Seconds(3);
        Assert.That(Hero.isInvulnerable, Is.False);
        Assert.That(Hero.isInvisible, Is.False);

        float before = Health;
        Hero.SetDamage(new(DamageType.Physical, 3), default);
        Steps(2);
        Assert.That(before - Health, Is.EqualTo(3));
    }
}
