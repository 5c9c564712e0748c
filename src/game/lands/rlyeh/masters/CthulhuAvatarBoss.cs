namespace LanternsBelow;

/// <summary>What is served, always in this order.</summary>
public enum Course { Oysters, Sorbet, Forks }

/// <summary>
/// The Head of the Table says grace, and then serves one course at a time. What it will be is seen over his head: oysters fly to your side of the table and open, of the sorbet
/// there are three scoops, and forks come up wherever a place is laid near you.
/// </summary>
public sealed class CthulhuAvatarBoss : CthulhuAvatar
{
    public static new readonly Template Template = new("Enemies/CthulhuAvatarBoss", it =>
    {
        var glow = it.AddCastingGlow(Dream, height: 1.5f, radius: 5);
        it.AddMaster(new CthulhuAvatarBoss
        {
            glow = glow, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien, chanceToCastSpell = 30,
            enemyBaseStats = new(health: 600, movementSpeed: 2.1f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.8f)], atkSpeed = 0.9f, atkRange = 1.8f },
            hitAnimationChance = 5,
            spells = [it.Add(EnemySpells.Hymn(3))], scoop = it.Add(EnemySpells.Frost()), fork = it.Add(EnemySpells.Root()),
        }, new() { name = Texts.HeadOfTheTable, color = UIBossHealth.Green }, size: 1.7f, Clips("cthulhuavatarboss"));
        it.AddPhases(Dream, 0.5f);
    });

    const float Portion = 0.6f;

    /// <summary>Seconds between two courses.</summary>
    public float pause = 5.5f;
    public NewSpell scoop = null!, fork = null!;

    /// <summary>He raises his knife: that is what comes. And now it is on the table.</summary>
    public event Action<Course> OnCarry = _ => { }, OnServe = _ => { };

    /// <summary>Somebody may hold his sleeve when he carves.</summary>
    public Func<bool> isHeld = () => false;

    protected override void PostInitialize()
    {
        base.PostInitialize();
        scoop.Strengthen(Portion); // there are three of them
    }

    protected override UnitState MakeBlow() => new Carving(this);
    protected override UnitState MakeRage() => new Serving(this, glow);

    public void Carry(Course course) => OnCarry(course);

    public void Serve(Course course, Vector2 from)
    {
        if (Player == null) return;
        if (course == Course.Oysters) Oyster.Throw(this, from);
        else if (course == Course.Sorbet) StartRoutine(Scoop(from));
        else fork.Execute(from);
        OnServe(course);
    }

    IEnumerator<Wait> Scoop(Vector2 from)
    {
        for (int i = 0; i < 3 && !isDead; i++)
        {
            scoop.Execute(from);
            yield return Wait.Seconds(0.35f);
        }
    }
}

/// <summary>Knife up, and one course; the next one in its turn.</summary>
public sealed class Serving(CthulhuAvatarBoss host, SceneObject glow) : MageCast(host)
{
    int served;
    double next;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Spell1", ["CastTrigger", "OnCastEnd"])];
    public override bool isCanTransition => Time.Now >= next && enemy.IsPlayerSeen();
    protected override SceneObject? Glow => glow;

    Course Present => (Course)(served % 3);

    public override void Start()
    {
        next = Time.Now + host.pause;
        base.Start();
        enemy.anim.Speed = 0.7f; // so that one can read the menu
        host.Carry(Present);
        CourseSign.Show(host, Present);
    }

    protected override void Cast(Vector2 castPosition) => host.Serve((Course)(served++ % 3), castPosition);
    protected override void PlayClip() => enemy.anim.SetBool("Spell1", true);
    protected override void StopClips() => enemy.anim.SetBool("Spell1", false);
}

/// <summary>The joint is carved as everywhere, unless somebody minds.</summary>
public sealed class Carving(CthulhuAvatarBoss host) : CommonMeleeAttack(host, 100, "Melee")
{
    protected override void Act()
    {
        if (enemy.IsPlayerSeen() && enemy.IsPlayerInMeleeRange() && host.isHeld()) return;
        base.Act();
    }
}

/// <summary>What he is about to serve, over his head.</summary>
public sealed class CourseSign : Component
{
    const float Shown = 1.1f;

    static readonly Template template = new("Effects/CourseSign", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects, Glow = 0.8f });
        it.Add(new Lamp { Radius = 3, Height = 1, HasShadows = false });
        it.Add<CourseSign>();
    });

    UnitEnemy host = null!;
    float time;

    public static Colour Light(Course course) => course switch { Course.Oysters => new(1.3f, 0.9f, 1.1f), Course.Sorbet => new(0.5f, 1.1f, 1.7f), _ => new(1.8f, 0.5f, 0.7f) };

    public static void Show(UnitEnemy host, Course course)
    {
        var sign = template.Instantiate<CourseSign>(host.Position, parent: host.room.Object);
        sign.host = host;
        sign.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/rlyeh")
            .Sprites[course switch { Course.Oysters => "dish_oysters", Course.Sorbet => "dish_sorbet", _ => "dish_forks" }];
        (sign.Get<SpriteRenderer>()!.Outline, sign.Get<Lamp>()!.Colour) = (Light(course), Light(course));
        sign.Object.DestroyAfter(Shown);
        sign.LateFrame();
    }

    protected override void LateFrame()
    {
        time += Time.Delta;
        Object.LocalScale = new(Math.Min(1, 6 * time + 0.2f));
        if (host.Exists()) Position = new(host.Position.X, host.spriteRenderer.Bounds.Max.Y + 0.5f);
    }
}

/// <summary>Flies over, lies there for a moment, and opens. Whoever is quick opens it first, from outside.</summary>
public sealed class Oyster : Component
{
    const float Flight = 0.7f, Shut = 1.6f, Beside = 1.6f, Height = 2.4f;
    const int MostSlugs = 3;

    static readonly Template template = new("Effects/Oyster", it =>
    {
        it.Layer = Layers.Item;
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites["dish_oysters"], SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false });
        it.Add(new BoxCollider { Size = new(0.6f, 0.4f), IsTrigger = true });
        it.Add<Oyster>();
        Struck.Add(it, _ => it.Get<Oyster>()!.Crack());
    });

    UnitEnemy host = null!;
    Vector2 from, to;
    float time;

    public static void Throw(UnitEnemy host, Vector2 from)
    {
        int slugs = host.room.enemyList.Count(it => it is Slug { isDead: false });
        for (int side = -1; side < 2 && slugs < MostSlugs; side += 2, slugs++)
        {
            var place = PlayerManager.instancePlayer!.Position + new Vector2(side * Beside, 0);
            var one = template.Instantiate<Oyster>(from, parent: host.room.Object);
            (one.host, one.from, one.to) = (host, from, host.room.IsPointWithinRoom(place) ? place : PlayerManager.instancePlayer.Position);
        }
    }

    protected override void Frame()
    {
        time += Time.Delta;
        float way = Math.Min(1, time / Flight);
        Position = Vector2.Lerp(from, to, way) + new Vector2(0, Height * 4 * way * (1 - way));
        if (time > Flight + Shut / 2) Object.LocalRotation = 6 * MathF.Sin(30 * time); // it is about to
        if (time < Flight + Shut) return;
        if (host is { isDead: false }) host.BringForth(Slug.Template, Position);
        Object.Destroy();
    }

    void Crack()
    {
        if (time < Flight) return;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/hit_stone"), Position);
        Blast.Show(HitEffects.Splinters, Position);
        Object.Destroy();
    }

    protected override void SwitchedOff() => Object.Destroy();
}
