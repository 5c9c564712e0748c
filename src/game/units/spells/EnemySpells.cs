namespace LanternsBelow;

/// <summary>The spells that enemies and masters of last rooms know, by the names under which they are balanced. Each call makes a new one, for one unit.</summary>
public static class EnemySpells
{
    /// <summary>Takes mind.</summary>
    public static NewSpell Hymn() => Sent(DamageType.Mental, 8, "whisper", Hurt(DamageType.Mental, 8));
    public static NewSpell Ember() => Sent(DamageType.Fire, 9, "fire_bolt", Hurt(DamageType.Fire, 3), Hurt(DamageType.Fire, 0.5f, seconds: 3));
    public static NewSpell Frost() => Sent(DamageType.Ice, 8, "ice_shard", Hurt(DamageType.Ice, 2.5f), Change(UnitStat.MovementSpeed, -1.5f, 2));
    public static NewSpell Venom() => Sent(DamageType.Poison, 8, "slime_squelch", Hurt(DamageType.Poison, 0.8f, seconds: 5));

    /// <summary>Under the hero's feet.</summary>
    public static NewSpell Root() => new CastGroundNeedle { allDamage = [new(DamageType.Physical, 3.5f, DamageMethod.Magic)], castSound = AudioClip.LoadTakes("effects/hit_stone") };
    public static NewSpell Fumes() => new CastGroundNeedle { allDamage = [new(DamageType.Acid, 3, DamageMethod.Magic)], castSound = AudioClip.LoadTakes("effects/acid_hiss") };

    public static NewSpell Call(Template called, int limit = 2) => new SummonObject { limitAliveEnemies = limit, unitsToSummon = [new() { items = [new() { item = called, probability = 100 }] }] };

    public static NewSpell Comfort() => new ZoogMageSpell
    {
        heal = new() { effectFactory = new() { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.Health, value = 5, isInstant = true } },
        buffs = [Change(UnitStat.MovementSpeed, 0.8f, 4)],
    };

    public static NewSpell Embrace() => new PullObject { speed = 6, loopAnim = StatusClips.Load("world/statuses", "mental_loop", isLoop: true) };

    static ProjectileCast Sent(DamageType type, float speed, string sound, params List<EffectContainer> effects) =>
        new() { projectileTemplate = Bullets.OfEnemies[(int)type], projectileSpeed = speed, specialEffects = effects, castSound = AudioClip.LoadTakes("effects/" + sound) };

    /// <param name="seconds">how many times it strikes, once a second; 0 for a single hit</param>
    static EffectContainer Hurt(DamageType type, float value, int seconds = 0) => new()
    {
        type = SpecialEffectType.Damage,
        effectFactory = new()
        {
            effectType = SpecialEffectType.Damage, damageType = type, value = value, isPeriodic = seconds > 0, duration = seconds > 0 ? seconds + 1 : 0,
            effectAnimType = seconds > 0 ? EffectAnimType.InitAndLoop : EffectAnimType.InitOnly,
        },
    };

    static EffectContainer Change(UnitStat stat, float value, int seconds) => new()
    {
        type = SpecialEffectType.ModifyStat,
        effectFactory = new() { effectType = SpecialEffectType.ModifyStat, stat = stat, value = value, duration = seconds, effectAnimType = EffectAnimType.InitAndLoop },
    };
}
