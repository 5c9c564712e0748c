namespace LanternsBelow;

/// <summary>A thing that is thrown and explodes. Sideways it flies in an arc, up and down the screen in a straight line. It bounces off walls.</summary>
public sealed class GrenadeProp : ExplosiveItem, IThrowable
{
    const float ThrowTime = 0.6f, BounceTime = 0.4f, TtlAfterExplosion = 3; // seconds
    const float ParabolicHeight = 0.5f, RaycastLength = 0.15f, MaxInsideWallDistance = 0.8f, MaxXAfterBounce = 0.5f, StopBeforeWall = 0.2f; // tiles
    const float BaseRotation = -720; // degrees a second
    const float SlideSpeed = 3; // tiles a second
    const float LeastTimeForRing = 0.35f; // a fuse that burns for fewer seconds shows no ring
    const int UnderFeet = 10000; // sorting order

    static readonly Colour RingColour = new(1.5f, 0.55f, 0.3f, 0.75f);

    static readonly Layer Solid = Layers.Wall | Layers.Border | Layers.Item;
    static readonly Vector2 HalfHeight = new(0, -0.5f);

    public float burnTime = 2;
    public AudioClip[] landSounds = AudioClip.LoadTakes("effects/clank");

    /// <summary>The picture, which turns in flight, and the burning fuse.</summary>
    public SceneObject sprite = null!, fuse = null!;

    readonly List<Collider> ignoredColliders = [];
    readonly Collider[] touched = new Collider[20];
    readonly RayHit[] ahead = new RayHit[20];
    Vector2 currentDirection, start, end, wallHitPoint;
    Direction4 side;
    Line? ring;
    float rotation, speed;
    bool isStartBurn, isWallHit;

    /// <summary>Whether the ring is shown from the throw on, where the grenade will land.</summary>
    public bool warnsInFlight;

    /// <summary>Whether a ring on the floor shows how far the explosion will reach.</summary>
    public bool isAboutToExplode => ring is { Enabled: true };

    public Vector2 landing => end;

    public void Throw(Vector2 direction, float distance, Vector2? position = null, float time = 0, float pbHeight = 0)
    {
        StopRoutines();
        Initialize();
        Position = position ?? PlayerManager.instancePlayer!.Position + UnitParts.Chest;
        currentDirection = direction;
        side = AngleHelper.Axes2Direction(direction.X, direction.Y);
        isStartBurn = false;
        isWallHit = false;
        ttlAfterExplosion = TtlAfterExplosion;
        ring?.Enabled = false;
        rotation = side == Direction4.Left ? -BaseRotation : BaseRotation;
        fuse.Active = true;
        start = Position;
        end = Position + direction * distance + HalfHeight;
        if (warnsInFlight) ShowRing();
        ignoredColliders.Clear();
        if (side != Direction4.Up) IgnoreWhatItStartsIn(distance);
        bool isArc = side is not (Direction4.Up or Direction4.Down);
        if (time <= 0) time = ThrowTime;
        if (pbHeight <= 0) pbHeight = ParabolicHeight;
        speed = distance / time;
        StartRoutine(Fly(time, isArc ? pbHeight : 0));
    }

    protected override void Frame() => sprite.LocalRotation += rotation * Time.Delta;
    protected override void LateFrame() => ring?.Object.Position = end;

    IEnumerator<Wait> Fly(float time, float height)
    {
        for (float part = 0; part < 1 && !IsDeepInWall(); part += Time.Delta / time)
        {
            Position = AnimHelper.ParabolicLerp(start, end, height, part);
            if (!isWallHit && FindWallAhead()) HitWall(part, height);
            yield return Wait.Frame;
        }
        LightFuse();
        if (burnTime > 0.1f) SoundManager.PlayAt(landSounds, Position);
        if (side == Direction4.Up && isWallHit) // falls back to the floor from the face of the wall
        {
            rotation *= -0.5f;
            float aside = Rng.Real(-MaxXAfterBounce, MaxXAfterBounce);
            start = Position;
            end = new Vector2(Position.X + aside, wallHitPoint.Y) + HalfHeight;
            if (!IsFloor(end)) end.X -= 2 * aside; // there is a side wall, so it bounces to the other side
            yield return Wait.During(BounceTime, part => Position = Vector2.Lerp(start, end, part));
        }
        start = end;
        end = FindFloor(start);
        if (end != start) yield return Wait.During(Vector2.Distance(start, end) / SlideSpeed, part => Position = Vector2.Lerp(start, end, part));
        rotation = 0;
        Position = end;
    }

