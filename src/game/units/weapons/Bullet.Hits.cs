namespace LanternsBelow;

/// <summary>What stops a projectile, and what it does to the units that it hits.</summary>
public partial class Bullet
{
    /// <summary>Shots fly at the height of a chest: they pass over so many tiles at the lower edge of a wall before they meet it.</summary>
    const float WallFoot = 0.8f;
    const float MinDistanceTreshold = 0.05f; // a fast shot hits all units that are within so many tiles of its end

    /// <summary>Seconds in which all hits make only one sound, as when the pellets of a shotgun hit together.</summary>
    const float SecondsBetweenSounds = 0.04f;

    public AudioClip[] wallSounds = []; // when it hits no unit

    protected static readonly Collider[] touched = new Collider[64]; // the last answer of a query
    static readonly RayHit[] rayHits = new RayHit[32]; // the same for rays
    static double lastSoundTime = double.NegativeInfinity;

    readonly List<Unit> hitUnits = []; // by a fast shot at its end: each is hurt once, though it may have several colliders

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (!TakesContact(other)) return;
        bool isOverWallFoot = wall.Has(other.Object.Layer) && !IsDestroyInWall(Position, other);
        if (isOverWallFoot) return;
        isAlive = false;
        if (ttlAfterCollision > 0) After(ttlAfterCollision, () => OnCollision(other));
        else OnCollision(other);
    }

    /// <summary>Stops a projectile that has passed over the lower edge of a wall and now meets the rest of it.</summary>
    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (TakesContact(other) && wall.Has(other.Object.Layer) && IsDestroyInWall(Position, other)) EndInWall(other);
    }

    protected virtual void EndInWall(Collider wall)
    {
        PlaySound(wallSounds);
        End();
    }

    /// <summary>Whether a contact counts: only slow shots hit by contact.</summary>
    bool TakesContact(Collider other) => isAlive && !isRaycasting && !isInstant && CanMeet(other);

    /// <summary>Whether a collider can stop this projectile.</summary>
    bool CanMeet(Collider other) => all.Has(other.Object.Layer) && !ignored.Contains(other.Object) && !IsOnlyFeet(other);

    /// <summary>Tells whether a collider is only the feet of a unit that is hit higher up. Projectiles ignore it.</summary>
    static bool IsOnlyFeet(Collider other) => !other.IsTrigger && other.Object.GetAbove<Unit>() is { isHitAtFeet: false };

    /// <summary>Tells whether a shot at a place is so far over a wall that it meets it.</summary>
    protected static bool IsDestroyInWall(Vector2 place, Collider wallCollider) => place.Y >= wallCollider.Bounds.Min.Y + WallFoot;

    /// <summary>Ends a slow shot that has touched something, and hurts it if it is a unit.</summary>
    protected virtual void OnCollision(Collider other)
    {
        if (!enemy.Has(other.Object.Layer)) other = FindTargetBeside(other);
        if (other.Object.GetAbove<Unit>() is { } unit) Hit(unit, other, Position);
        else PlaySound(wallSounds);
        End();
    }

    /// <summary>Returns a target beside an obstacle, which is hit instead of it. Without one, returns the obstacle.</summary>
    Collider FindTargetBeside(Collider obstacle)
    {
        int count = Physics.OverlapCircle(Position, ProximityRadius, enemy, touched);
        return Array.Find(touched[..count], CanMeet) ?? obstacle;
    }

    /// <summary>Where a fast shot will end if no unit moves; null for a slow one.</summary>
    public Vector2? ExpectedEnd => isRaycasting ? trajEnd : null;

    /// <summary>Ends a fast shot where it was expected to. But units may have moved since the start: then it flies on, or hits another one earlier.</summary>
    void Arrive()
    {
        // all distances are from the start
        float flownDistance = Vector2.Distance(startPos, trajEnd);
        float stopDistance = FindStop();
        bool isStopped = stopDistance <= flownDistance + ProximityRadius; // by something here, or that has come into the way
        if (isStopped)
        {
            Position = startPos + Direction * stopDistance;
            HitUnits();
            return;
        }
        float endDistance = Math.Min(stopDistance, flightDistance);
        bool isRangeOver = endDistance <= flownDistance + ProximityRadius;
        if (isRangeOver)
        {
            End();
            return;
        }
        // what was here has gone: the shot flies on
        trajEnd = startPos + Direction * endDistance;
        totalTime = endDistance / speed;
        flownPart = flownDistance / endDistance;
    }

    /// <summary>Returns the distance from the start to the first thing that stops a fast shot.</summary>
    float FindStop()
    {
        int count = Physics.RayCast(startPos, Direction, flightDistance, all, rayHits);
        float nearest = float.PositiveInfinity;
        // the hits come in the order of their distance, but a wall may stop the shot further away than where the ray meets it
        foreach (var hit in rayHits.AsSpan(0, count))
        {
            if (hit.Distance >= nearest) break;
            if (!CanMeet(hit.Collider)) continue;
            float distance = wall.Has(hit.Object.Layer) ? DistanceIntoWall(hit) : hit.Distance;
            nearest = Math.Min(nearest, distance);
        }
        return nearest;
    }

    /// <summary>Returns the distance at which a wall stops the shot, which passes over its lower edge.</summary>
    float DistanceIntoWall(in RayHit hit)
    {
        if (IsDestroyInWall(hit.Point, hit.Collider)) return hit.Distance; // it comes from the side or from above, and meets the wall higher up
        if (Direction.Y <= 0) return float.PositiveInfinity; // it stays over the lower edge
        // it flies up the picture: finds where it has passed the lower edge, and whether the wall is still under it there
        var bounds = hit.Collider.Bounds;
        float distance = (bounds.Min.Y + WallFoot - startPos.Y) / Direction.Y;
        float x = startPos.X + Direction.X * distance;
        bool isOverWall = x >= bounds.Min.X && x <= bounds.Max.X;
        return isOverWall ? distance : float.PositiveInfinity;
    }

    /// <summary>Ends a fast shot, and hurts all units at its end.</summary>
    protected virtual void HitUnits()
    {
        isAlive = false;
        hitUnits.Clear();
        int count = Physics.OverlapCircle(Position, MinDistanceTreshold, all, touched);
        for (int i = 0; i < count; i++)
        {
            var collider = touched[i];
            if (!CanMeet(collider) || collider.Object.GetAbove<Unit>() is not { } unit || hitUnits.Contains(unit)) continue;
            hitUnits.Add(unit);
            Hit(unit, collider, Position);
        }
        if (hitUnits.Count == 0) PlaySound(wallSounds);
        ShowHitVisuals(Position, isTrueHit: hitUnits.Count > 0);
        Return();
    }

    /// <summary>Hurts a unit, except with damage that is meant for other races of enemies.</summary>
    protected virtual void Hit(Unit target, Collider collider, Vector2 hitPoint)
    {
        if (IsOnlyFeet(collider)) return;
        PlaySound(target.Get<UnitSFX>()?.woundSounds);
        float totalDamage = 0;
        foreach (var damage in allDamage)
            if (target.SetDamage(damage, this, hitPoint)) totalDamage += damage.value;
        target.Stagger(Direction, totalDamage);
        bool isByHero = enemy.Has(Layers.Enemy);
        if (isByHero && target.type == UnitType.Enemy) UICursorView.Instance?.ShowHit();
        foreach (var container in specialEffects)
        {
            var effect = container.effectFactory.GetEffect(divider);
            if (effect is Push push) AimPush(push, hitPoint);
            target.SetEffect(effect!, hitPoint);
        }
    }

    /// <summary>Lets a push act in the direction of the shot, and weaker after a long flight. A negative one pulls the unit as far as the gun.</summary>
    void AimPush(Push push, Vector2 hitPoint)
    {
        float distance = Vector2.Distance(startPos, hitPoint);
        bool isPull = push.value < 0;
        push.vector = Direction;
        push.useVector = true;
        push.distanceCoef = isPull ? distance : 1 - Math.Clamp(distance / flightDistance, 0, 1);
    }

    void PlaySound(AudioClip[]? clips)
    {
        if (Time.Now - lastSoundTime < SecondsBetweenSounds) return;
        lastSoundTime = Time.Now;
        SoundManager.PlayAt(clips, Position);
    }

    /// <param name="isTrueHit">whether a unit was hit; subclasses may show that differently</param>
    protected virtual void ShowHitVisuals(Vector2 hitPoint, bool isTrueHit)
    {
        if (impactAnimation == null || ZoneManager.instance is not { } zone) return;
        var impact = zone.pool.GetObject(impactAnimation);
        if (zone.actualRoom is { } room) impact.SetParent(room.Object);
        impact.Position = hitPoint;
        impact.LocalRotation = Object.LocalRotation;
    }
}
