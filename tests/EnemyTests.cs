using System.Reflection;
using LanternsBelow;

/// <summary>Every kind of enemy meets the hero here. Whoever adds one gets these tests for nothing.</summary>
public sealed class EnemyTests : FreshWorld
{
    static IEnumerable<string> Kinds() =>
        from type in typeof(Scenes).Assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public)
        where field.FieldType == typeof(Template)
        let path = ((Template)field.GetValue(null)!).Path
        where path.StartsWith("Enemies/", StringComparison.Ordinal)
        select path;

    /// <summary>Parts of others do nothing by themselves.</summary>
    static IEnumerable<string> Fighters() => Kinds().Except(["Enemies/Tentacle", "Enemies/NewLump"]);


    /// <summary>An empty room with the hero in it, who does nothing and cannot die.</summary>
    static UnitEnemy Meet(string kind, Vector2 way)
    {
        Play();
        foreach (var other in Room.enemyList.ToArray()) other.Object.Destroy();
        Hero.Position = Room.center - way / 2;
        var enemy = Room.AddEnemy(Assets.Load<Template>(kind)!, Room.center + way / 2);
        (enemy as BossShoggoth)?.DebugActivate();
        (enemy as StarSpawnBoss)?.DebugActivate();
        if (enemy is Meteorite) enemy.DisplayDamage(); // somebody throws something at it
        return enemy;
    }

    [TestCaseSource(nameof(Kinds))]
    public void TheClipsHaveTheEventsThatTheStatesWaitFor(string kind)
    {
        var enemy = Meet(kind, new(3, 0));
        Assert.That(enemy.states.Count > 0 || enemy is RatGenerator);
        foreach (var (parameter, events) in enemy.states.SelectMany(it => it.WaitsFor))
        {
            var clips = enemy.anim.Animations.Where(it => it.Parameter == parameter).ToArray();
            Assert.That(clips, Is.Not.Empty, $"a clip {parameter}");
            foreach (var clip in clips) Assert.That(clip.Events.Select(it => it.Name), Is.SupersetOf(events), $"{parameter}:{clip.Value}");
        }
    }

    [TestCaseSource(nameof(Fighters))]
    public void ItComesAndHurtsTheHeroAndCanBeKilled(string kind)
    {
        var enemy = Meet(kind, new(5, 0.5f));
        bool isHurt = false;
        Hero.playerStatsManager.OnGetDamage += () => isHurt = true;
        float mind = Hero.playerStatsManager.mind.Value;
        for (int i = 0; i < 1800 && !isHurt; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
            isHurt |= Hero.playerStatsManager.mind.Value < mind;
            if (enemy.isDead) enemy = Room.AddEnemy(Assets.Load<Template>(kind)!, Room.center + new Vector2(2.5f, 0.25f)); // the fat one may burst before his first blow
        }
        Assert.That(isHurt, Is.Not.EqualTo(IsHarmless(enemy)));
        Assert.That(Room.IsPointWithinRoom(enemy.Position));
        enemy.Get<EldrichHorrorColorController>()?.alphaLevel = 1;
        Steps(1);
        enemy.SetDamage(new(DamageType.Physical, 10000), enemy.Position);
        Steps(2);
        Assert.That(Room.enemyList.Contains(enemy), Is.EqualTo(!enemy.isDead || enemy.isLeavingSomebody)); // one that clings lets go first
        Steps((int)(60 * UnitEnemy.MaxDeathTime)); // later, the log would tell that the clip never ended
        Assert.That((enemy.isDead, enemy.diedCompletely, Room.enemyList.Contains(enemy)), Is.EqualTo((true, true, false)));
    }

    /// <summary>Fast feet alone win no fight: whoever only runs in circles is caught in the end, by each of them.</summary>
    [TestCaseSource(nameof(Fighters))]
    public void NobodyIsLedInCirclesForEver(string kind)
    {
        var enemy = Meet(kind, new(3, 0));
        if (enemy.monsterRole != EnemyRole.Common || IsHarmless(enemy)) return;
        bool isHurt = false;
        Hero.playerStatsManager.OnGetDamage += () => isHurt = true;
        float mind = Hero.playerStatsManager.mind.Value, turn = 25;
        Vector2 before = default;
        for (int i = 0; i < 5400 && !isHurt; i++)
        {
            if (i % 12 == 0)
            {
                if (Vector2.Distance(before, Hero.Position) < 0.25f) turn = -turn; // somebody is in his way
                before = Hero.Position;
            }
            var from = Hero.Position - Room.center;
            var way = (AngleHelper.GetPos(default, AngleHelper.Vector2Angle(from) + turn, 3) - from).Normalized();
            Scene.Step(Hands.Holding(new(400, 130), way.X > 0.38f ? Key.D : way.X < -0.38f ? Key.A : Key.LeftAlt, way.Y > 0.38f ? Key.W : way.Y < -0.38f ? Key.S : Key.LeftAlt));
            isHurt |= Hero.playerStatsManager.mind.Value < mind;
        }
        Assert.That(isHurt || enemy.isDead); // the fat one may burst of it
    }

    static bool IsHarmless(UnitEnemy enemy) =>
        enemy.meleeParams.allDamage.Count + enemy.rangedParameters.allDamage.Count + enemy.GetSpells().Count(it => it is not ZoogMageSpell) == 0
            && enemy is not (RatGenerator or ZombieGenerator or BossShoggoth);

    [Test]
    public void BehindItsArmsAGoogResistsMoreAndNotForLonger()
    {
        var goog = Meet("Enemies/GoogNormal", new(7, 0));
        Hero.isInvulnerable = true;
        HashSet<int> felt = [];
        for (int i = 0; i < 2400; i++)
        {
            if (i % 200 == 0) Hero.Position = Room.center + new Vector2(i % 400 == 0 ? 5 : -5, 0);
            Steps(1);
            int resist = goog.unitStatsManager.GetTotalResistValue(DamageType.Physical);
            Assert.That(resist, Is.EqualTo(goog.currentState is GoogNormalDefence ? 55 : 15));
            felt.Add(resist);
        }
        Assert.That(felt, Has.Count.EqualTo(2));
    }

    [TestCase(8, 2, ExpectedResult = true, TestName = "a rifle reaches him almost level")]
    [TestCase(-8, -2, ExpectedResult = true, TestName = "also to the left")]
    [TestCase(6, 4, ExpectedResult = false, TestName = "but not at a steep angle")]
    [TestCase(2, 0, ExpectedResult = false, TestName = "nor too near")]
    public bool TheShootArea(float x, float y) => Meet("Enemies/NewCultistRifle", -new Vector2(x, y)).IsPlayerInShootArea();

    /// <summary>The barrel is beside the hero's chest, and reaches further than some enemies stand.</summary>
    [Test]
    public void WhoeverIsAimedAtIsHitFromEverySideAndDistance()
    {
        var enemy = Meet("Enemies/TestEnemy", new(3, 0));
        Hero.isInvulnerable = true;
        foreach (var way in (Vector2[])[new(0, -1), new(0, -2.5f), new(-0.8f, 0.7f), new(0.3f, 0.3f), new(0, 2), new(2.5f, -0.6f)])
        {
            float before = enemy.unitStatsManager.health.Value;
            for (int i = 0; i < 90; i++)
            {
                enemy.Position = Hero.Position + way;
                Scene.Step(Hands.Holding(Camera.Main!.ToPixel(enemy.Position + UnitParts.Chest), Key.MouseLeft));
            }
            Assert.That(enemy.unitStatsManager.health.Value, Is.LessThan(before), $"{way}");
            Steps(150); // loads again
        }
    }

    [Test]
    public void WhoeverIsShotFromOutOfSightSeesTheHeroFromThenOn()
    {
        var enemy = Meet("Enemies/NewCultistRifle", new(6, 0));
        enemy.unitStatsManager.AddStatValue(UnitStat.Sight, -12);
        Assert.That(enemy.IsPlayerSeen(), Is.False);
        enemy.SetDamage(new(DamageType.Physical, 1, DamageMethod.Ranged), enemy.Position);
        Steps(2);
        Assert.That(enemy.IsPlayerSeen());
        Hero.isInvisible = true;
        Assert.That(enemy.IsPlayerSeen(), Is.False);
    }

    [Test]
    public void AnEnemyWhoseRoomIsLeftRestsAndOneThatWasDyingIsDead()
    {
        UnitEnemy fighter = Meet("Enemies/NewCultistMelee", new(3, 0)), dying = Room.AddEnemy(NewCultistMelee.Template, Room.center);
        Steps(20);
        dying.Die();
        Steps(2);
        Assert.That((fighter.currentState is CommonIdleState, dying.diedCompletely), Is.EqualTo((false, false)));
        Room.Object.Active = false;
        Assert.That((fighter.currentState is CommonIdleState, dying.diedCompletely), Is.EqualTo((true, true)));
        Room.Object.Active = true;
        Steps(60);
        Assert.That((fighter.currentState is CommonIdleState, dying.isDead, dying.spriteRenderer.Enabled), Is.EqualTo((false, true, false)));
    }

    [TestCase("NewCultistMelee")]
    [TestCase("SlowZombie")]
    [TestCase("Rat")]
    [TestCase("BrownJenkin")]
    public void ABlowIsAnnouncedWhetherItIsSlowOrQuick(string kind)
    {
        Meet("Enemies/" + kind, new(3, 0));
        int now = 0, flash = 0, hurt = 0;
        Hero.playerStatsManager.OnGetDamage += () => hurt = now;
        for (; now < 900 && hurt == 0; now++)
        {
            Steps(1);
            if (flash == 0 && Scene.Find<Glint>() is { IsRunning: true }) flash = now;
        }
        Assert.That((hurt - flash) / 60f, Is.InRange(0.2f, 0.4f));
    }

    [TestCase("NewCultistMelee")]
    [TestCase("Wyvern")]
    [TestCase("BrownJenkin")]
    public void WhoeverWasBlownThroughAWallComesBack(string kind)
    {
        var enemy = Meet("Enemies/" + kind, new(3, 0));
        enemy.Position = Room.center + new Vector2(0, 14);
        Steps(430);
        Assert.That(Room.IsPointWithinRoom(enemy.Position));
    }

    [Test]
    public void WhoeverStandsBehindACupboardCanRunAway()
    {
        var mage = Meet("Enemies/NewCultistMage", new(3, 0));
        Chest.Furniture.Instantiate(mage.Position - new Vector2(0, 0.4f), parent: Room.roomPropsContainer);
        Assert.That(mage.SetOutAnywhere(Layers.Wall | Layers.Border | Layers.Item));
    }

    /// <summary>Fire goes on under the floor.</summary>
    [TestCase("NewSlime")]
    [TestCase("MidMiniShoggoth")]
    [TestCase("SlimeTurret")]
    public void WhateverBurnsWhereNobodySeesItStaysThereOrCanBeHit(string kind)
    {
        var enemy = Meet("Enemies/" + kind, new(3, 0));
        (enemy.hitAnimationChance, Hero.isInvulnerable) = (100, true);
        Steps(120);
        Hero.isInvisible = true;
        for (int i = 0; i < 300 && enemy.damageReciever.Enabled; i++) Steps(1);
        Assert.That(enemy.damageReciever.Enabled, Is.False);
        enemy.SetEffect(EffectWords.Read("Fire 0.1*3").effectFactory.GetEffect()!, enemy.Position);
        for (int i = 0; i < 240; i++)
        {
            Hero.isInvisible = i < 60;
            Steps(1);
            Assert.That(enemy.spriteRenderer.Enabled, Is.EqualTo(enemy.damageReciever.Enabled), $"{enemy.currentState}");
        }
        if (enemy is SlimeTurret turret) Assert.That(turret.lumps.Select(it => it.spriteRenderer.Enabled), Has.All.True);
    }

    [TestCase("SlowZombie")]
    [TestCase("DesertBug")]
    [TestCase("NewSlime")]
    [TestCase("SlimeTurret")]
    public void WhoeverLiesUnderTheFloorStaysThereWhenTheHeroDies(string kind)
    {
        var enemy = Meet("Enemies/" + kind, new(3, 0));
        Hero.isInvisible = true;
        var lying = enemy.currentState;
        Steps(5);
        enemy.EndGame();
        Assert.That((enemy.currentState == lying, enemy.damageReciever.Enabled), Is.EqualTo((true, false)));
    }

    /// <summary>He would toss in each frame of his rest, until it is his end.</summary>
    [Test]
    public void AFatZombieLivesThroughTheRestAfterABlow()
    {
        var enemy = Meet("Enemies/FatZombie", new(2, 0));
        enemy.restsUntil = Time.Now + 6;
        Steps(300);
        Assert.That((enemy.IsPlayerInMeleeRange(), enemy.isDead), Is.EqualTo((true, false)));
    }

    [Test]
    public void WhoeverKnowsTheHeroStillStrikesMoreOftenThanHeRages()
    {
        var enemy = Meet("Enemies/NewCultistMelee", new(2, 0));
        Hero.isInvulnerable = true;
        enemy.Object.Add<Foresight>();
        int blows = 0, rages = 0;
        enemy.anim.Raised += name => (blows, rages) = (blows + (name == "AttackTrigger" ? 1 : 0), rages + (name == "OnRageEnd" ? 1 : 0));
        Steps(3000);
        Assert.That((blows > 15, rages < blows / 2), Is.EqualTo((true, true)), $"{blows} blows, {rages} fits of rage");
    }

    /// <summary>Pulled out from below, it would be seen and could not be hit.</summary>
    [Test]
    public void ArmsUnderTheWaterTakeNobodyWhoIsUnderTheFloor()
    {
        var slime = Meet("Enemies/NewSlime", new(3, 0));
        Hero.isInvisible = true;
        JungleFights.WaterArms.Instantiate(slime.Position + new Vector2(0.5f, 0), parent: Room.Object);
        Steps(240);
        Assert.That((slime.currentState is SlimeAwaitSpawn, slime.spriteRenderer.Enabled), Is.EqualTo((true, false)));
    }

    [Test]
    public void WhoeverStandsStillBreathesAlsoWhenTheHeroIsNear()
    {
        var enemy = Meet("Enemies/ShoggothGenerator", new(2, 1.5f)); // too far up for its blow
        enemy.GetSpells().Clear();
        Hero.isInvulnerable = true;
        HashSet<Sprite?> seen = [];
        for (int i = 0; i < 120; i++)
        {
            Steps(1);
            seen.Add(enemy.spriteRenderer.Sprite);
        }
        Assert.That((enemy.IsPlayerInMeleeRange(), seen.Count > 1), Is.EqualTo((true, true)));
    }

    [Test]
    public void ABlowDoesNotThawWhoeverStandsInTheIce()
    {
        var enemy = Meet("Enemies/NewCultistMelee", new(2, 0));
        enemy.hitAnimationChance = 100;
        enemy.SetEffect(new Freeze(4), enemy.Position);
        for (int i = 0; i < 240 && enemy.anim.Speed > 0; i++) Steps(1);
        Assert.That(enemy.isFrozen);
        bool isMoving = false;
        while (enemy.isFrozen)
        {
            enemy.DisplayDamage();
            Steps(1);
            isMoving |= enemy.isFrozen && enemy.anim.Speed > 0;
        }
        Assert.That(isMoving, Is.False);
    }

    static readonly Template
        Headstrong = Of("Headstrong", () => new ConstructFast { flyingHeadSpawnChance = 100 }), Headless = Of("Headless", () => new ConstructFast { flyingHeadSpawnChance = 0 }),
        Splitter = Of("Splitter", () => new Slug { deathDivisionChance = 100 });

    static Template Of(string name, Func<UnitEnemy> make) => new("Test/" + name, it => it.AddEnemy(make()));

    /// <summary>Whoever comes out of a body belongs to the body's room, and the doors wait for him.</summary>
    [TestCase("Headstrong", false, ExpectedResult = 1, TestName = "a head goes on alone")]
    [TestCase("Headstrong", true, ExpectedResult = 1, TestName = "also when the hero has left meanwhile")]
    [TestCase("Headless", false, ExpectedResult = 0, TestName = "it may also die with its body")]
    [TestCase("Splitter", false, ExpectedResult = 2, TestName = "a slug becomes two")]
    [TestCase("Splitter", true, ExpectedResult = 0, TestName = "but not behind the hero's back")]
    public int WhoComesOutOfABody(string kind, bool isRoomLeft)
    {
        Play();
        foreach (var other in Room.enemyList.ToArray()) other.Object.Destroy();
        Room.enemyList.Clear();
        var (room, body) = (Room, Room.AddEnemy(new[] { Headstrong, Headless, Splitter }.First(it => it.Name == kind), Room.center));
        Steps(2);
        body.Die();
        Assert.That(room.isLiveMonsters, Is.EqualTo(body.isLeavingSomebody));
        if (isRoomLeft) room.Object.Active = false;
        for (int i = 0; i < 180 && !body.diedCompletely; i++)
        {
            Assert.That(room.isLiveMonsters, Is.EqualTo(kind != "Headless"));
            Steps(1);
        }
        Assert.That((room.enemyList.Contains(body), room.isLiveMonsters), Is.EqualTo((false, room.enemyList.Count > 0)));
        return room.enemyList.Count;
    }
}