    /// <summary>Finds the floor below or above a place in a wall, whichever is nearer.</summary>
    static Vector2 FindFloor(Vector2 place)
    {
        const float Step = 0.1f, Farthest = 3;
        for (float away = 0; away < Farthest; away += Step)
            foreach (var floor in (Vector2[])[place + new Vector2(0, away), place - new Vector2(0, away)])
                if (IsFloor(floor)) return floor;
        return place;
    }

    static bool IsFloor(Vector2 place) => ZoneManager.instance?.actualRoom?.IsPointWithinRoom(place) != false;

    /// <summary>Lets the grenade pass through whatever it is thrown from, such as the upper wall behind a hero.</summary>
    void IgnoreWhatItStartsIn(float distance)
    {
        int count = Physics.OverlapCircle(Position, 0, Solid, touched);
        ignoredColliders.AddRange(touched.AsSpan(0, count));
        if (!ignoredColliders.Exists(IsUpperWall)) return;
        count = Physics.RayCast(Position, currentDirection, distance, Layers.Wall, ahead);
        ignoredColliders.AddRange(ahead[..count].Select(it => it.Collider).Where(IsUpperWall)); // flies along the wall, but not beyond its end
    }

    static bool IsUpperWall(Collider it) => it.Object.Tag == "Wall";

    /// <summary>Tells whether a wall is ahead: then it is found also half a tile lower, since walls stand on the floor.</summary>
    bool FindWallAhead()
    {
        if (!FindWall(Position, out var upper) || !FindWall(Position + HalfHeight, out var lower)) return false;
        wallHitPoint = side == Direction4.Down ? upper : lower;
        return true;
    }

    bool FindWall(Vector2 from, out Vector2 point)
    {
        int count = Physics.RayCast(from, currentDirection, Math.Max(RaycastLength, speed * Time.Delta), Solid, ahead);
        int i = Array.FindIndex(ahead, 0, count, it => !ignoredColliders.Contains(it.Collider) && !IsLow(it.Object));
        point = i < 0 ? default : ahead[i].Point;
        return i >= 0;
    }

    static bool IsLow(SceneObject it) => it.GetAbove<RoomItem>() is { isLower: true };

    /// <summary>Lets the flight end before the wall, or go on up its face.</summary>
    void HitWall(float part, float height)
    {
        isWallHit = true;
        if (side == Direction4.Up)
        {
            start.X = end.X = Position.X; // flies on, straight up the face of the wall
            return;
        }
        var arc = AnimHelper.ParabolicLerp(default, default, height, part);
        var floorBelow = Position - arc + HalfHeight * (1 - part);
        end = (side == Direction4.Down ? wallHitPoint : floorBelow) - currentDirection * StopBeforeWall;
        start = (Position - arc - end * part) / (1 - part); // so that the new arc passes through the present place
        rotation *= -0.5f;
        if (side != Direction4.Down) LightFuse();
    }

    bool IsDeepInWall() => side == Direction4.Up && isWallHit && Position.Y - wallHitPoint.Y >= MaxInsideWallDistance;

    void LightFuse()
    {
        if (isStartBurn) return;
        isStartBurn = true;
        if (burnTime > LeastTimeForRing) ShowRing();
        After(burnTime, BlowUp);
    }

    void BlowUp()
    {
        StopRoutines(); // a fuse may end in flight
        rotation = 0;
        fuse.Active = false;
        ring?.Enabled = false;
        Explode();
    }

    void ShowRing()
    {
        if (ring == null)
        {
            ring = Object.AddRing(width: 0.05f, Sorting.EnemyBodies);
            ring.Order = UnderFeet;
            ring.Colour = RingColour;
            ring.Object.LocalScale = new(radius + HeroParts.FeetRadius);
        }
        ring.Object.Position = end;
        ring.Enabled = true;
    }
}
