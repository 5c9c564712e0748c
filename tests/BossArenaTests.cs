using System.Reflection;
using LanternsBelow;

/// <summary>The bosses, which are the strongest enemies and wait in the last rooms. Here they fight in a plain arena.</summary>
public sealed class BossArenaTests : FreshWorld
{
    /// <summary>Eight directions, in the order of a circle.</summary>
    static readonly Vector2[] Around = [new(1, 0), new(1, 1), new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1), new(0, -1), new(1, -1)];

    static IEnumerable<string> Bosses() =>
        from type in typeof(Scenes).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(UnitEnemy)) && !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)
        where field.FieldType == typeof(Template)
        let template = (Template)field.GetValue(null)!
        where template.Path.StartsWith("Enemies/", StringComparison.Ordinal)
        where template.Prototype.Get<UnitEnemy>() is { monsterRole: EnemyRole.BigBoss } and not BossShoggoth
        select template.Path;

    static T Meet<T>(string template) where T : UnitEnemy
    {
        TestZones.room = "test/arena";
        Play();
        var boss = (T)Room.AddEnemy(Assets.Load<Template>(template)!, Room.center + new Vector2(3, 0));
        (boss as StarSpawnBoss)?.DebugActivate();
        return boss;
    }

    /// <summary>Takes this share of all its health from a boss.</summary>
    static void Hurt(UnitEnemy boss, float share)
    {
        boss.unitStatsManager.AddStatValue(UnitStat.Health, -share * boss.unitStatsManager.healthLimit.Value);
        boss.DamageCombiner();
        Steps(2);
    }

    /// <summary>Returns the way that leads farthest from the boss without ending in a corner.</summary>
    static Vector2 Flee(UnitEnemy boss) => Around.MaxBy(way =>
    {
        var place = Hero.Position + 1.5f * way.Normalized();
        bool isWayFree = NavMapManager.Instance!.allObstaclesMap.IsFree(Hero.Position, place);
        if (!isWayFree) return float.MinValue;
        return Vector2.Distance(place, boss.Position) - 0.35f * Vector2.Distance(place, Room.center);
    });

    /// <summary>No boss can be beaten by one simple habit and patience.</summary>
    [Test, Combinatorial]
    public void NobodyIsSafeWho([Values("stands still", "runs in circles", "keeps away")] string habit, [ValueSource(nameof(Bosses))] string template)
    {
        var boss = Meet<UnitEnemy>(template);
        Hero.Position = Room.center - new Vector2(habit == "stands still" ? 2 : 0, 3);
        int hits = 0; // blows, and attacks on the mind
        Hero.playerStatsManager.OnGetDamage += () => hits++;
        float mind = Hero.playerStatsManager.mind.Value;
        Vector2 way = default;
        for (int i = 0; i < 7200 && hits < 2; i++)
        {
            if (habit == "runs in circles") way = Around[i / 30 % 8];
            if (habit == "keeps away" && i % 20 == 0) way = Flee(boss); // three decisions a second
            Steps(1, Hands.Holding(default, KeysTo(way)));
            Hero.playerStatsManager.ChangeHealthValue(100);
            if (Hero.playerStatsManager.mind.Value >= mind - 0.5f) continue;
            hits++;
            Hero.playerStatsManager.ChangeMindValue(100);
        }
        Assert.That(hits, Is.GreaterThan(1), "hits in two minutes");
    }

    /// <summary>After the victory the hero is not killed by shots, traps or effects that are left.</summary>
    [Test]
    public void AHeroWhoHasBeatenABossIsNotKilledByWhatIsLeft([ValueSource(nameof(Bosses))] string template, [Values(3, 12)] int seconds)
    {
        var boss = Meet<UnitEnemy>(template);
        UnitPlayer.debugInvulnerability = true;
        for (int i = 0; i < 60 * seconds; i++)
        {
            Hero.Position = boss.Position + new Vector2(i % 240 < 120 ? 2 : 5, 0); // now near, now far, so that the boss uses all its attacks
            Hero.playerStatsManager.SetStatValue(UnitStat.Mind, 100);
            Steps(1);
        }
        foreach (string harm in (string[])["Poison 2*9", "Fire 2*9", "Bleeding 2*9", "Mental 5*9"]) Hero.effectsManager.SetEffect(Effect(harm));
        for (KillEnemies(); Room.isLiveMonsters; KillEnemies()) Steps(1); // some get up again, or leave other enemies
        Hero.playerStatsManager.SetStatValue(UnitStat.Health, 0.5f);
        Hero.playerStatsManager.SetStatValue(UnitStat.Mind, 1);
        UnitPlayer.debugInvulnerability = false;
        Seconds(10);
        Assert.That(Hero.isDead, Is.False, $"{Hero.playerStatsManager.reasonDeath.reason}");
        Assert.That(Room.isLiveMonsters, Is.False);
    }

    [Test]
    public void EachPartOfABossFightBeginsOnceAndTheDoorsOpenWhenAllEnemiesAreDead([ValueSource(nameof(Bosses))] string template, [Values] bool isFirstToFall)
    {
        var boss = Meet<UnitEnemy>(template);
        Hero.isInvulnerable = true;
        Seconds(1.5);
        List<int> told = [];
        if (boss.Get<BossPhases>() is { } phases)
        {
            phases.OnPhase += told.Add;
            for (int i = 0; i < 9; i++) Hurt(boss, share: 0.1f);
            Assert.That(told, Is.EqualTo(Enumerable.Range(1, phases.shares.Length)));
        }
        Room.AddEnemy(Rat.Template, Room.center);
        UnitEnemy[] both = [.. Room.enemyList];
        if (!isFirstToFall) Array.Reverse(both);
        foreach (var enemy in both)
        {
            Assert.That(Room.isLiveMonsters);
            enemy.Die();
            Steps(5);
        }
        for (int i = 0; i < 900 && Room.isLiveMonsters; i++) // waits for enemies who come out of bodies, and for their death
        {
            Steps(1);
            KillEnemies();
        }
        Assert.That(Room.isLiveMonsters, Is.False);
    }

    /// <summary>She has two kinds of spells. The kind that comes next is drawn a second before it is cast.</summary>
    [Test]
    public void CassildaShowsEachSpellASecondBefore()
    {
        var cassilda = Meet<Cassilda>("Enemies/Cassilda");
        Hero.isInvulnerable = true;
        List<(bool IsWinter, float Seconds)> seen = [];
        double drawn = 0;
        cassilda.OnWeather += _ => drawn = Time.Now;
        cassilda.anim.Raised += it =>
        {
            if (it == "CastTrigger") seen.Add((cassilda.GetSpells() == cassilda.spells, (float)(Time.Now - drawn)));
        };
        Seconds(60);
        Assert.That(seen.Select(it => it.IsWinter).Distinct().Count(), Is.EqualTo(2));
        Assert.That(seen.Select(it => it.Seconds), Is.All.InRange(0.9f, 1.1f));
    }

    /// <summary>A boss who lies or hides at first stands when the fight begins, whether the player has watched the entrance or skipped it.</summary>
    [Test]
    public void AHiddenBossGetsUpForTheFight([Values("catacombs/operating_theatre", "graveyard/lace_chapel", "graveyard/potters_field")] string room, [Values] bool isWatched)
    {
        PlayRoom(room);
        var boss = Room.enemyList.Find(it => it.monsterRole == EnemyRole.BigBoss)!;
        Steps(2);
        Assert.That(boss.currentState, Is.InstanceOf<Awaited>());
        Assert.That(CanAct, Is.False);

        if (!isWatched) Steps(2, Hands.Holding(default, Key.Escape));
        Until(() => CanAct, "the fight begins", seconds: 12);
        Hero.isInvulnerable = true;
        Steps(isWatched ? 2 : 240);
        Assert.That(boss.currentState, Is.Not.InstanceOf<Awaited>());
        Assert.That(boss.damageReciever.Enabled);
        Assert.That(boss.spriteRenderer.Enabled);
    }

    [Test]
    public void TheNightHunterLeavesAtHalfOfItsHealthAndTheRoomWaitsForIt()
    {
        var hunter = Meet<NightHunter>("Enemies/NightHunter");
        Hero.isInvulnerable = true;
        Seconds(0.5);
        Hurt(hunter, share: 0.5f);
        bool wasOutside = false;
        for (int i = 0; i < 900 && (i < 60 || hunter.isElsewhere); i++)
        {
            Steps(1);
            wasOutside |= !Room.IsPointWithinRoom(hunter.Position);
            if (!hunter.isElsewhere) continue;
            Assert.That(hunter.damageReciever.Enabled, Is.False);
            Assert.That(Room.isLiveMonsters, "the room waits for it");
        }
        Assert.That(wasOutside);
        Assert.That(hunter.damageReciever.Enabled);
        Assert.That(Room.IsPointWithinRoom(hunter.Position), "it is back");
    }

    [Test]
    public void ACrouchingNightHunterWaitsAlsoAfterItsRoomWasLeft()
    {
        var hunter = Meet<NightHunter>("Graveyard/CrouchingNightHunter");
        Room.Object.Active = false; // the hero leaves, and comes back
        Room.Object.Active = true;
        Seconds(5);
        Assert.That(hunter.currentState, Is.TypeOf<NightHunterDisabled>());

        int arrivals = 0;
        hunter.FlyAway(() => arrivals++);
        Seconds(10);
        Assert.That(arrivals, Is.EqualTo(1));
        Assert.That(hunter.isElsewhere);

        hunter.ReturnToRoom();
        Seconds(10);
        Assert.That(hunter.isElsewhere, Is.False);
    }

    [Test]
    public void TheFirstViolinistGetsUpFromHisChairOnceForTheFight()
    {
        TestZones.room = "test/arena";
        Play();
        var chair = MagicCreatureThrone.Template.Instantiate<MagicCreatureThrone>(Room.center, parent: Room.roomPropsContainer);
        chair.StartPlayBossFight();
        Steps(10);
        Assert.That(CanAct, Is.False);

        Seconds(10);
        chair.SpawnBoss();
        Assert.That(Room.enemyList.Single(), Is.InstanceOf<MagicCreature>());
        Assert.That(CanAct);
    }

    [Test]
    public void TheGoddessCannotBeHurtAndDiesOnlyByTheEndOfHerNight()
    {
        var goddess = Meet<ShubNiggurath>("Legends/ShubNiggurath");
        int awake = 0, dead = 0;
        goddess.OnFullyAwaken = () => awake++;
        goddess.OnFullyDied = () => dead++;
        goddess.Awaken();
        Seconds(3);
        goddess.SetDamage(new(DamageType.Physical, 1e6f), default);
        Assert.That(dead, Is.Zero, "a blow does not kill her");

        goddess.Laugh(3);
        int frames = 0;
        for (; goddess.figure.mood == MothersFigure.Mood.Laugh; frames++) Steps(1);
        Assert.That(frames / 60, Is.EqualTo(3), "seconds for which she laughs");

        goddess.Die();
        Seconds(3);
        Assert.That(awake, Is.EqualTo(1));
        Assert.That(dead, Is.EqualTo(1));
        Assert.That(goddess.diedCompletely);
    }

    /// <summary>A boss sets out at once on a strip that is shown, and runs past a hero who has stepped off it.</summary>
    /// <param name="beside">tiles from the middle of the strip to the hero</param>
    [Test, Combinatorial]
    public void AChargeStrikesTheHeroOnlyOnItsStrip([Values("SerpentBig", "ShubNiggurathAvatar")] string kind, [Values(0.6f, -0.6f, 1.1f, -1.1f)] float beside)
    {
        var boss = Meet<UnitEnemy>("Enemies/" + kind);
        Hero.Position = Room.center - new Vector2(2.5f, 0);
        boss.ChangeState(boss.states.Find(it => it is AvatarRunningAttack));
        var way = Vector2.Normalize(Hero.Position - boss.Position);
        Hero.Position += beside * new Vector2(-way.Y, way.X);
        int hurts = 0;
        Hero.playerStatsManager.OnGetDamage += () => hurts++;
        for (int i = 0; i < 300 && boss.currentState is AvatarRunningAttack; i++) Steps(1);
        bool isOnTheStrip = MathF.Abs(beside) < ChargeMark.HalfWidth;
        Assert.That(hurts, Is.EqualTo(isOnTheStrip ? 1 : 0));
    }

    /// <summary>A boss called the Midwife lets a ring of roots, her cradle, grow around the hero.</summary>
    [TestCase(0, 0, TestName = "{m}: he stays in the middle")]
    [TestCase(1.7f, 1, TestName = "{m}: he steps on the ring")]
    [TestCase(3, 0, TestName = "{m}: he has left in time")]
    public void TheMidwifesRootsStrikeOnlyAHeroOnTheirRing(float away, int strikes)
    {
        var midwife = Meet<ShubNiggurathAvatar>("Enemies/ShubNiggurathAvatar");
        midwife.ChangeState(midwife.cradle);
        midwife.isFrozen = true; // she would walk to the hero
        Hero.Position += away * Vector2.UnitX;
        int hurts = 0;
        Hero.playerStatsManager.OnGetDamage += () => hurts++;
        Seconds(2);
        Assert.That(hurts, Is.EqualTo(strikes));
    }
}
