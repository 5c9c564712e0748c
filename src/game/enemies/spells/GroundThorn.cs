namespace LanternsBelow;

/// <summary>A spike that comes out of a ring on the floor, and strikes the hero if he stands in it.</summary>
public sealed class GroundThorn : Component
{
    public const float AttackTime = 0.6f; // seconds from the ring on the floor to the strike, at speed 1
    const float StrikingTime = 0.25f; // seconds in which it strikes units that touch it

    public static readonly Template Roots = new("Effects/Thorn", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        it.Add<ClipPlayer>();
        it.Add(new DangerRing { radius = 0.6f });
        it.Add<GroundThorn>();
    });

    public float lifeTime = 1.2f; // seconds until it is gone, at speed 1
    public float push; // the force that pushes a unit away when it is struck
    public bool strikesEnemies;
    public Action? OnStrike; // called when it has struck a unit

    readonly List<Unit> struck = []; // each unit is struck once
    List<Damage> allDamage = [];
    DangerRing ring = null!;
    float speed = 1; // how many times as fast as usual it grows
    float time; // seconds since it appeared, times its speed

    /// <summary>Whether it strikes now, or is still going to.</summary>
    public bool isDangerous => time <= AttackTime + StrikingTime;

    public float radius => ring.radius;

    protected override void Wake()
    {
        ring = Get<DangerRing>()!;
        Object.Layer = Layers.Bullet;
        Object.Add(new CircleCollider { Radius = radius, IsTrigger = true });
    }

    public void Inititalize(List<Damage> damage, float animSpeed)
    {
        allDamage = damage;
        speed = animSpeed;
        Get<ClipPlayer>()?.Play(StatusClips.Load("world/shots", "thorn", framesPerSecond: 10 * animSpeed));
    }

    protected override void Frame()
    {
        time += Time.Delta * speed;
        ring.ripeness = time / AttackTime;
        if (time >= lifeTime) Object.Destroy();
    }

    protected override void ContactBegan(Collider mine, Collider other) => Strike(other);
    protected override void ContactStayed(Collider mine, Collider other) => Strike(other);

    void Strike(Collider other)
    {
        bool isStriking = time is >= AttackTime and <= AttackTime + StrikingTime;
        if (!isStriking || other.IsTrigger || other.Object.GetAbove<Unit>() is not { isDead: false } unit) return;
        bool isTarget = unit is UnitPlayer || strikesEnemies;
        if (!isTarget || struck.Contains(unit) || !ring.Holds(unit.Position)) return;
        struck.Add(unit);
        foreach (var damage in allDamage) unit.SetDamage(damage, this);
        if (push > 0) unit.SetEffect(new Push { value = push }, Position);
        OnStrike?.Invoke();
    }
}
