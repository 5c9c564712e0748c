namespace LanternsBelow;

/// <summary>What stops a projectile, and what it does to the units that it hits.</summary>
public partial class Bullet
{
    const float WallFoot = 0.8f; // tiles at the lower edge of a wall over which shots fly, since they fly at the height of a chest
    const float MinDistanceTreshold = 0.05f; // a fast shot hits all units that are within so many tiles of its end

    /// <summary>Seconds in which all hits make only one sound, as when the pellets of a shotgun hit together.</summary>
    const float SecondsBetweenSounds = 0.04f;

    protected static readonly Collider[] found = new Collider[64];
    static readonly RayHit[] met = new RayHit[32];

    static double lastSoundTime = double.NegativeInfinity;

    readonly List<Unit> hitUnits = [];

    public AudioClip[] wallSounds = [];

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (!TakesContact(other)) return;
        if (wall.Has(other.Object.Layer) && !IsDestroyInWall(Position, other)) return;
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

    bool TakesContact(Collider other) => isAlive && !isRaycasting && !isInstant && CanMeet(other);

    bool CanMeet(Collider other) => all.Has(other.Object.Layer) && !ignored.Contains(other.Object) && !IsOnlyFeet(other);

    /// <summary>Tells whether a collider is only the feet of a unit that is hit higher up. Projectiles ignore it.</summary>
    static bool IsOnlyFeet(Collider other) => !other.IsTrigger && other.Object.GetAbove<Unit>() is { isHitAtFeet: false };

    protected static bool IsDestroyInWall(Vector2 place, Collider wallCollider) => place.Y >= wallCollider.Bounds.Min.Y + WallFoot;

    protected virtual void OnCollision(Collider other)
    {
        if (!enemy.Has(other.Object.Layer)) other = FindTargetBeside(other);
        if (other.Object.GetAbove<Unit>() is { } unit) Hit(unit, other, Position);
        else PlaySound(wallSounds);
        End();
    }

    /// <summary>Returns a target beside the wall, which is hit instead of it. Without one, returns the wall.</summary>
    Collider FindTargetBeside(Collider wall)
    {
        int count = Physics.OverlapCircle(Position, ProximityRadius, enemy, found);
        for (int i = 0; i < count; i++)
            if (CanMeet(found[i])) return found[i];
        return wall;
    }

    /// <summary>Where a fast shot will end if no unit moves; null for a slow one.</summary>
    public Vector2? ExpectedEnd => isRaycasting ? trajEnd : null;

    /// <summary>Ends a fast shot where it was expected to. But units may have moved since the start: then it flies on, or hits another one earlier.</summary>
    void Arrive()
    {
        float flown = Vector2.Distance(startPos, trajEnd);
        float stop = FindStop();
        if (stop <= flown + ProximityRadius) // something is here, or has come into the way
        {
            Position = startPos + Direction * stop;
            HitUnits();
            return;
        }
        float end = Math.Min(stop, flightDistance);
        if (end <= flown + ProximityRadius) // nothing is here, but its range is over
        {
            End();
            return;
        }
        // what was here has gone: the shot flies on
        trajEnd = startPos + Direction * end;
        totalTime = end / speed;
        flownPart = flown / end;
    }

    /// <summary>Returns the distance from the start to the first thing that stops a fast shot.</summary>
    float FindStop()
    {
        int count = Physics.RayCast(startPos, Direction, flightDistance, all, met);
        float nearest = float.PositiveInfinity;
        // the hits come in the order of their distance, but a wall may stop the shot further away than where the ray meets it
        foreach (var hit in met.AsSpan(0, count))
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
        return x >= bounds.Min.X && x <= bounds.Max.X ? distance : float.PositiveInfinity;
    }

    protected virtual void HitUnits()
    {
        isAlive = false;
        hitUnits.Clear();
        int count = Physics.OverlapCircle(Position, MinDistanceTreshold, all, found);
        for (int i = 0; i < count; i++)
        {
            if (!CanMeet(found[i]) || found[i].Object.GetAbove<Unit>() is not { } unit || hitUnits.Contains(unit)) continue;
            hitUnits.Add(unit);
            Hit(unit, found[i], Position);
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
        float harm = 0;
        foreach (var damage in allDamage)
            if (target.SetDamage(damage, this, hitPoint)) harm += damage.value;
        target.Stagger(Direction, harm);
        if (target.type == UnitType.Enemy && enemy.Has(Layers.Enemy)) UICursorView.Instance?.ShowHit();
        foreach (var slot in specialEffects)
        {
            var effect = slot.effectFactory.GetEffect(divider);
            if (effect is Push push)
            {
                push.vector = Direction;
                push.useVector = true;
                float distance = Vector2.Distance(startPos, hitPoint);
                push.distanceCoef = push.value < 0 ? distance : 1 - Math.Clamp(distance / flightDistance, 0, 1); // a pull ends at the gun
            }
            target.SetEffect(effect!, hitPoint);
        }
    }

    void PlaySound(AudioClip[]? clips)
    {
        if (Time.Now - lastSoundTime < SecondsBetweenSounds) return;
        lastSoundTime = Time.Now;
        SoundManager.PlayAt(clips, Position);
    }

    protected virtual void ShowHitVisuals(Vector2 hitPoint, bool isTrueHit)
    {
        if (impactAnimation == null || ZoneManager.instance is not { } zone) return;
        var impact = zone.pool.GetObject(impactAnimation);
        if (zone.actualRoom is { } room) impact.SetParent(room.Object);
        impact.Position = hitPoint;
        impact.LocalRotation = Object.LocalRotation;
    }
}
