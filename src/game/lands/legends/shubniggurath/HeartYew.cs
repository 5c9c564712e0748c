namespace LanternsBelow;

/// <summary>
/// A tree with one of Shub-Niggurath's hearts in it. First its bark has to be broken, which is when this unit "dies". Then the heart appears, an enemy of its
/// own.
/// </summary>
public sealed class HeartYew : BossUnit
{
    const float HearingDistance = 14; // tiles
    const float SlowBeat = 1.7f, QuickBeat = 0.6f; // seconds between two knocks

    static readonly Colour lifeless = new(0.45f, 0.45f, 0.52f);

    public SpriteRenderer renderer = null!;
    public Sprite open = null!, empty = null!;
    public Lamp light = null!;
    public SceneObject bark = null!; // hit before the heart

    /// <summary>Called when the tree is hit for the first time, when its bark is broken, and when its heart is dead.</summary>
    public Action<HeartYew> OnStruck = _ => { }, OnOpen = _ => { }, OnStopped = _ => { };

    float untilKnock;
    bool isStruck;

    public ShubNiggurathHeart? heart { get; private set; }

    /// <summary>The place where the hero can hide in the tree, or null.</summary>
    public SceneObject? hollow { get; private set; }
    public bool isStopped => heart is { isDead: true };

    /// <summary>Whether the heart beats. A heart that holds still cannot be hurt, even if the bark is broken.</summary>
    public bool isBeating
    {
        get;
        set
        {
            field = value;
            light.Enabled = value;
            renderer.Colour = value ? Colour.White : lifeless;
            if (heart is { isDead: false }) heart.Object.Active = value;
        }
    } = true;

    /// <summary>Fire hurts the bark more than shots do, and blades less.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie || !isBeating) return;
        if (!isStruck)
        {
            isStruck = true;
            OnStruck(this);
        }
        float factor = 1;
        if (damage.type == DamageType.Fire) factor = 1.5f;
        else if (damage.method == DamageMethod.Melee) factor = 0.5f;
        base.SetDamage(damage.With(damage.method, factor * damage.value), hitPoint);
    }

    /// <summary>Breaks the bark, and lets the heart appear.</summary>
    public override void Die()
    {
        base.Die();
        SoundManager.PlayAt("effects/break_wood", Position);
        bark.Active = false;
        renderer.Sprite = open;
        heart = ShubNiggurathHeart.Template.Instantiate<ShubNiggurathHeart>(Position - new Vector2(0, 0.1f), parent: Object.GetAbove<Room>()!.enemiesContainer);
        heart.spriteRenderer.Enabled = heart.shadow!.Enabled = false; // the picture of the open tree shows the heart
        heart.unitStatsManager.OnGetDamage += () => vfx?.Blink();
        heart.OnDie += Stop;
        OnOpen(this);
    }

    /// <summary>Lets the hero hide in the tree.</summary>
    public void Offer(Action<HeartYew> enter)
    {
        light.Enabled = true;
        light.Colour = new(2, 1.4f, 0.65f);
        hollow = Object.AddChild("Hollow", new(0, -0.3f));
        hollow.Add(new CircleCollider { Radius = 1, IsTrigger = true });
        hollow.Add(new SpriteOutline { source = renderer });
        hollow.Add(new QuestDialogObject { dialogue = Tale.Do(() => enter(this)) });
    }

    public void Close()
    {
        light.Enabled = false;
        renderer.Outline = null;
        hollow!.Destroy();
        hollow = null;
    }

    void Stop()
    {
        renderer.Sprite = empty;
        isBeating = false;
        OnStopped(this);
    }

    /// <summary>Lets the heart knock, more quickly the nearer the hero is.</summary>
    protected override void Frame()
    {
        if (!isBeating || isStopped) return;
        untilKnock -= Time.Delta;
        if (untilKnock > 0 || !PlayerManager.IsHeroWithin(Position, HearingDistance)) return;
        float far = Vector2.Distance(PlayerManager.instancePlayer!.Position, Position) / HearingDistance;
        untilKnock = QuickBeat + (SlowBeat - QuickBeat) * far;
        SoundManager.PlayAt("effects/tree_heart", Position);
        renderer.Flash = 0.25f;
    }

    protected override void LateFrame() => renderer.Flash = Math.Max(0, renderer.Flash - Time.Delta);
}

/// <summary>An altar that heals the enemies near it.</summary>
public sealed class KeepersAltar : Component
{
    const float Reach = 4; // tiles

    static readonly EffectContainer mending = EffectWords.Read("Health+1");

    float wait = 1;

    protected override void Frame()
    {
        wait -= Time.Delta;
        if (wait > 0) return;
        wait = 1;
        foreach (var it in Object.GetAbove<Room>()!.enemyList)
            if (!it.isDead && Vector2.Distance(it.Position, Position) < Reach && it.unitStatsManager.health.Value < it.unitStatsManager.healthLimit.Value)
                it.SetEffects([mending], this, it.Position);
    }
}

/// <summary>Roots under the paths. They strike a hero who rolls or shoots there, and enemies that run. A hero who walks is safe.</summary>
public sealed class WoodRoots : Component
{
    const float RestTime = 0.9f; // seconds
    const float HastySpeed = 1.5f; // tiles a second

    static readonly Damage damage = new(DamageType.Physical, 3.5f);

    public Bounds[] paths = [];

    UnitPlayer? hero;
    double next, nextForEnemies;

    public bool isAwake { get; private set; }

    public void Rouse()
    {
        isAwake = true;
        hero = PlayerManager.instancePlayer;
        hero?.OnRollBegin += Strike;
        hero?.rangedWeapon?.OnShootPerform += Strike;
    }

    protected override void Destroyed()
    {
        hero?.OnRollBegin -= Strike;
        hero?.rangedWeapon?.OnShootPerform -= Strike;
    }

    void Strike()
    {
        if (Time.Now < next || !IsOnPath(hero!)) return;
        next = Time.Now + RestTime;
        Grow(hero!.Position);
    }

    protected override void Frame()
    {
        if (!isAwake || Time.Now < nextForEnemies) return;
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList)
        {
            if (it.isDead || it.body!.Velocity.Length() < HastySpeed || !IsOnPath(it)) continue;
            nextForEnemies = Time.Now + 2 * RestTime;
            Grow(it.Position + GroundThorn.AttackTime * it.body.Velocity);
            return;
        }
    }

    bool IsOnPath(Unit unit) => Array.Exists(paths, it => it.Contains(unit.Position - Position));

    void Grow(Vector2 at)
    {
        var root = GroundThorn.Roots.Instantiate<GroundThorn>(at, parent: Object);
        root.strikesEnemies = true;
        root.Inititalize([damage], 1);
    }
}
