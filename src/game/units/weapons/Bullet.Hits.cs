namespace LanternsBelow;

/// <summary>What stops a projectile, and what it does to whom it meets.</summary>
public partial class Bullet
{
    /// <summary>The height of the foot of a wall that is seen from the front. Shots fly at the height of a chest, and pass over it.</summary>
    const float WallFoot = 0.8f;

    /// <summary>How near somebody must stand to the point of a fast hit to be hit too.</summary>
    const float MinDistanceTreshold = 0.05f;

    protected static Collider[] found = new Collider[64];
    static RayHit[] met = new RayHit[32];

    /// <summary>Seconds in which hits have one sound: a charge of shot sounds like one blow, not like eight.</summary>
    const float SecondsBetweenSounds = 0.04f;

    static double lastHeard = double.NegativeInfinity;

    readonly List<Unit> hitUnits = [];

    public AudioClip[] wallSounds = [];

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (!TakesContact(other)) return;
        if (wall.Has(other.Object.Layer) && !IsDestroyInWall(Position, other)) return;
        if (ttlAfterCollision > 0) StartRoutine(HitLater(other));
        else OnCollision(other);
    }

    /// <summary>Ends in a wall that it touches, since it may have come in over its foot and rise into it now.</summary>
    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (TakesContact(other) && wall.Has(other.Object.Layer) && IsDestroyInWall(Position, other)) EndInWall(other);
    }

    protected virtual void EndInWall(Collider wall)
    {
        Sound(wallSounds);
        ShowHitVisuals(Position, false);
        Return();
    }

    bool TakesContact(Collider other) => isAlive && !isRaycasting && !isInstant && CanMeet(other);

    bool CanMeet(Collider other) => all.Has(other.Object.Layer) && !ignored.Contains(other.Object) && !IsHarmlessBody(other);

    /// <summary>Tells whether it flies on over a body. Many enemies are hit where they are seen, not at the feet that walls stop.</summary>
    static bool IsHarmlessBody(Collider other) => !other.IsTrigger && other.Object.GetAbove<Unit>() is { isHitAtFeet: false };

    protected static bool IsDestroyInWall(Vector2 place, Collider wallCollider) => place.Y >= wallCollider.Bounds.Min.Y + WallFoot;

    IEnumerator<Wait> HitLater(Collider other)
    {
        isAlive = false;
        yield return Wait.Seconds(ttlAfterCollision);
        OnCollision(other);
    }

    protected virtual void OnCollision(Collider other)
    {
        isAlive = false;
        if (!enemy.Has(other.Object.Layer)) other = WhoLeansOn(other);
        if (other.Object.GetAbove<Unit>() is { } unit) Hit(unit, other, Position);
        else Sound(wallSounds);
        ShowHitVisuals(Position, false);
        Return();
    }

    /// <summary>Finds somebody who stands right at a wall, and is hit before it is.</summary>
    Collider WhoLeansOn(Collider wall)
    {
        int count = Physics.OverlapCircle(Position, ProximityRadius, enemy, found);
        for (int i = 0; i < count; i++)
            if (CanMeet(found[i])) return found[i];
        return wall;
    }

    /// <summary>Where a fast one will end, if nobody moves; null for those that can be seen coming.</summary>
    public Vector2? ForeseenEnd => isRaycasting ? trajEnd : null;

    /// <summary>Ends a fast shot. Whoever it was meant for may have stepped aside: then it flies on. Or somebody else into its way.</summary>
    void Arrive()
    {
        float flown = Vector2.Distance(startPos, trajEnd), stop = FindStop();
        if (stop <= flown + ProximityRadius)
        {
            Position = startPos + Direction * stop;
            HitUnits();
            return;
        }
        float end = Math.Min(stop, flightDistance);
        if (end <= flown + ProximityRadius)
        {
            End();
            return;
        }
        trajEnd = startPos + Direction * end;
        totalTime = end / speed;
        currentTime = flown / end;
    }

    /// <summary>How far from its start the first thing is that a fast one cannot pass.</summary>
    float FindStop()
    {
        int count = Physics.RayCast(startPos, Direction, flightDistance, all, met);
        float nearest = float.PositiveInfinity;
        for (int i = 0; i < count && met[i].Distance < nearest; i++)
            if (CanMeet(met[i].Collider)) nearest = Math.Min(nearest, wall.Has(met[i].Object.Layer) ? WayIntoWall(met[i]) : met[i].Distance);
        return nearest;
    }

    /// <summary>How far it flies until a wall stops it: over the wall's foot, up to where it is high enough to meet it.</summary>
    float WayIntoWall(in RayHit hit)
    {
        if (IsDestroyInWall(hit.Point, hit.Collider)) return hit.Distance;
        var (bounds, way) = (hit.Collider.Bounds, Direction);
        if (way.Y <= 0) return float.PositiveInfinity;
        float distance = (bounds.Min.Y + WallFoot - startPos.Y) / way.Y, x = startPos.X + way.X * distance;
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
        if (hitUnits.Count == 0) Sound(wallSounds);
        ShowHitVisuals(Position, hitUnits.Count > 0);
        Return();
    }

    /// <summary>Hurts a unit. Enemies take only what is meant for their race, or for all.</summary>
    protected virtual void Hit(Unit target, Collider collider, Vector2 hitPoint)
    {
        if (IsHarmlessBody(collider)) return;
        Sound(target.Get<UnitSFX>()?.woundSounds);
        float weight = 0;
        foreach (var damage in allDamage)
            if (target.SetDamage(damage, this, hitPoint)) weight += damage.value;
        target.Stagger(Direction, weight);
        if (target.type == UnitType.Enemy && enemy.Has(Layers.Enemy)) UICursorView.Instance?.ShowHit();
        foreach (var slot in specialEffects)
        {
            var effect = slot.effectFactory.GetEffect(divider);
            if (effect is Push push)
            {
                push.vector = Direction;
                push.useVector = true;
                float distance = Vector2.Distance(startPos, hitPoint);
                push.distanceCoef = push.value < 0 ? distance : 1 - Math.Clamp(distance / flightDistance, 0, 1); // whoever is pulled lands before the gun
            }
            target.SetEffect(effect!, hitPoint);
        }
    }

    void Sound(AudioClip[]? clips)
    {
        if (Time.Now - lastHeard < SecondsBetweenSounds) return;
        lastHeard = Time.Now;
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
