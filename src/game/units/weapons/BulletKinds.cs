namespace LanternsBelow;

/// <summary>Turns to the hero when it is launched, if it is slow enough to be dodged.</summary>
public sealed class TargetTrackingBullet : Bullet
{
    protected override void ModifyStartAngle()
    {
        if (PlayerManager.instancePlayer is { } player) Object.LocalRotation = AngleHelper.Vector2EulerZ(player.Center + UnitParts.Chest - Position);
    }
}

/// <summary>Leaves a trail, which begins anew with each flight.</summary>
public sealed class TrailBullet : Bullet
{
    public Trail trail = null!;

    protected override void SwitchedOn() => trail.Clear();
}

/// <summary>A shot whose tail appears a little later.</summary>
public sealed class LumpBullet : Bullet
{
    public float tailDelay;

    protected override void SwitchedOn()
    {
        if (tailDelay > 0 && Object.Find("Tail")?.Get<SpriteRenderer>() is { } tail) StartRoutine(ShowTail(tail));
    }

    IEnumerator<Wait> ShowTail(SpriteRenderer tail)
    {
        tail.Enabled = false;
        yield return Wait.Seconds(tailDelay);
        tail.Enabled = true;
    }
}

/// <summary>Turns into several projectiles at once, and is gone.</summary>
public abstract class SpawnerBullet : Bullet
{
    public Template bulletTemplate = null!;
    public int bulletCount;

    public sealed override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null,
        int divider = 1, float ttlAfterCollision = 0)
    {
        float flight = maxFlightDistance != 0 ? maxFlightDistance : shotRange;
        for (int i = 0; i < Pieces; i++)
        {
            var (angle, ahead) = Place(i);
            Bullet.Launch(bulletTemplate, Position + AngleHelper.DegreeToVector(angle) * ahead, angle).Initialize(speed, flight, damage, specialEffects, Share(divider));
        }
        Return();
    }

    protected virtual int Pieces => bulletCount;

    /// <summary>How many parts the damage is divided into.</summary>
    protected virtual int Share(int divider) => divider * bulletCount;

    protected abstract (float Angle, float Ahead) Place(int i);
}

/// <summary>Shoots an even fan, from the way it points to the left. It has two edges at least.</summary>
public sealed class MultiBullet : SpawnerBullet
{
    public float dispersionRange;

    protected override int Pieces => Math.Max(2, bulletCount);

    protected override int Share(int divider) => bulletCount;

    protected override (float, float) Place(int i) => (Object.LocalRotation + dispersionRange * i / (Pieces - 1), 0);
}

/// <summary>Shoots a ring, not quite round.</summary>
public sealed class CircleSpawnBullet : SpawnerBullet
{
    public float radius, startingAngle;

    protected override (float, float) Place(int i) => (startingAngle + i * (360 / bulletCount), radius + Rng.Real(-0.25f, 0.25f));
}

/// <summary>A burst of fire or current: it does not fly, but reaches everybody in its shape at once.</summary>
public sealed class FlamethrowerFlame : Bullet
{
    /// <summary>Half the width of the burnt way, which is as long as the weapon reaches.</summary>
    public float radius = 0.4f;

    const float DrawnLength = 2;

    readonly List<Unit> burnt = [];

    public override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1, float ttlAfterCollision = 0)
    {
        (allDamage, isInstant) = (damage ?? allDamage, true);
        Object.LocalScale = new(shotRange / DrawnLength, 1);
        burnt.Clear();
        int count = Physics.OverlapCapsule(Position + Direction * radius, Position + Direction * (shotRange - radius), radius, enemy, found);
        for (int i = 0; i < count; i++)
            if (found[i].Object.GetAbove<Unit>() is { } unit && !burnt.Contains(unit)) burnt.Add(unit);
        foreach (var unit in burnt)
        {
            unit.SetEffects(specialEffects ?? [], Position);
            foreach (var it in allDamage) unit.SetDamage(it, unit.Position); // last, since the wound is shown where the last hit was
        }
    }

    protected override void Wake()
    {
        base.Wake();
        Get<ClipPlayer>()!.Finished = Return;
    }

    protected override void SwitchedOn() => Get<ClipPlayer>()!.Restart();
}

/// <summary>Explodes where it hits something, or where its way ends.</summary>
public sealed class RocketBullet : Bullet
{
    public override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1, float ttlAfterCollision = 0)
    {
        base.Initialize(speed, shotRange, damage, specialEffects, divider, ttlAfterCollision);
        var explosion = Get<ExplosionComponent>()!;
        (explosion.allDamage, explosion.specialEffects) = (allDamage, this.specialEffects);
    }

    protected override void Hit(Unit target, Collider collider, Vector2 hitPoint) { }

    protected override void ShowHitVisuals(Vector2 hitPoint, bool isTrueHit)
    {
        CameraManager.Instance?.Shake(1, 0.2f);
        Get<ExplosionComponent>()!.Explode();
    }
}

/// <summary>A shell that goes up out of sight and comes down near the hero. Its shadow says where.</summary>
public sealed class FallingBullet : Bullet
{
    const float VerticalOffset = 15;

    /// <summary>The picture that goes up, the one that comes down at the same time, and the mark on the floor that grows meanwhile.</summary>
    public SpriteRenderer rising = null!, falling = null!, shadow = null!;
    public float timeToReachCeilng = 0.5f, timeToFall = 1.2f, radiusMultiplier = 1.5f;

    /// <summary>What lies there for a while afterwards.</summary>
    public Template? remains;
    public float remainsTime = 6;

    Vector2 launch, landing;
    float time;
    bool isInRoom;

    public override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1, float ttlAfterCollision = 0)
    {
        var explosion = Get<ExplosionComponent>()!;
        (explosion.allDamage, explosion.specialEffects) = (damage ?? explosion.allDamage, specialEffects ?? explosion.specialEffects);
        launch = Position;
        var target = PlayerManager.instancePlayer is { } hero ? hero.Center + Rng.Real(0, timeToFall) * hero.body.Velocity : Position; // somewhere on his way
        landing = target + Rng.InsideCircle() * radiusMultiplier;
        isInRoom = ZoneManager.instance!.actualRoom!.IsPointWithinRoom(landing);
        isAlive = true;
        isInstant = true;
        time = 0;
        Object.LocalRotation = 0;
        Position = landing;
        Show();
    }

    protected override void Frame()
    {
        base.Frame();
        if (!isAlive) return;
        time += Time.Delta;
        Show();
        if (time < timeToFall) return;
        CameraManager.Instance?.Shake(1, 0.2f);
        Get<ExplosionComponent>()!.Explode();
        if (isInRoom) remains?.Instantiate(landing, parent: ZoneManager.instance!.actualRoom!.Object).DestroyAfter(remainsTime);
        Return();
    }

    void Show()
    {
        float up = time / timeToReachCeilng, down = Math.Min(1, time / timeToFall);
        rising.Enabled = up < 1;
        rising.Object.Position = launch + new Vector2(0, VerticalOffset * up);
        falling.Object.Position = landing + new Vector2(0, VerticalOffset * (1 - down));
        shadow.Object.LocalScale = new(down);
        Get<DangerRing>()!.ripeness = isInRoom ? down : 1;
    }
}
