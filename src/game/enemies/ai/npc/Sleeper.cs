namespace LanternsBelow;

/// <summary>What wakes a <see cref="Sleeper"/>.</summary>
[Flags]
public enum Wakes { Step = 1, Blow = 2, Fire = 4, Breath = 8 }

/// <summary>An enemy that sleeps until the hero walks or breathes near it, or something hits it. Once awake, it never sleeps again.</summary>
public sealed class Sleeper : EnemyNPC
{
    const float WakingPace = 0.5f; // tiles a second: a slower hero does not wake it

    public float wakesWithin = 2; // tiles from it within which the hero can wake it
    public Wakes wakesFor = Wakes.Step | Wakes.Blow; // with Fire but without Blow, only hits that burn wake it

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (wakesFor.HasFlag(Wakes.Blow) || wakesFor.HasFlag(Wakes.Fire) && damage.type == DamageType.Fire) SpawnEnemy();
    }

    protected override void Frame()
    {
        if (!PlayerManager.IsHeroWithin(Position, wakesWithin)) return;
        var hero = PlayerManager.instancePlayer!;
        bool hearsStep = wakesFor.HasFlag(Wakes.Step) && hero.body.Velocity.Length() > WakingPace;
        bool hearsBreath = wakesFor.HasFlag(Wakes.Breath) && !hero.isBreathless;
        if (hearsStep || hearsBreath) SpawnEnemy();
    }
}
