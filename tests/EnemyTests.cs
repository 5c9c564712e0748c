using System.Reflection;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Tests that run for every kind of enemy, also for new ones.</summary>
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

    /// <summary>All kinds but those that are parts of other enemies.</summary>
    static IEnumerable<string> Fighters() => Kinds().Except(["Enemies/Tentacle", "Enemies/NewLump"]);

    [TestCaseSource(nameof(Kinds))]
    public void TheClipsHaveTheEventsThatTheStatesWaitFor(string kind)
    {
        var enemy = MeetEnemy(kind, new(3, 0));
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
        var enemy = MeetEnemy(kind, new(5, 0.5f));
        bool isHurt = false;
        Hero.playerStatsManager.OnGetDamage += () => isHurt = true;
        float mind = Hero.playerStatsManager.mind.Value;
        for (int i = 0; i < 1800 && !isHurt; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
            isHurt |= Hero.playerStatsManager.mind.Value < mind;
            if (enemy.isDead) enemy = Room.AddEnemy(Assets.Load<Template>(kind)!, Room.center + new Vector2(2.5f, 0.25f)); // a fat zombie may burst before its first blow
        }
        Assert.That(isHurt, Is.Not.EqualTo(IsHarmless(enemy)), "every kind hurts the hero, unless it has neither weapon nor spell");
        Assert.That(Room.IsPointWithinRoom(enemy.Position));

        enemy.Get<EldrichHorrorColorController>()?.alphaLevel = 1; // the Creditor can be hurt only while he is seen
        Steps(1);
        enemy.SetDamage(new(DamageType.Physical, 10000), enemy.Position);
        Steps(2);
        Assert.That(Room.enemyList.Contains(enemy), Is.EqualTo(!enemy.isDead || enemy.hasSuccessor)); // a parasite on the hero lets go first

        Steps((int)(60 * UnitEnemy.MaxDeathTime)); // after that the log would tell that the clip never ended
        Assert.That(enemy.isDead);
        Assert.That(enemy.diedCompletely);
        Assert.That(Room.enemyList.Contains(enemy), Is.False);
    }

    /// <summary>A hero who only runs in circles is hurt in the end, by each kind. Kinds slower than two tiles a second are left out: they are dangerous only in a crowd.</summary>
    [TestCaseSource(nameof(Fighters))]
    public void NobodyIsLedInCirclesForEver(string kind)
    {
        var enemy = MeetEnemy(kind, new(3, 0));
        bool isSlow = enemy.enemyBaseStats.movementSpeed is > 0 and < 2;
        if (isSlow || enemy.monsterRole != EnemyRole.Common || IsHarmless(enemy)) return;
        bool isHurt = false;
        Hero.playerStatsManager.OnGetDamage += () => isHurt = true;
        float mind = Hero.playerStatsManager.mind.Value;
        float turn = 25; // degrees that he looks ahead on a circle with a radius of three tiles
        Vector2 before = default;
        for (int i = 0; i < 9000 && !isHurt; i++)
        {
            if (i % 12 == 0)
            {
                if (Vector2.Distance(before, Hero.Position) < 0.25f) turn = -turn; // something is in his way
                before = Hero.Position;
            }
            var from = Hero.Position - Room.center;
            var way = (AngleHelper.GetPos(default, AngleHelper.Vector2Angle(from) + turn, 3) - from).Normalized();
            Scene.Step(Hands.Holding(new(400, 130), KeysTo(way)));
            isHurt |= Hero.playerStatsManager.mind.Value < mind;
        }
        Assert.That(isHurt || enemy.isDead); // a fat zombie may have burst
    }

    /// <summary>A generator lets out new enemies however many have died. At the second one the hero says that it has to be destroyed.</summary>
    [TestCase("RatGenerator", Texts.RatsComeWhileTheHoleIsOpen), TestCase("ZombieGenerator", Texts.ThatTombKeepsLettingPeople),
        TestCase("ShoggothGenerator", Texts.ThatNestGoesOnBreeding)]
    public void AGeneratorGoesOnUntilItIsDestroyed(string kind, int warning)
    {
        var source = MeetEnemy("Enemies/" + kind, new(4, 0));
        Hero.isInvulnerable = true;
        source.alwaysSeePlayer = true;
        HashSet<UnitEnemy> met = [source];
        bool isWarned = false;
        GameUIMessages.OnDisplayUnitText += (text, _, _) => isWarned |= text == LocalizationManager.GetText(warning);
        Until(() =>
        {
            foreach (var enemy in Room.enemyList.ToArray())
                if (met.Add(enemy)) enemy.Die();
            return met.Count > 8;
        }, "the eighth enemy comes out", seconds: 150);
        Assert.That(isWarned);
        Assert.That(source.unitStatsManager.health.Value, Is.EqualTo(source.unitStatsManager.healthLimit.Value));

        source.Die();
        Assert.That(Room.isComplete);
    }

    /// <summary>
    /// A hole in the wall is an obstacle until it is destroyed. A rat that stands there at that moment must find its way out, although the nearest floor is a niche
    /// that leads nowhere.
    /// </summary>
    [Test]
    public void TheLastRatComesOutOfADestroyedHole()
    {
        var hole = (RatGenerator)MeetEnemy("Enemies/RatGenerator", new(5, 0));
        var at = hole.obstacleCollider!.Bounds.Centre;
        var half = hole.obstacleCollider.Bounds.Size / 2;
        foreach (int side in (int[])[-1, 1]) // a niche above it, and one below
        {
            Add(new(0, half.Y + 1.2f), new(2 * half.X, 0.2f));
            Add(new(-half.X, half.Y + 0.7f), new(0.2f, 1));
            Add(new(half.X, half.Y + 0.7f), new(0.2f, 1));

            void Add(Vector2 place, Vector2 size) =>
                new Template("Test/Wall", it => it.Add(new BoxCollider { Size = size })).Instantiate(at + place * new Vector2(1, side), parent: Room.roomPropsContainer);
        }
        ZoneManager.instance!.AdjustNavMaps();
        Hero.isInvulnerable = true;
        Until(() => Room.enemyList.Exists(it => it is Rat), "a rat comes out", seconds: 10);
        hole.Die();
        Until(() => Room.enemyList.Single().GetDistanceToPlayer() < 1.5f, "the last one comes to the hero", seconds: 15);
    }

    [TestCaseSource(nameof(Fighters))]
    public void AnEnemyThatWasCalledOrDazedGoesOn(string kind)
    {
        var enemy = MeetEnemy(kind, new(1, 0));
        Hero.isInvulnerable = true;
        Seconds(2);
        foreach (var hold in (Action[])[() => Room.CallEnemies(_ => true, 1, Room.center), () => enemy.Daze(1)])
        {
            hold();
            Until(() => enemy.currentState is not (Distracted or Dazed), "the enemy goes on", seconds: 3);
        }
    }

    /// <summary>Tells whether a kind only helps others. Three kinds hurt the hero in ways that are none of their weapons.</summary>
    static bool IsHarmless(UnitEnemy enemy) =>
        enemy.meleeParams.allDamage.Count + enemy.rangedParameters.allDamage.Count + enemy.GetSpells().Count(it => it is not ZoogMageSpell) == 0
            && enemy is not (RatGenerator or ZombieGenerator or BossShoggoth);
}
