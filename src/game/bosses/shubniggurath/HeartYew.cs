namespace LanternsBelow;

/// <summary>A yew with something in it that knocks. Bark first; then what is behind it can be reached.</summary>
public sealed class HeartYew : BossUnit
{
    const float Heard = 14, Slow = 1.7f, Quick = 0.6f;

    static readonly AudioClip[] knock = AudioClip.LoadTakes("effects/tree_heart"), split = AudioClip.LoadTakes("effects/break_wood");

    public SpriteRenderer renderer = null!;
    public Sprite open = null!, empty = null!;
    public Lamp light = null!;

    /// <summary>What is seen and shot of the bark.</summary>
    public SceneObject bark = null!;

    /// <summary>It was struck for the first time, it has opened, and its heart has stopped.</summary>
    public Action<HeartYew> OnStruck = _ => { }, OnOpen = _ => { }, OnStopped = _ => { };

    float next;
    bool isStruck;

    public ShubNiggurathHeart? heart { get; private set; }
    public bool isStopped => heart is { isDead: true };

    /// <summary>Fire counts twice.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        if (!isStruck)
        {
            isStruck = true;
            OnStruck(this);
        }
        base.SetDamage(damage.type == DamageType.Fire ? damage.With(damage.method, 2 * damage.value) : damage, hitPoint);
    }

    public override void Die()
    {
        base.Die();
        (renderer.Sprite, bark.Active) = (open, false);
        SoundManager.PlayAt(split, Position);
        heart = ShubNiggurathHeart.Template.Instantiate<ShubNiggurathHeart>(Position - new Vector2(0, 0.1f), parent: Object.GetAbove<Room>()!.enemiesContainer);
        heart.spriteRenderer.Enabled = heart.shadow!.Enabled = false; // it is seen in the hollow
        heart.unitStatsManager.OnGetDamage += () => vfx?.Blink();
        heart.OnDie += Stop;
        OnOpen(this);
    }

    void Stop()
    {
        (renderer.Sprite, light.Enabled) = (empty, false);
        OnStopped(this);
    }

    /// <summary>Heard from far, and quicker from near.</summary>
    protected override void Frame()
    {
        if (isStopped || (next -= Time.Delta) > 0 || !Latecomers.IsHeroWithin(Position, Heard)) return;
        float far = Vector2.Distance(PlayerManager.instancePlayer!.Position, Position) / Heard;
        next = Quick + (Slow - Quick) * far;
        SoundManager.PlayAt(knock, Position);
        renderer.Flash = 0.25f;
    }

    protected override void LateFrame() => renderer.Flash = Math.Max(0, renderer.Flash - Time.Delta);
}

/// <summary>Milk and snow, laid for those who keep the hearts: whoever of them stands near is mended.</summary>
public sealed class KeepersAltar : Component
{
    const float Reach = 4;

    static readonly EffectContainer mending = EffectWords.Read("Health+1");

    float next = 1;

    protected override void Frame()
    {
        if ((next -= Time.Delta) > 0) return;
        next = 1;
        foreach (var it in Object.GetAbove<Room>()!.enemyList)
            if (!it.isDead && Vector2.Distance(it.Position, Position) < Reach && it.unitStatsManager.health.Value < it.unitStatsManager.healthLimit.Value)
                it.SetEffect(mending.effectFactory.GetEffect()!, it.Position);
    }
}

/// <summary>They sleep under the snow of the paths, and feel leaps and shots, but no steps.</summary>
public sealed class WoodRoots : Component
{
    const float Rest = 0.9f;

    static readonly Damage damage = new(DamageType.Physical, 3.5f);

    /// <summary>Where they grow, from corner to corner.</summary>
    public Bounds[] paths = [];

    UnitPlayer? hero;
    double next;

    public bool isAwake { get; private set; }

    public void Rouse()
    {
        (isAwake, hero) = (true, PlayerManager.instancePlayer);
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
        if (Time.Now < next || !Array.Exists(paths, it => it.Contains(hero!.Position - Position))) return;
        next = Time.Now + Rest;
        GroundThorn.Roots.Instantiate<GroundThorn>(hero!.Position, parent: Object).Inititalize([damage], 1);
    }
}
