namespace LanternsBelow;

/// <summary>A shot that turns to the hero when it is launched, unless it is a fast one.</summary>
public sealed class TargetTrackingBullet : Bullet
{
    protected override void ModifyStartAngle()
    {
        if (PlayerManager.instancePlayer is { } player) Object.LocalRotation = AngleHelper.Vector2EulerZ(player.Center + UnitParts.Chest - Position);
    }
}

/// <summary>A shot with a trail. The trail is cleared at each launch, since the object comes out of a pool.</summary>
public sealed class TrailBullet : Bullet
{
    public Trail trail = null!;

    protected override void SwitchedOn() => trail.Clear();
}

/// <summary>A shot whose tail appears a little later.</summary>
public sealed class LumpBullet : Bullet
{
    public float tailDelay; // seconds

    protected override void SwitchedOn()
    {
        if (tailDelay <= 0 || Object.Find("Tail")?.Get<SpriteRenderer>() is not { } tail) return;
        tail.Enabled = false;
        After(tailDelay, () => tail.Enabled = true);
    }
}

/// <summary>A shot that launches several others in its place, and vanishes.</summary>
public abstract class SpawnerBullet : Bullet
{
    public Template bulletTemplate = null!;
    public int bulletCount; // how many it launches

    public sealed override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null,
        int divider = 1, float ttlAfterCollision = 0)
    {
        float flight = maxFlightDistance != 0 ? maxFlightDistance : shotRange;
        for (int i = 0; i < BulletsToLaunch; i++)
        {
            var (angle, distance) = Place(i);
            var bullet = Bullet.Launch(bulletTemplate, Position + AngleHelper.DegreeToVector(angle) * distance, angle);
            bullet.Initialize(speed, flight, damage, specialEffects, Share(divider));
        }
        Return();
    }

    protected virtual int BulletsToLaunch => bulletCount;

    /// <summary>The number of projectiles that share the special effects.</summary>
    protected virtual int Share(int divider) => divider * bulletCount;

    /// <summary>Returns in which direction one of the projectiles flies, and at how many tiles from here it begins.</summary>
    protected abstract (float Angle, float Distance) Place(int i);
}

/// <summary>Launches an even fan of at least two projectiles, from its own direction to the left.</summary>
public sealed class MultiBullet : SpawnerBullet
{
    public float dispersionRange; // degrees from the first to the last

    protected override int BulletsToLaunch => Math.Max(2, bulletCount);

    protected override int Share(int divider) => bulletCount; // a fan is always alone: no other projectile is launched with it

    protected override (float, float) Place(int i) => (Object.LocalRotation + dispersionRange * i / (BulletsToLaunch - 1), 0);
}

/// <summary>Launches a ring of projectiles at slightly different distances. Each has the full damage, so several may hurt the same unit.</summary>
public sealed class CircleSpawnBullet : SpawnerBullet
{
    public float radius; // tiles
    public float startingAngle; // degrees, of the first

    protected override (float, float) Place(int i) => (startingAngle + i * (360 / bulletCount), radius + Rng.Real(-0.25f, 0.25f));
}

/// <summary>A shot that explodes when it hits something, without the bonus from the hero's items. At the end of its range it just vanishes.</summary>
public sealed class RocketBullet : Bullet
{
    protected override void OnCollision(Collider other)
    {
        isAlive = false;
        var explosion = Get<ExplosionComponent>()!;
        explosion.allDamage = [allDamage[0]]; // the weapon's own; the others come from the hero's items
        ShowHitVisuals(Position, isTrueHit: false);
        CameraManager.Instance?.Shake(1, time: 0.2f);
        explosion.Explode();
        Return();
    }

    protected override void EndInWall(Collider wall) => OnCollision(wall);
}
