using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Rules that only one of the nights has.</summary>
public sealed partial class NightTests
{
    /// <summary>Cthulhu's night: the hero leads sleepwalkers back to their lamps. A hit wakes one, who then fights.</summary>
    [Test]
    public void ASleepwalkerWhoIsHitIsReplacedAndOneWhoIsBackCannotBeHit()
    {
        var hall = (CthulhuController)Enter("Cthulhu");
        var walkers = hall.sleepwalkers;
        GoOn(hall, () => walkers.areUp && IsFree);
        var first = walkers.next!;
        int awake = Room.enemyList.Count;
        first.SetDamage(new(DamageType.Physical, 1), default);
        Until(() => Room.enemyList.Count > awake && walkers.next is { } it && it != first, "the sleepwalker wakes up as an enemy, and another one walks", seconds: 10);
        Assert.That(walkers.next!.lamp, Is.SameAs(first.lamp));

        GoOn(hall, () => Scene.All<Sleepwalker>().Exists(it => it.isHome));
        var home = Scene.All<Sleepwalker>().Find(it => it.isHome)!;
        Assert.That(Physics.OverlapCircle(home.Position, 0.5f, Layers.Enemy, new Collider[4]), Is.Zero, "no shot hits him there");
    }

    /// <summary>Shub-Niggurath's night, here and in the next four tests: the hero serves supper, and plays hide-and-seek with her children and with her.</summary>
    [Test]
    public void SupperIsNotServedAgainWhenTheHeroIsRevivedAfterIt()
    {
        var wood = (ShubNigurrathController)Enter("ShubNiggurath");
        var supper = wood.supper;
        GoOn(wood, () => supper.bowls.Count > 0);
        GoOn(wood, () => supper.bowls.Count == 0);
        Until(() => IsFree, "he can move", seconds: 30);
        Give("Ankh");
        UnitPlayer.debugInvulnerability = false;
        Hero.Die();
        Until(() => !Hero.isDead, "he stands up", seconds: 20);
        UnitPlayer.debugInvulnerability = true;
        Seconds(2);
        Assert.That(supper.bowls, Is.Empty);
    }

    [Test]
    public void AChildThatIsHitHidesElsewhere()
    {
        var wood = (ShubNigurrathController)EnterLate("ShubNiggurath");
        GoOn(wood, () => IsFree && wood.game.missing.Any());
        var child = wood.game.missing.First();
        Seconds(10); // it runs off and hides
        var place = child.Position;
        child.SetDamage(new(DamageType.Physical, 5), default);
        Seconds(15);
        Assert.That(child.isFound, Is.False);
        Assert.That(Vector2.Distance(child.Position, place), Is.GreaterThan(10));
    }

    [Test]
    public void TheGoddessCannotBeFoundBeforeTheHeroHasLookedElsewhere()
    {
        var wood = (ShubNigurrathController)EnterLate("ShubNiggurath");
        GoOn(wood, () => IsFree && wood.game.next != null);
        Hero.Position = wood.supper.lap.Position;
        Seconds(1);
        Assert.That(wood.game.next, Is.Not.Null);
        Assert.That(wood.isDrowsy, Is.False);
        Assert.That(Hero.mainSprite.Enabled);

        GoOn(wood, () => wood.isDrowsy);
    }

    [Test]
    public void TheGoddessIsAlsoFoundByAHeroWhoHasLookedEverywhereElse()
    {
        var wood = (ShubNigurrathController)EnterLate("ShubNiggurath");
        GoOn(wood, () => IsFree && wood.game.next != null);
        foreach (var (place, _) in wood.game.elsewhere.ToArray())
        {
            Hero.Position = place;
            Steps(10);
        }
        Hero.Position = wood.supper.lap.Position;
        Steps(10);
        Assert.That(wood.game.elsewhere, Is.Empty);
        Assert.That(wood.game.isOver);
    }

    [Test]
    public void TheArmOfTheGoddessKillsEnemiesToo()
    {
        var wood = (ShubNigurrathController)EnterLate("ShubNiggurath");
        GoOn(wood, () => wood.isDrowsy);
        Until(() => wood.arm.Threatens(wood.arm.Position), "her arm is about to fall", seconds: 30);
        var visitor = Room.enemyList.Find(it => !it.isDead)!;
        Until(() =>
        {
            if (!visitor.isDead) visitor.Position = wood.arm.Position;
            return visitor.isDead;
        }, "the enemy dies", seconds: 5);
        Assert.That(Hero.isDead, Is.False);
    }

    /// <summary>A tree may be open already, and show its heart, when supper begins.</summary>
    [Test]
    public void TheLastHeartCannotBeHurtBeforeSupperAndTheGameAreOver()
    {
        var wood = (ShubNigurrathController)Enter("ShubNiggurath");
        var trees = wood.beating.ToArray();
        foreach (var it in trees) it.SetDamage(new(DamageType.Physical, 500), default);
        foreach (var it in trees[..^1]) it.heart!.Die();
        var last = trees[^1].heart!;
        Assert.That(wood.supper.bowls, Is.Not.Empty);
        Assert.That(wood.beating, Is.Empty);
        Assert.That(last.Object.IsActiveInScene, Is.False);

        GoOn(wood, () => wood.isDrowsy);
        GoOn(wood, () => wood.beating.Any());
        Assert.That(last.Object.IsActiveInScene);
        Assert.That(last.isDead, Is.False);
        Assert.That(IsBeaten(wood), Is.False);

        Solve(wood);
    }

