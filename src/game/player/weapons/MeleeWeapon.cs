namespace LanternsBelow;

/// <summary>A weapon for blows in one direction. Each unit in the area of a blow is hit once.</summary>
public sealed class MeleeWeapon : Weapon
{
    /// <summary>Seconds until a blow hits, at an attack speed of 1. Enemies need longer, so that the player sees their blows coming.</summary>
    public const float SecondsToStrike = 0.2f;

    const int MaxHitCollisions = 32;
    const float HitStop = 0.08f; // seconds in which a hit enemy stands still
    const float PushForce = 80; // with which a hit throws an enemy back

    /// <summary>From the hero's feet to the height of his blows, which is low enough to hit crawling enemies.</summary>
    static readonly Vector2 BlowHeight = new(0, 0.6f);

    public PlayerMeleeParams parameters = new();
    public Layer hitMask = Layers.Enemy | Layers.Item;

    readonly Collider[] hits = new Collider[MaxHitCollisions];
    readonly List<Unit> hitUnits = new(MaxHitCollisions); // by the last blow
    double restUntil; // the end of the pause after it

    protected override void SwitchedOn() => restUntil = 0;

    public override bool IsCanAttack() => Time.Now >= restUntil;

    /// <summary>Whether the pause after the last blow will be over when a blow that begins now hits.</summary>
    public bool IsReadyToStrike => Time.Now + SecondsToStrike / parameters.AtkSpeed + Time.Step >= restUntil;

    /// <summary>Whether the last blow has hit an enemy, and not only furniture.</summary>
    public bool HasStruckEnemy => hitUnits.Exists(it => it is UnitEnemy);

    /// <summary>Hits at once, since it is called when the swing has come to its hit. Returns whether the blow has hit anything.</summary>
    public bool AttackToDirection(Vector2 direction)
    {
        restUntil = Time.Now + 1 / parameters.AtkSpeed;
        player.unitSfx?.PlaySound(parameters.meleeSounds);
        var nearest = Position + BlowHeight + direction * parameters.minAtkRange;
        var farthest = nearest + direction * Math.Max(0, parameters.AtkRange - parameters.minAtkRange);
        int count = Physics.OverlapCapsule(nearest, farthest, parameters.hitRadius, hitMask, hits);
        GizmosHelper.AddCapsule(nearest, farthest, parameters.hitRadius);
        Swing.Show(nearest, farthest, parameters.hitRadius);
        hitUnits.Clear();
        for (int i = 0; i < count; i++)
        {
            if (hits[i].Object.GetAbove<Unit>() is not { } unit || hitUnits.Contains(unit)) continue;
            hitUnits.Add(unit);
            Hit(unit, direction);
        }
        return hitUnits.Count > 0;
    }

    void Hit(Unit unit, Vector2 direction)
    {
        if (unit is UnitEnemy enemy)
        {
            enemy.anim.Hold(HitStop);
            enemy.PushAway(direction, PushForce);
            SoundManager.PlayAt(enemy.sfx?.woundSounds, enemy.Position);
        }
        foreach (var damage in parameters.allDamage) unit.SetDamage(damage.With(DamageMethod.Melee, damage.value + parameters.AtkBonus), unit.Position);
        unit.SetEffects(parameters.specialEffects, this);
        foreach (var damage in player.effectsManager.GetAllOnHitEffects() ?? []) unit.SetDamage(damage, this, unit.Position); // by his clothes
    }
}
