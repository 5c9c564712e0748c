using LanternsBelow;

/// <summary>Parasites, which leap at the hero and cling to him, up to four at a time.</summary>
public sealed class ParasiteTests : FreshWorld
{
    /// <summary>Lets so many parasites come beside the hero.</summary>
    static Parasite[] Meet(int count, string zone = "_EditorRoomTest")
    {
        Play(zone);
        RemoveEnemies();
        Hero.Position = Room.center;
        return [.. Enumerable.Range(0, count).Select(i => (Parasite)Room.AddEnemy(Parasite.Template, Room.center + new Vector2(2, 0.3f * i)))];
    }

    /// <summary>Lets a single parasite come, and waits until it clings to the hero.</summary>
    static Parasite CatchOne(string zone = "_EditorRoomTest")
    {
        var one = Meet(1, zone)[0];
        Until(() => one.clingsToPlayer, "it clings to the hero", seconds: 5);
        return one;
    }

    [Test]
    public void FourClingToTheHeroEachInAPlaceOfItsOwn()
    {
        var all = Meet(6);
        for (int i = 0; i < 300; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
        }
        Parasite[] clinging = Array.FindAll(all, it => it.clingsToPlayer);
        Assert.That(clinging, Has.Length.EqualTo(4));
        Assert.That(clinging.Select(it => it.slot), Is.Unique);
    }

    /// <summary>A parasite wanders about while the hero is invisible, and may be right beside him when that ends.</summary>
    [Test]
    public void AParasiteLeapsAtAHeroWhoBecomesVisibleBesideIt()
    {
        var one = Meet(1)[0];
        Hero.isInvisible = true;
        Seconds(1);
        one.Position = Hero.Position + Vector2.UnitX;
        Hero.isInvisible = false;
        Until(() => one.clingsToPlayer, "it clings to the hero", seconds: 3);
    }

    [TestCase("Fire 1", true)]
    [TestCase("Ice 1", false)]
    public void FireMakesAParasiteLetGoAndColdDoesNot(string effect, bool letsGo)
    {
        var one = CatchOne();
        Hero.effectsManager.SetEffect(Effect(effect));
        Seconds(3);
        Assert.That(one.clingsToPlayer, Is.EqualTo(!letsGo));
        Assert.That(Hero.parasiteSlots.Count(it => it.isOccupied), Is.EqualTo(letsGo ? 0 : 1));
        Assert.That(one.isDead, Is.EqualTo(letsGo));
        Assert.That(Room.isComplete, Is.EqualTo(letsGo));
    }

    /// <summary>A hero who travels by the map takes his parasites along.</summary>
    [Test]
    public void NoDoorShutsForAParasiteThatFallsOffInAQuietRoom()
    {
        var one = CatchOne("Catacombs_Detective");
        var quiet = Zone.roomCatalog.Find(it => it != Room && !it.conf.IsBoss)!;
        Zone.MoveToRoom(quiet);
        Steps(2);
        quiet.KillAllEnemies();
        Until(() => !IsLocked(), "the doors open after the fight", seconds: 10);

        Hero.KillAllParasites();
        for (int i = 0; i < 240; i++)
        {
            Steps(1);
            Assert.That(IsLocked(), Is.False);
        }
        Assert.That(one.isDead);
        Assert.That(one.room, Is.EqualTo(quiet));

        bool IsLocked() => quiet.isLiveMonsters || quiet.allDoors.Exists(it => it.state == DoorState.MagicallyClosed);
    }

    /// <summary>The hero's death may come at the moment when it lets go.</summary>
    [Test]
    public void AParasiteThatFallsOffDiesAlsoIfTheHeroDies()
    {
        var one = CatchOne();
        one.Kill();
        Steps(5);
        one.EndGame(); // as when the hero dies
        Seconds(1);
        Assert.That(one.isDead);
    }

    [Test]
    public void AParasiteThatIsShakenOffInTheAirMissesAndLeapsAgain()
    {
        var one = Meet(1)[0];
        Until(() => one.isJumping, "it leaps at the hero");
        Steps(5);
        Hero.InvokeOnShakeOff();
        Seconds(0.5);
        Assert.That(one.clingsToPlayer, Is.False);
        Assert.That(one.isJumping, Is.False);
        Assert.That(Hero.IsParasite(), Is.False);

        Until(() => one.clingsToPlayer, "its next leap succeeds", seconds: 10);
    }

    /// <summary>The hero aims upwards, so he is seen from behind, with the gun at one of his shoulders.</summary>
    [TestCase(-0.5f), TestCase(0.5f)]
    public void AParasiteFallsOffOnTheSideOnWhichItClings(float aim)
    {
        var one = Meet(1)[0];
        var up = Camera.Main!.ToPixel(Hero.Position + UnitParts.Chest + new Vector2(aim, 3));
        Steps(2, Hands.Holding(up, Key.MouseLeft));
        Until(() => one.clingsToPlayer, "it clings to the hero", seconds: 5, Hands.Holding(up));
        int side = Side();
        one.Kill();
        Seconds(1, Hands.Holding(up));
        Assert.That(Side(), Is.EqualTo(side).And.Not.Zero);

        int Side() => MathF.Sign(one.Position.X - Hero.Position.X); // -1: to the hero's left
    }
}