    /// <summary>Azathoth's night, here and in the next three tests: waves of enemies come, and after each of them a piper.</summary>
    [Test]
    public void TwelveEnemiesComeInAWaveAndNeverMoreThanFourAtATime()
    {
        var bars = (AzhatotController)Enter("Azathoth");
        int fallen = 0, most = 0;
        Until(() =>
        {
            var dancers = Room.enemyList.FindAll(it => !it.isDead);
            most = Math.Max(most, dancers.Count);
            if (dancers.Count == 4 || fallen > 8 && dancers.Count > 0)
            {
                dancers[0].Die();
                fallen++;
            }
            return bars.spawner.lastPiper != null;
        }, "a piper comes", seconds: 120);
        Assert.That(fallen, Is.EqualTo(12));
        Assert.That(most, Is.EqualTo(4));
    }

    [Test]
    public void AzathothKillsEchoesAndShotsDoNot()
    {
        var bars = (AzhatotController)Enter("Azathoth");
        GoOn(bars, () => bars.echo.isHeard);
        Until(() => IsFree && Room.enemyList.Exists(it => it.Object.Active && bars.echo.IsEcho(it)), "echoes come", seconds: 30);
        var echoes = Room.enemyList.ToArray();
        for (int i = 0; i < 150; i++) Steps(1, Hands.Holding(Camera.Main!.ToPixel(echoes[0].Position + UnitParts.Chest), i % 20 < 10 ? [Key.MouseLeft] : []));
        Assert.That(echoes, Has.All.Property(nameof(Unit.isDead)).False);

        Until(() => bars.azhatot.isLooking, "he looks", seconds: 10);
        Until(() => Array.TrueForAll(echoes, it => it.isDead), "his look has killed them all", seconds: 30);
    }

    [Test]
    public void EnemiesOnTheirWayDieWhenTheNightIsWon()
    {
        var bars = (AzhatotController)Enter("Azathoth");
        Until(() => IsFree && Room.enemyList.Exists(it => !it.Object.Active), "an enemy is on its way", seconds: 30);
        bars.canon.OnOver();
        Until(() => bars.flute.Active, "it is won", seconds: 60);
        Assert.That(Scene.All<UnitEnemy>(), Has.All.Property(nameof(Unit.isDead)).True);
    }

    /// <summary>Five pipers play one after the other, and each can be silenced in his turn. A hero who misses one need not begin again.</summary>
    [Test]
    public void APiperWhoWasMissedIsCaughtInTheNextRound()
    {
        var canon = ((AzhatotController)EnterLate("Azathoth")).canon;
        int struck = 0;
        DieNPC? missed = null;
        Until(() =>
        {
            if (canon.next is { } piper && piper.Get<PipersTune>()!.isWaiting)
            {
                if (struck == 3) missed ??= piper;
                if (struck != 3 || piper != missed)
                {
                    piper.PlayDie();
                    struck++;
                }
            }
            return !canon.isPlaying;
        }, "all five are silent", seconds: 60);
        Assert.That(struck, Is.EqualTo(5));
    }

    /// <summary>Nyarlathotep's night: doubles of the five heroes fight on a stage, and each has an altar. Plays it until something is so.</summary>
    static BattleNyarlothotepController EnterStage(Predicate<BattleNyarlothotepController> isSo)
    {
        var stage = (BattleNyarlothotepController)Enter("Nyarlathotep");
        GoOn(stage, () => isSo(stage));
        return stage;
    }

    [Test]
    public void AsLongAsAllAltarsStandTheFiveDoublesComeAgainInTheirOrder()
    {
        Enter("Nyarlathotep");
        List<string> came = [];
        Until(() =>
        {
            if (IsFree && Room.enemyList.Find(it => !it.isDead) is { } it)
            {
                came.Add(it.Object.Name);
                it.Die();
            }
            return came.Count == 6;
        }, "the first one comes again", seconds: 120);
        Assert.That(came.Distinct().Count(), Is.EqualTo(5));
        Assert.That(came[4], Does.Contain($"{Hero.heroType}"), "his own double is the last");
        Assert.That(came[5], Is.EqualTo(came[0]));
    }

    /// <summary>Puppets dance in a row with an empty place, which the hero may take.</summary>
    [Test]
    public void AHeroWhoDoesNotTakeTheEmptyPlaceHasToFight()
    {
        var stage = EnterStage(it => it.chorus.vacancy != null);
        Hero.Position = Room.Position + new Vector2(14, 1);
        Until(() => Room.enemyList.Exists(it => !it.isDead), "an enemy comes", seconds: 10);
        Assert.That(stage.chorus.vacancy, Is.Null);

        KillEnemies();
        Steps(1);
        Assert.That(stage.chorus.vacancy, Is.Not.Null, "the puppets hang there again");

        Solve(stage);
    }

    [Test]
    public void OnlyTheMirrorImageHurtsTheHerosOwnAltar()
    {
        var stage = EnterStage(it => it.mark != null);
        Until(() => IsFree, "he can move", seconds: 20);
        float whole = stage.middle.hp;
        stage.middle.SetDamage(new(DamageType.Physical, 60), default);
        Assert.That(stage.middle.hp, Is.EqualTo(whole), "his own blow");
        Assert.That(HealthAfterABlowFrom(stage.mark!.Value + new Vector2(4, 0)), Is.EqualTo(whole), "the mirror image strikes beside the altar");
        Assert.That(HealthAfterABlowFrom(stage.mark!.Value), Is.LessThan(whole));

        float HealthAfterABlowFrom(Vector2 place)
        {
            Hero.Position = place;
            Seconds(1.5);
            Hero.NoteAttack();
            Seconds(0.5);
            return stage.middle.hp;
        }
    }
}
