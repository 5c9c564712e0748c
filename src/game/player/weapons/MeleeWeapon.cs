namespace LanternsBelow;

/// <summary>A blow in one direction: everybody in its shape is struck once.</summary>
public sealed class MeleeWeapon : Weapon
{
    /// <summary>Seconds until a blow strikes, of one that takes a second: enemies draw back to be seen, a hero to be quick.</summary>
    public const float SecondsToStrike = 0.2f;

    const int MaxHitCollisions = 32;
    const float HitStop = 0.08f, Shove = 80;

    /// <summary>The way from the feet up to where blows are struck: low enough for what crawls.</summary>
    static readonly Vector2 Height = new(0, 0.6f);

    public PlayerMeleeParams parameters = new();
    public Layer hitMask = Layers.Enemy | Layers.Item;

    readonly Collider[] hits = new Collider[MaxHitCollisions];
    readonly List<Unit> struck = new(MaxHitCollisions);
    double restEnd;

    public override bool IsCanAttack() => Time.Now >= restEnd;

    /// <summary>Whether a blow that begins now, and strikes a little later, will find it rested.</summary>
    public bool IsReadyToStrike => Time.Now + SecondsToStrike / parameters.AtkSpeed + Time.Step >= restEnd;

    protected override void SwitchedOn() => restEnd = 0;

    /// <summary>Whether the blow has struck somebody, not only furniture.</summary>
    public bool HasStruckEnemy => struck.Exists(it => it is UnitEnemy);

    /// <summary>Strikes in a direction, and tells whether anybody was in the way.</summary>
    public bool AttackToDirection(Vector2 way)
    {
        restEnd = Time.Now + 1 / parameters.AtkSpeed;
        Get<UnitPlayer>()?.unitSfx?.PlaySound(parameters.meleeSounds);
        float from = parameters.minAtkRange, reach = Math.Max(parameters.AtkRange, from) - from;
        var nearest = Position + Height + way * from;
        int count = Physics.OverlapCapsule(nearest, nearest + way * reach, parameters.hitRadius, hitMask, hits);
        GizmosHelper.AddCapsule(nearest, nearest + way * reach, parameters.hitRadius);
        Swing.Show(nearest, nearest + way * reach, parameters.hitRadius);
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
            enemy.Rock(way, Shove);
            SoundManager.PlayAt(enemy.sfx?.woundSounds, enemy.Position);
        }
        foreach (var damage in parameters.allDamage) unit.SetDamage(damage.With(DamageMethod.Melee, damage.value + parameters.AtkBonus), unit.Position);
        unit.SetEffects(parameters.specialEffects, this);
        if (Get<Unit>()?.GetEffectManager()?.GetAllOnHitEffects() is not { } onHit) return;
        foreach (var damage in onHit) unit.SetDamage(damage, this, unit.Position);
    }
}
