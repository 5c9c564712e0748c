namespace LanternsBelow;

/// <summary>
/// A thing that is thrown and explodes. It flies from the hand to the floor: to the left or right in an arc, and up or down the screen in a straight line. If
/// it meets a wall, it falls to the floor there. At the upper wall, whose face is seen, it first flies on up the face, and then drops to the foot of the wall.
/// </summary>
public sealed class GrenadeProp : ExplosiveItem, IThrowable
{
    // the flight
    const float ThrowTime = 0.6f; // seconds, unless the thrower says another
    const float ParabolicHeight = 0.5f; // of the arc in tiles, unless the thrower says another
    const float BaseRotation = -720; // degrees a second
    static readonly Vector2 HandToFloor = new(0, -0.5f);

    // a wall in its way
    static readonly Layer Solid = Layers.Wall | Layers.Border | Layers.Item;
    const float RaycastLength = 0.15f; // tiles ahead in which a wall is looked for, at least
    const float StopBeforeWall = 0.2f; // tiles
    const float MaxInsideWallDistance = 0.8f; // tiles up the face of the upper wall
    const float BounceTime = 0.4f; // seconds in which it drops from there
    const float MaxXAfterBounce = 0.5f; // tiles by which it drops to one side
    const float SlideSpeed = 3; // tiles a second, from a place in a wall to the floor

    // the fuse
    const float LeastTimeForRing = 0.35f; // a fuse that burns for fewer seconds shows no ring
    const float TtlAfterExplosion = 3; // seconds
    const int UnderFeet = 10000; // sorting order
    static readonly Colour RingColour = new(1.5f, 0.55f, 0.3f, 0.75f);

    public SceneObject sprite = null!; // the picture, which turns in flight
    public SceneObject fuse = null!;
    public float burnTime = 2; // seconds
    public bool warnsInFlight; // whether the ring is shown from the throw on, where the grenade will land
    public AudioClip[] landSounds = AudioClip.LoadTakes("effects/clank");

    Vector2 start, end; // of the flight, without its arc
    Vector2 currentDirection;
    Direction4 side; // the nearest of the four main directions
    float speed; // tiles a second
    float rotation; // degrees a second

    bool isWallHit;
    Vector2 wallHitPoint;
    readonly List<Collider> ignoredColliders = []; // what it passes through
    readonly Collider[] touched = new Collider[20];
    readonly RayHit[] hits = new RayHit[20];

    bool isStartBurn; // whether the fuse burns
    Line? ring;

    /// <summary>Whether a ring on the floor shows how far the explosion will reach.</summary>
    public bool isAboutToExplode => ring is { Enabled: true };

    public Vector2 landing => end;

    /// <param name="time">seconds of the flight; 0 for the usual ones</param>
    /// <param name="pbHeight">the height of the arc in tiles; 0 for the usual one</param>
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
        ring?.Enabled = false; // the grenade comes out of a pool, and may have been thrown before
        rotation = side == Direction4.Left ? -BaseRotation : BaseRotation;
        fuse.Active = true;
        start = Position;
        end = Position + direction * distance + HandToFloor;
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
            if (!isWallHit && FindWallAhead() is { } wall) HitWall(wall, part, height);
            yield return Wait.Frame;
        }
        LightFuse();
        if (burnTime > 0.1f) SoundManager.PlayAt(landSounds, Position);
        if (side == Direction4.Up && isWallHit) yield return DropFromWall();
        start = end;
        end = FindFloor(start);
        if (end != start) yield return Move(Vector2.Distance(start, end) / SlideSpeed);
        rotation = 0;
        Position = end;
    }

    Wait Move(float seconds) => Wait.During(seconds, part => Position = Vector2.Lerp(start, end, part));

    /// <summary>Drops from the face of a wall to its foot, a little to one side.</summary>
    Wait DropFromWall()
    {
        rotation *= -0.5f;
        float aside = Rng.Real(-MaxXAfterBounce, MaxXAfterBounce);
        start = Position;
        end = new Vector2(Position.X + aside, wallHitPoint.Y) + HandToFloor;
        if (!IsFloor(end)) end.X -= 2 * aside; // to the other side, since there is a side wall
        return Move(BounceTime);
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
        // the upper wall may have several parts: it flies along all of them, up to the side wall
        count = Physics.RayCast(Position, currentDirection, distance, Layers.Wall, hits);
        ignoredColliders.AddRange(hits[..count].Select(it => it.Collider).Where(IsUpperWall));
    }

    static bool IsUpperWall(Collider it) => it.Object.Tag == "Wall";

    /// <summary>Finds where the flight meets a wall. The wall must be ahead of the grenade and also of the place on the floor below it.</summary>
    Vector2? FindWallAhead()
    {
        if (FindWall(Position) is not { } atHand || FindWall(Position + HandToFloor) is not { } atFloor) return null;
        return side == Direction4.Down ? atHand : atFloor;
    }

    Vector2? FindWall(Vector2 from)
    {
        int count = Physics.RayCast(from, currentDirection, Math.Max(RaycastLength, speed * Time.Delta), Solid, hits);
        int i = Array.FindIndex(hits, 0, count, it => !ignoredColliders.Contains(it.Collider) && !IsLow(it.Object));
        return i < 0 ? null : hits[i].Point;
    }

    static bool IsLow(SceneObject it) => it.GetAbove<RoomItem>() is { isLower: true };

    /// <summary>Lets the flight end before the wall, or go on up its face.</summary>
    /// <param name="part">how much of the flight is over, from 0 to 1</param>
    void HitWall(Vector2 wall, float part, float height)
    {
        isWallHit = true;
        wallHitPoint = wall;
        if (side == Direction4.Up)
        {
            start.X = end.X = Position.X; // straight up the face of the wall
            return;
        }
        var withoutArc = Position - AnimHelper.ParabolicLerp(default, default, height, part);
        var floorBelow = withoutArc + HandToFloor * (1 - part); // the part of the way down that is left
        end = (side == Direction4.Down ? wall : floorBelow) - currentDirection * StopBeforeWall;
        start = (withoutArc - end * part) / (1 - part); // chosen so that a straight line from there to the new end passes the present place now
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
