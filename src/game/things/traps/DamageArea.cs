namespace LanternsBelow;

/// <summary>An area that hurts the units in it: at once, then once a second, counted for each unit.</summary>
public sealed class DamageArea : Component
{
    const float DamageDelay = 1; // seconds

    public EffectContainer[] effects = [];
    public Layer damageMask = Layers.Player | Layers.Enemy;
    public bool disabledByShield; // whether a raised shield keeps the damage off
    public bool isTrap; // whether it spares heroes who are immune to traps

    readonly Dictionary<Unit, double> hurtAgainAt = new(30);

    public void SetDamageToUnit(Unit unit)
    {
        bool isShielded = disabledByShield && unit.Object.GetBelow<Shield>() is { isActive: true };
        bool isImmune = isTrap && unit is UnitPlayer && Trap.IsPlayerInvulnerable();
        if (unit.isDead || isShielded || isImmune) return;
        if (hurtAgainAt.TryGetValue(unit, out double nextAt) && Time.Now < nextAt) return;
        hurtAgainAt[unit] = Time.Now + DamageDelay;
        unit.SetEffects(effects, this);
    }

    protected override void SwitchedOff() => hurtAgainAt.Clear();
    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (damageMask.Has(other.Object.Layer) && Feet.Of(other) is { } unit) SetDamageToUnit(unit);
    }

    protected override void ContactEnded(Collider mine, Collider other)
    {
        if (Feet.Of(other) is { } unit) hurtAgainAt.Remove(unit);
    }
}

/// <summary>A thing that hurts the hero when he touches it. Unlike <see cref="DamageArea"/>, it spares enemies.</summary>
public sealed class DamagingItem : Component
{
    public float timeDelay = 1; // seconds until it hurts him again
    public EffectContainer[] effects = [];

    double nextAt;

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Time.Now >= nextAt && Feet.Of(other) is UnitPlayer player) SetDamage(player);
    }

    public void SetDamage(UnitPlayer player)
    {
        if (player.IsInvulnerable()) return;
        player.SetEffects(effects, this);
        nextAt = Time.Now + timeDelay;
    }
}
