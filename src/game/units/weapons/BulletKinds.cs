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

/// <summary>Its tail appears a little later.</summary>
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

    public sealed override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1, float ttlAfterCollision = 0)
    {
        float flight = maxFlightDistance != 0 ? maxFlightDistance : shotRange;
        for (int i = 0; i < bulletCount; i++)
        {
            var (angle, ahead) = Place(i);
            RangedWeapon.Launch(bulletTemplate, Position + AngleHelper.DegreeToVector(angle) * ahead, angle).Initialize(speed, flight, damage, specialEffects, divider * bulletCount);
        }
        Return();
    }

    protected abstract (float Angle, float Ahead) Place(int i);
}

/// <summary>An even fan, from the way it points to the left.</summary>
public sealed class MultiBullet : SpawnerBullet
{
    public float dispersionRange;

    protected override (float, float) Place(int i) => (Object.LocalRotation + dispersionRange * i / Math.Max(1, bulletCount - 1), 0);
}

/// <summary>A ring, not quite round.</summary>
public sealed class CircleSpawnBullet : SpawnerBullet
{
    public float radius, startingAngle;

    protected override (float, float) Place(int i) => (startingAngle + i * (360 / bulletCount), radius + Rng.Real(-0.25f, 0.25f));
}

/// <summary>A burst of fire or current: it does not fly, but reaches everybody in its shape at once.</summary>
public sealed class FlamethrowerFlame : Bullet
{
    /// <summary>The burnt way, from the muzzle, and half its width.</summary>
    public float length = 2, radius = 0.4f, lifetime = 0.4f;

    readonly List<Unit> burnt = [];

    public override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1, float ttlAfterCollision = 0)
    {
        (allDamage, isInstant) = (damage ?? allDamage, true);
        burnt.Clear();
        int count = Physics.OverlapCapsule(Position + Direction * radius, Position + Direction * (length - radius), radius, enemy, found);
        for (int i = 0; i < count; i++)
            if (found[i].Object.GetAbove<Unit>() is { } unit && !burnt.Contains(unit)) burnt.Add(unit);
        foreach (var unit in burnt)
        {
            foreach (var it in allDamage) unit.SetDamage(it, unit.Position);
            foreach (var slot in specialEffects ?? []) unit.SetEffect(slot.effectFactory.GetEffect()!, Position);
        }
        StartRoutine(BurnOut());
    }

    IEnumerator<Wait> BurnOut()
    {
        yield return Wait.Seconds(lifetime);
        Return();
    }
}

/// <summary>A thrown knife. The weapon's numbers lie with it, as it is what the hero carries.</summary>
public class ThiefKnife : Bullet
{
    public RangedWeaponParams rangedWeaponSettings = new();
    public bool rotate;
    public float rotationSpeed = 500;

    SceneObject? blade;

    protected override void FirstFrame() => blade = Object.Find("Sprite");

    protected override void Frame()
    {
        if (rotate && isAlive) blade?.LocalRotation += rotationSpeed * Time.Delta;
        base.Frame();
    }
}
