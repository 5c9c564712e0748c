namespace LanternsBelow;

/// <summary>
/// The boss called Head of the Table. He sings a hymn that takes mind, and serves three courses, which are spells: oysters open beside the hero, sorbet is
/// three shots of ice, and forks come up near the hero. A picture over his head shows the next course. His room is <see cref="HeadOfTheTable"/>.
/// </summary>
public sealed class CthulhuAvatarBoss : CthulhuAvatar
{
    public static new readonly Template Template = new("Enemies/CthulhuAvatarBoss", it =>
    {
        var glow = it.AddCastingGlow(Light, height: 1.5f, radius: 5);
        it.AddBoss(new CthulhuAvatarBoss
        {
            glow = glow, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien, chanceToCastSpell = 30,
            enemyBaseStats = new(health: 720, movementSpeed: 3.4f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6.5f)], atkSpeed = 0.75f, atkRange = 1.8f },
            hitAnimationChance = 5,
            spells = [it.Add(EnemySpells.Hymn(mind: 3))], scoop = it.Add(EnemySpells.Frost(speed: 14)), fork = it.Add(EnemySpells.Root()),
        }, new() { name = Texts.HeadOfTheTable, color = UIBossHealth.Green }, size: 1.7f, Clips("cthulhuavatarboss"));
        it.AddPhasesAtHealth(Light, 0.5f);
    });

    public float chanceToCastRageSpell = 45;
    public NewSpell scoop = null!, fork = null!;

    /// <summary>Called when he shows the next course, and when he serves it.</summary>
    public event Action<Course> OnAnnounce = _ => { }, OnServe = _ => { };

    /// <summary>Called when his blow would hit the hero; returns whether a guest stops it. Set by his room.</summary>
    public Func<bool> StopBlow = () => false;

    protected override void PostInitialize() => scoop.Strengthen(0.6f); // he casts it three times

    protected override UnitState MakeBlow() => new Carving(this);
    protected override UnitState MakeRage() => new Serving(this, glow);

    public void Announce(Course course)
    {
        OnAnnounce(course);
        CourseSign.Show(this, course);
    }

    public void Serve(Course course, Vector2 from)
    {
        if (Player == null) return;
        if (course == Course.Oysters) Oyster.ThrowPair(this, from);
        else if (course == Course.Sorbet) StartRoutine(ServeSorbet(from));
        else fork.Execute(from);
        OnServe(course);
    }

    /// <summary>Casts three shots of ice, one after the other.</summary>
    IEnumerator<Wait> ServeSorbet(Vector2 from)
    {
        for (int i = 0; i < 3 && !isDead; i++)
        {
            scoop.Execute(from);
            yield return Wait.Seconds(0.35f);
        }
    }
}

/// <summary>Chooses one of three courses, shows its picture, and serves it.</summary>
public sealed class Serving(CthulhuAvatarBoss boss, SceneObject glow) : MageCast(boss)
{
    Course course;

    protected override string Clip => "Spell1";
    protected override SceneObject? Glow => glow;
    public override bool isCanTransition => boss.IsPlayerSeen() && boss.isInPicture && RandomHelper.Dice(boss.chanceToCastRageSpell);

    public override void Start()
    {
        base.Start();
        course = (Course)Rng.Int(0, 3);
        boss.anim.Speed = 0.7f; // gives the player time to see the picture
        boss.Announce(course);
    }

    protected override void Cast(Vector2 castPosition) => boss.Serve(course, castPosition);
}

/// <summary>A blow that a guest may stop.</summary>
public sealed class Carving(CthulhuAvatarBoss boss) : CommonMeleeAttack(boss)
{
    protected override void Act()
    {
        bool wouldHit = boss.IsPlayerSeen() && boss.IsPlayerInMeleeRange(); // each guest helps only once, so not against a blow that misses
        if (wouldHit && boss.StopBlow()) return;
        base.Act();
    }
}
