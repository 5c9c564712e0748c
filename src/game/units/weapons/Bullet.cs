namespace LanternsBelow;

/// <summary>
/// A projectile. It flies straight until it hits a unit or a wall, and then returns to the zone's pool. Slow ones hit what touches them. Fast ones cast a ray
/// at their start and another when they arrive. Subclasses change the flight, the hit or the look.
/// </summary>
public partial class Bullet : Component
{
    const float MaxSpeedTreshold = 15; // tiles a second; faster shots cast rays
    const float ProximityRadius = 0.1f; // tiles

    public Template? impactAnimation;
    public float maxFlightDistance; // tiles; 0 means the range of the weapon

    public Layer wall = Layers.Wall;
    public Layer enemy; // the units that it hurts
    public Layer all; // all that stops it: walls, things and those units
    public Layer ignoreInObject = Layers.Item; // what does not stop it if it starts there: no walls, or one could shoot through them
    [UnusedButFixed] public Layer item = Layers.Item;

    protected List<Damage> allDamage = [];
    protected List<EffectContainer> specialEffects = [];
    protected Vector2 startPos, trajEnd;
    protected float speed = 1, flightDistance;
    protected int divider = 1;
    protected bool isAlive;
    protected bool isInstant; // set by subclasses that do not fly: they decide themselves what they hit, and when

    readonly List<SceneObject> ignored = [];
    CircleCollider? trigger; // null for kinds that do not fly themselves
    SpriteRenderer? sprite;
    float totalTime; // seconds of the whole flight
    float currentTime; // part of the flight, from 0 to 1
    float ttlAfterCollision; // seconds
    bool isRaycasting; // whether it is a fast one

    public static List<IGate> gates = []; // the gates of the present room

    protected Vector2 Direction => Object.Direction;

    /// <summary>Takes a projectile from the zone's pool. <see cref="Initialize"/> then sets it off.</summary>
    public static Bullet Launch(Template template, Vector2 at, float angle)
    {
        var bullet = ZoneManager.instance!.pool.GetObject<Bullet>(template);
        bullet.FlipSprite(angle);
        bullet.Position = at;
        bullet.Object.LocalRotation = angle;
        return bullet;
    }

    /// <summary>Sets the projectile off, from where it is and in the direction in which it points.</summary>
    /// <param name="damage">belongs to the attacker; units that are hit make copies</param>
    /// <param name="divider">how many projectiles share the special effects</param>
    /// <param name="ttlAfterCollision">seconds between the contact and the hit</param>
    public virtual void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1,
        float ttlAfterCollision = 0)
    {
        allDamage = damage ?? allDamage;
        this.speed = speed;
        this.specialEffects = specialEffects ?? [];
        this.divider = divider;
        this.ttlAfterCollision = ttlAfterCollision;
        flightDistance = Drift.ReachOf(Position, Direction, maxFlightDistance != 0 ? maxFlightDistance : shotRange);
        startPos = Position;
        currentTime = 0;
        isAlive = true;
        isRaycasting = speed > MaxSpeedTreshold;
        if (!isRaycasting) ModifyStartAngle();
        GetIgnoredObjects();
        trigger?.Enabled = !isRaycasting;
        PlanFlight();
    }

    void PlanFlight()
    {
        trajEnd = isRaycasting ? startPos + Direction * Math.Min(flightDistance, FindStop()) : GetFurthestTrajectoryPoint();
        totalTime = Vector2.Distance(startPos, trajEnd) / speed;
    }

    /// <summary>Mirrors the sprite when it flies to the left, so that it is never upside down.</summary>
    public void FlipSprite(float angle) => sprite?.FlipY = AngleHelper.Angle2Direction2(AngleHelper.FixAngle(angle)) == Direction2.Left;

    /// <summary>Returns how far a gate between two places moves the projectile. Fast ones ask, since they have no contacts.</summary>
    static Vector2? FindShift(Vector2 from, Vector2 to)
    {
        foreach (var gate in gates)
            if (gate.ShiftBetween(from, to) is { } way) return way;
        return null;
    }

    /// <summary>Moves the projectile to another place, where it flies on in the same direction.</summary>
    public void Shift(Vector2 by)
    {
        Position += by;
        startPos += by;
        trajEnd += by;
        if (!isRaycasting) return;
        // a fast shot casts its ray anew from here, for the rest of its range
        flightDistance -= Vector2.Distance(startPos, Position);
        startPos = Position;
        currentTime = 0;
        PlanFlight();
    }

    protected virtual void ModifyStartAngle() { }
    protected virtual Vector2 GetFurthestTrajectoryPoint() => startPos + Direction * flightDistance;

    protected override void Wake()
    {
        trigger = Get<CircleCollider>();
        sprite = Object.GetBelow<SpriteRenderer>(inactiveToo: true);
    }

    protected override void Frame()
    {
        if (!isAlive || isInstant || Time.Delta == 0) return;
        currentTime = totalTime > 0 ? Math.Min(1, currentTime + Time.Delta / totalTime) : 1;
        var before = Position;
        Position = Vector2.Lerp(startPos, trajEnd, currentTime);
        if (isRaycasting && FindShift(before, Position) is { } elsewhere)
        {
            Shift(elsewhere);
            return;
        }
        if (currentTime < 1) return;
        if (isRaycasting) Arrive();
        else End();
    }

    void End()
    {
        ShowHitVisuals(Position, isTrueHit: false);
        Return();
    }

    protected void Return()
    {
        isAlive = false;
        ZoneManager.instance?.pool.ReturnObject(Object);
    }

    /// <summary>Finds the things that do not stop the projectile, since it starts in them: a unit's cover. What the hero has to hit always does.</summary>
    void GetIgnoredObjects()
    {
        ignored.Clear();
        int count = Physics.OverlapCircle(Position, isRaycasting ? ProximityRadius : trigger!.Radius, ignoreInObject, found);
        for (int i = 0; i < count; i++)
            if (!ignored.Contains(found[i].Object) && found[i].Object.GetAbove<Unit>() is not { isWanted: true }) ignored.Add(found[i].Object);
    }
}

/// <summary>A gate that moves each projectile in it to another place.</summary>
public interface IGate
{
    /// <summary>Returns how far the projectile is moved, or null if it does not pass the gate.</summary>
    Vector2? ShiftBetween(Vector2 from, Vector2 to);
}
