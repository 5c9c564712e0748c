namespace LanternsBelow;

/// <summary>A weapon for blows in one direction. Each unit in the area of a blow is hit once.</summary>
public sealed class MeleeWeapon : Weapon
{
    /// <summary>Seconds until a blow hits, at an attack speed of 1. Enemies need longer, so that the player sees their blows coming.</summary>
    public const float SecondsToStrike = 0.2f;

    const int MaxHitCollisions = 32;
    const float HitStop = 0.08f; // seconds in which a hit enemy stands still
    const float Shove = 80; // the force of a hit

    /// <summary>From the hero's feet to the height of his blows, which is low enough to hit crawling enemies.</summary>
    static readonly Vector2 Height = new(0, 0.6f);

    public PlayerMeleeParams parameters = new();
    public Layer hitMask = Layers.Enemy | Layers.Item;

    readonly Collider[] hits = new Collider[MaxHitCollisions];
    readonly List<Unit> struck = new(MaxHitCollisions); // by the last blow
    double restUntil; // the pause between two blows

    protected override void SwitchedOn() => restUntil = 0;

    public override bool IsCanAttack() => Time.Now >= restUntil;

    /// <summary>Whether the pause after the last blow will be over when a blow that begins now hits.</summary>
    public bool IsReadyToStrike => Time.Now + SecondsToStrike / parameters.AtkSpeed + Time.Step >= restUntil;

    /// <summary>Hits at once, since it is called when the swing has come to its hit. Tells whether the blow has hit anything.</summary>
    public bool AttackToDirection(Vector2 way)
    {
        restUntil = Time.Now + 1 / parameters.AtkSpeed;
        player.unitSfx?.PlaySound(parameters.meleeSounds);
        var nearest = Position + Height + way * parameters.minAtkRange;
        var farthest = nearest + way * Math.Max(0, parameters.AtkRange - parameters.minAtkRange);
        int count = Physics.OverlapCapsule(nearest, farthest, parameters.hitRadius, hitMask, hits);
        GizmosHelper.AddCapsule(nearest, farthest, parameters.hitRadius);
        Swing.Show(nearest, farthest, parameters.hitRadius);
        struck.Clear();
        for (int i = 0; i < count; i++)
        {
            if (hits[i].Object.GetAbove<Unit>() is not { } unit || struck.Contains(unit)) continue;
            struck.Add(unit);
            Strike(unit, way);
        }
        return struck.Count > 0;
    }

    void Strike(Unit unit, Vector2 way)
    {
        if (unit is UnitEnemy enemy)
        {
            enemy.anim.Hold(HitStop);
            enemy.PushAway(way, Shove);
            SoundManager.PlayAt(enemy.sfx?.woundSounds, enemy.Position);
        }
        foreach (var damage in parameters.allDamage) unit.SetDamage(damage.With(DamageMethod.Melee, damage.value + parameters.AtkBonus), unit.Position);
        unit.SetEffects(parameters.specialEffects, this);
        if (player.effectsManager.GetAllOnHitEffects() is not { } onHit) return;
        foreach (var damage in onHit) unit.SetDamage(damage, this, unit.Position);
    }

    /// <summary>Whether the last blow has hit an enemy, and not only furniture.</summary>
    public bool HasStruckEnemy => struck.Exists(it => it is UnitEnemy);
}
