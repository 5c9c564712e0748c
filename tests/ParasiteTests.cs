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

    [Test]
    public void FourClingToTheHeroEachInAPlaceOfItsOwn()
    {
        var all = Meet(6);
        for (int i = 0; i < 300; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
        }
        Assert.That(all.Count(it => it.clingsToPlayer), Is.EqualTo(4));
        Assert.That(all.Where(it => it.clingsToPlayer).Select(it => it.slot).Distinct().Count(), Is.EqualTo(4));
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

    [TestCase("Fire 1", ExpectedResult = 0, TestName = "{m}: fire makes them let go")]
    [TestCase("Ice 1", ExpectedResult = 1, TestName = "{m}: cold does not make them let go")]
    public int ParasitesOnTheHero(string effect)
    {
        var one = Meet(1)[0];
        for (int i = 0; i < 300 && !one.clingsToPlayer; i++) Steps(1);
        Assert.That(one.clingsToPlayer);

        Hero.effectsManager.SetEffect(Effect(effect));
        Seconds(3);
        Assert.That(one.isDead, Is.EqualTo(!one.clingsToPlayer));
        Assert.That(Room.isComplete, Is.EqualTo(!one.clingsToPlayer));
        return Hero.parasiteSlots.Count(it => it.isOccupied);
    }

    /// <summary>A hero who travels by the map takes his parasites along.</summary>
    [Test]
    public void NoDoorShutsForAParasiteThatFallsOffInAQuietRoom()
    {
        var one = Meet(1, "Catacombs_Detective")[0];
        for (int i = 0; i < 300 && !one.clingsToPlayer; i++) Steps(1);
        var quiet = Zone.roomCatalog.Find(it => it != Room && !it.conf.IsBoss)!;
        Zone.MoveToRoom(quiet);
        Steps(2);
        quiet.KillAllEnemies();
        for (int i = 0; i < 600 && (quiet.isLiveMonsters || quiet.allDoors.Exists(it => it.state == DoorState.MagicallyClosed)); i++) Steps(1);
        Hero.KillAllParasites();
        bool wasLocked = false;
        for (int i = 0; i < 240; i++)
        {
            Steps(1);
            wasLocked |= quiet.isLiveMonsters || quiet.allDoors.Exists(it => it.state == DoorState.MagicallyClosed);
        }
        Assert.That(one.isDead);
        Assert.That(one.room, Is.EqualTo(quiet));
        Assert.That(wasLocked, Is.False);
    }

    /// <summary>The hero's death may come at the moment when it lets go.</summary>
    [Test]
    public void AParasiteThatFallsOffDiesAlsoIfTheHeroDies()
    {
        var one = Meet(1)[0];
        for (int i = 0; i < 300 && !one.clingsToPlayer; i++) Steps(1);
        one.Kill();
        Steps(5);
        one.EndGame();
        Seconds(1);
        Assert.That(one.isDead);
    }

    [Test]
    public void AParasiteThatIsShakenOffInTheAirMissesAndLeapsAgain()
    {
        var one = Meet(1)[0];
        while (!one.isJumping) Steps(1);
        Steps(5);
        Hero.InvokeOnShakeOff();
        Seconds(0.5);
        Assert.That(one.clingsToPlayer, Is.False);
        Assert.That(one.isJumping, Is.False);
        Assert.That(Hero.IsParasite(), Is.False);

        for (int i = 0; i < 600 && !one.clingsToPlayer; i++) Steps(1);
        Assert.That(one.clingsToPlayer);
    }

    /// <summary>The hero aims upwards, so he is seen from behind, with the gun at one of his shoulders.</summary>
    [TestCase(-0.5f), TestCase(0.5f)]
    public void AParasiteFallsOffOnTheSideOnWhichItClings(float aim)
    {
        var one = Meet(1)[0];
        var up = Camera.Main!.ToPixel(Hero.Position + UnitParts.Chest + new Vector2(aim, 3));
        Steps(2, Hands.Holding(up, Key.MouseLeft));
        for (int i = 0; i < 300 && !one.clingsToPlayer; i++) Steps(1, Hands.Holding(up));
        float side = one.Position.X - Hero.Position.X;
        one.Kill();
        Seconds(1, Hands.Holding(up));
        Assert.That((one.Position.X - Hero.Position.X) * side, Is.GreaterThan(0));
    }
}
