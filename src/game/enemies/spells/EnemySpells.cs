namespace LanternsBelow;

/// <summary>
/// Makes the spells of enemies and bosses. Each caster needs an instance of its own. The effects are written in words: "Fire 0.5*3" burns three times, and
/// "~2" at the end means for two seconds.
/// </summary>
public static class EnemySpells
{
    /// <summary>A spell that takes mind.</summary>
    public static NewSpell Hymn(int mind = 6) => Sent(DamageType.Mental, speed: 8, "whisper", "Mental " + mind);
    public static NewSpell Ember(float speed = 9) => Sent(DamageType.Fire, speed, "fire_bolt", "Fire 3", "Fire 0.5*3");
    public static NewSpell Venom() => Sent(DamageType.Poison, speed: 8, "slime_squelch", "Poison 0.8*5");

    /// <summary>A shard of ice that slows the hero.</summary>
    public static NewSpell Frost(float speed = 8) => Sent(DamageType.Ice, speed, "ice_shard", "Ice 2.5", "MovementSpeed-1.5~2");

    /// <summary>A spike under the hero's feet.</summary>
    public static NewSpell Root() =>
        new CastGroundNeedle { allDamage = [new(DamageType.Physical, 3.5f, DamageMethod.Magic)], castSound = AudioClip.LoadTakes("effects/hit_stone") };

    /// <summary>Acid under the hero's feet.</summary>
    public static NewSpell Fumes() =>
        new CastGroundNeedle { allDamage = [new(DamageType.Acid, 2.2f, DamageMethod.Magic)], castSound = AudioClip.LoadTakes("effects/acid_hiss") };

    /// <summary>Calls other enemies.</summary>
    /// <param name="limit">how many of them may live at the same time</param>
    public static NewSpell Call(Template called, int limit = 2) =>
        new SummonObject { limitAliveEnemies = limit, unitsToSummon = [new() { items = [new() { item = called, probability = 100 }] }] };

    /// <summary>Heals zoogs, and makes them faster.</summary>
    public static NewSpell Comfort() => new ZoogMageSpell { heal = EffectWords.Read("Health+5"), buffs = [EffectWords.Read("MovementSpeed+0.8~4")] };

    /// <summary>Pulls the hero to the caster.</summary>
    public static NewSpell Embrace() => new PullObject { speed = 6, loopAnim = StatusClips.Load("world/statuses", "mental_loop", isLoop: true) };

    /// <summary>A spell that flies at the hero, and does what the given effects say.</summary>
    static ProjectileCast Sent(DamageType look, float speed, string sound, params IEnumerable<string> effects) => new()
    {
        projectileTemplate = Bullets.OfEnemies[(int)look], projectileSpeed = speed, specialEffects = [.. effects.Select(it => EffectWords.Read(it))],
        castSound = AudioClip.LoadTakes("effects/" + sound),
    };
}
