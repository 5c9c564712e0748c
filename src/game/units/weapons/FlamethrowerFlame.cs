namespace LanternsBelow;

/// <summary>A jet of fire or current. It does not fly, but hits all units in its area at once.</summary>
public sealed class FlamethrowerFlame : Bullet
{
    public float radius = 0.4f; // half the width of the area, in tiles; the area is as long as the weapon's range

    /// <summary>The unit out of whose weapon it comes. The flame follows the muzzle for as long as it is seen.</summary>
    public SpriteRenderer? shooter;

    const float DrawnLength = 2; // tiles, of its picture

    readonly List<Unit> unitsInArea = [];

    public override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1,
        float ttlAfterCollision = 0)
    {
        allDamage = damage ?? allDamage;
        isInstant = true;
        Object.LocalScale = new(shotRange / DrawnLength, 1);
        unitsInArea.Clear();
        int count = Physics.OverlapCapsule(Position + Direction * radius, Position + Direction * (shotRange - radius), radius, enemy, touched);
        for (int i = 0; i < count; i++)
            if (touched[i].Object.GetAbove<Unit>() is { } unit && !unitsInArea.Contains(unit)) unitsInArea.Add(unit);
        foreach (var unit in unitsInArea)
        {
            unit.SetEffects(specialEffects ?? [], this);
            foreach (var it in allDamage) unit.SetDamage(it, this, unit.Position); // after the effects, or the wound would be shown at the muzzle
        }
    }

    protected override void Wake()
    {
        base.Wake();
        Get<ClipPlayer>()!.Finished = Return;
    }

    protected override void SwitchedOn() => Get<ClipPlayer>()!.Restart();

    protected override void LateFrame()
    {
        if (shooter.Exists() && GunFire.FindMuzzle(shooter) is { } muzzle) Position = muzzle;
    }
}
