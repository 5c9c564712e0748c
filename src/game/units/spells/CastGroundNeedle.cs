namespace LanternsBelow;

/// <summary>Lets something come out of the floor where the hero stands.</summary>
public sealed class CastGroundNeedle : NewSpell
{
    public Template thornsTemplate = GroundThorn.Roots;
    public List<Damage> allDamage = [];

    /// <summary>Enemies cannot cast it.</summary>
    public bool isPlayerSpell;

    /// <summary>How fast it grows; 1 gives the hero 0.6 seconds.</summary>
    public float atackSpeed = 1;
    public AudioClip[] castSound = [];

    public override void Strengthen(float times)
    {
        foreach (var damage in allDamage) damage.value *= times;
    }

    public override void Execute(Vector2 castPosition)
    {
        if (isPlayerSpell || PlayerManager.instancePlayer is not { } player) return;
        thornsTemplate.Instantiate<GroundThorn>(Get<UnitEnemy>()?.Anticipate(GroundThorn.AttackTime / atackSpeed) ?? player.Position,
            parent: ZoneManager.instance?.actualRoom?.Object).Inititalize(allDamage, atackSpeed);
        Object.GetAbove<UnitSFX>()?.PlaySound(castSound, PlaybackType.Single, AudioType.SFX);
    }
}

/// <summary>First a mark on the floor, then a spike that strikes once whoever stands on it.</summary>
public sealed class GroundThorn : Component
{
    /// <summary>Seconds from the mark on the floor to the strike, at speed 1.</summary>
    public const float AttackTime = 0.6f;
    const float StrikingTime = 0.25f;

    public static readonly Template Roots = new("Effects/Thorn", it =>
    {
        it.Layer = Layers.Bullet;
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        it.Add(new CircleCollider { Radius = 0.3f, IsTrigger = true });
        it.Add<ClipPlayer>();
        it.Add<GroundThorn>();
        it.Add(new ThornMark { colour = ThornMark.Danger, margin = 0.25f }); // who stands there has feet
    });

    /// <summary>How long it is there, in all.</summary>
    public float lifeTime = 1.2f;

    /// <summary>Throws aside whom it strikes.</summary>
    public float push;

    /// <summary>It grows by itself, and minds whoever stands there.</summary>
    public bool isWild;

    /// <summary>It has met somebody.</summary>
    public Action? OnStrike;

    List<Damage> allDamage = [];
    float time, speed = 1;
    bool isCanAttack = true;

    /// <summary>Whoever stands on it will be struck, or is being struck.</summary>
    public bool isDangerous => isCanAttack && time <= AttackTime + StrikingTime;

    /// <summary>How near the strike is, from 0 to 1.</summary>
    public float ripeness => Math.Min(1, time / AttackTime);
    public float radius => Get<CircleCollider>()!.Radius;

    public void Inititalize(List<Damage> damage, float animSpeed)
    {
        (allDamage, speed) = (damage, animSpeed);
        Get<ClipPlayer>()?.Play(StatusClips.Load("world/shots", "thorn", framesPerSecond: 10 * animSpeed));
    }

    protected override void Frame()
    {
        time += Time.Delta * speed;
        if (time >= lifeTime) Object.Destroy();
    }

    protected override void ContactBegan(Collider mine, Collider other) => Strike(other);
    protected override void ContactStayed(Collider mine, Collider other) => Strike(other);

    /// <summary>The feet count, not what is seen above them.</summary>
    void Strike(Collider other)
    {
        if (!isCanAttack || time is < AttackTime or > AttackTime + StrikingTime || other.IsTrigger || other.Object.GetAbove<Unit>() is not { } unit) return;
        if (unit is not UnitPlayer && !isWild) return;
        isCanAttack = false;
        foreach (var damage in allDamage) unit.SetDamage(damage, Position);
        if (push > 0) unit.SetEffect(new Push { value = push }, Position);
        OnStrike?.Invoke();
    }
}

/// <summary>Where something is about to come up: within the ring nobody should be when the other one, which grows, has reached it.</summary>
public sealed class ThornMark : Component
{
    const int UnderFeet = 10000;

    public static readonly Colour Danger = new(1.7f, 0.4f, 0.2f, 0.9f);

    public Colour colour;

    /// <summary>How much wider it is than the thorn.</summary>
    public float margin;

    GroundThorn thorn = null!;
    Line edge = null!, ring = null!;

    protected override void Wake()
    {
        thorn = Get<GroundThorn>()!;
        (edge, ring) = (Object.AddRing(width: 0.07f, Sorting.EnemyBodies), Object.AddRing(width: 0.07f, Sorting.EnemyBodies));
        (edge.Glow, ring.Glow) = (1, 1); // also where it is dark
        (edge.Order, ring.Order, edge.Colour, ring.Colour) = (UnderFeet, UnderFeet, colour, colour with { A = 0.45f * colour.A });
        edge.Object.LocalScale = new(thorn.radius + margin);
    }

    protected override void Frame()
    {
        ring.Object.LocalScale = new((thorn.radius + margin) * thorn.ripeness);
        edge.Enabled = ring.Enabled = thorn.ripeness < 1;
    }
}
