namespace LanternsBelow;

/// <summary>
/// A projectile. It flies straight until it hits a unit or a wall, and then returns to the zone's pool. Slow ones hit what touches them. Fast ones would pass
/// through thin things between two frames: they find their target with a ray at the start, and check it with another when they arrive. Subclasses change the
/// flight, the hit or the look.
/// </summary>
public partial class Bullet : Component
{
    const float MaxSpeedTreshold = 15; // tiles a second; faster shots cast rays
    const float ProximityRadius = 0.1f; // tiles; what is so near counts as touched

    public Template? impactAnimation; // shown where it ends
    public float maxFlightDistance; // tiles; 0 means the range of the weapon

    // What it may meet
    public Layer wall = Layers.Wall;
    public Layer enemy; // the units that it hurts
    public Layer all; // all that stops it: walls, things and those units
    public Layer ignoreInObject = Layers.Item; // what does not stop it if it starts there: no walls, or one could shoot through them
    [UnusedButFixed] public Layer item = Layers.Item;
    readonly List<SceneObject> ignored = []; // the things in which it has started

    // What it does to those that it hits
    protected List<Damage> allDamage = [];
    protected List<EffectContainer> specialEffects = [];
    protected int divider = 1; // how many projectiles share these effects
    float ttlAfterCollision; // seconds between the contact and the hit

    // Its flight
    protected Vector2 startPos, trajEnd; // it flies from here to there, unless something stops it
    protected float speed = 1; // tiles a second
    protected float flightDistance; // the most tiles that it can fly
    protected bool isAlive; // whether it still flies
    protected bool isInstant; // set by subclasses that do not fly: they decide themselves what they hit, and when
    bool isRaycasting; // whether it is a fast one
    float totalTime; // seconds from startPos to trajEnd
    float flownPart; // of this way, from 0 to 1

    CircleCollider? trigger; // null for kinds that do not fly themselves
    SpriteRenderer? sprite;

    protected Vector2 Direction => Object.Direction;

    protected override void Wake()
    {
        trigger = Get<CircleCollider>();
        sprite = Object.GetBelow<SpriteRenderer>(inactiveToo: true);
    }

    /// <summary>Takes a projectile from the zone's pool. <see cref="Initialize"/> then sets it off.</summary>
    public static Bullet Launch(Template template, Vector2 at, float angle)
    {
        var bullet = ZoneManager.instance!.pool.GetObject<Bullet>(template);
        bullet.FlipSprite(angle);
        bullet.Position = at;
        bullet.Object.LocalRotation = angle;
        return bullet;
    }

    /// <summary>Mirrors the sprite when it flies to the left, so that it is never upside down.</summary>
    public void FlipSprite(float angle) => sprite?.FlipY = AngleHelper.Angle2Direction2(AngleHelper.FixAngle(angle)) == Direction2.Left;

    /// <summary>Sets the projectile off, from where it is and in the direction in which it points.</summary>
    /// <param name="damage">belongs to the attacker; units that are hit make copies. null: the same as at the last flight</param>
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
        flownPart = 0;
        isAlive = true;
        isRaycasting = speed > MaxSpeedTreshold;
        if (!isRaycasting) ModifyStartAngle();
        GetIgnoredObjects();
        trigger?.Enabled = !isRaycasting;
        PlanFlight();
    }

    protected virtual void ModifyStartAngle() { } // lets a slow shot aim once more at its start
    protected virtual Vector2 GetFurthestTrajectoryPoint() => startPos + Direction * flightDistance;

    /// <summary>Finds the things that do not stop the projectile, since it starts in them: a unit's cover. What the hero has to hit always does.</summary>
    void GetIgnoredObjects()
    {
        ignored.Clear();
        float radius = isRaycasting ? ProximityRadius : trigger!.Radius;
        int count = Physics.OverlapCircle(Position, radius, ignoreInObject, touched);
        for (int i = 0; i < count; i++)
        {
            var cover = touched[i].Object;
            if (!ignored.Contains(cover) && cover.GetAbove<Unit>() is not { isWanted: true }) ignored.Add(cover);
        }
    }

    /// <summary>Sets where the flight ends: for a fast shot at the first thing in its way, for a slow one at the end of its range.</summary>
    void PlanFlight()
    {
        trajEnd = isRaycasting ? startPos + Direction * Math.Min(flightDistance, FindStop()) : GetFurthestTrajectoryPoint();
        totalTime = Vector2.Distance(startPos, trajEnd) / speed;
    }

    protected override void Frame()
    {
        if (!isAlive || isInstant || Time.Delta == 0) return;
        flownPart = totalTime > 0 ? Math.Min(1, flownPart + Time.Delta / totalTime) : 1;
        var before = Position;
        Position = Vector2.Lerp(startPos, trajEnd, flownPart);
        if (isRaycasting && FindShift(before, Position) is { } throughGate)
        {
            Shift(throughGate);
            return;
        }
        if (flownPart < 1) return;
        if (isRaycasting) Arrive();
        else End();
    }

    /// <summary>Ends the flight without a hit.</summary>
    void End()
    {
        ShowHitVisuals(Position, isTrueHit: false);
        Return();
    }

    /// <summary>Gives the projectile back to the pool.</summary>
    protected void Return()
    {
        isAlive = false;
        ZoneManager.instance?.pool.ReturnObject(Object);
    }
}
