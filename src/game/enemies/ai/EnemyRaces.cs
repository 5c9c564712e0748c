namespace LanternsBelow;

/// <summary>What the members of a race have in common: what harms them, how they cry, what they bleed.</summary>
public static class EnemyRaces
{
    /// <summary>A kind's own resistances on top of those of its race, one for each type of damage.</summary>
    public static List<DamageResist> WithResists(this EnemyRace race, List<DamageResist> own)
    {
        var common = Common(race);
        return [.. Enum.GetValues<DamageType>().Select(type =>
            new DamageResist(type, common.Where(it => it.Type == type).Sum(it => it.Value) + own.Where(it => it.type == type).Sum(it => it.value)))];
    }

    /// <summary>What has no blood does not bleed.</summary>
    public static EffectImmunity Immunity(this EnemyRace race) =>
        race is EnemyRace.Skeleton or EnemyRace.Slime or EnemyRace.Shoggoth or EnemyRace.Construct ? EffectImmunity.Bleeding : EffectImmunity.None;

    /// <summary>A template may give single enemies sounds of their own.</summary>
    public static UnitSFX Voice(this EnemyRace race)
    {
        string name = race switch
        {
            EnemyRace.Zombie or EnemyRace.Undead or EnemyRace.Skeleton or EnemyRace.Ghouls => "dead",
            EnemyRace.Beast or EnemyRace.Zoog => "beast",
            EnemyRace.Slime or EnemyRace.Shoggoth => "slime",
            EnemyRace.Construct or EnemyRace.Goog => "hulk",
            EnemyRace.Spider or EnemyRace.Migo or EnemyRace.Mutant => "bug",
            EnemyRace.Alien or EnemyRace.MagicCreatur => "star",
            EnemyRace.Serpent => "snake",
            _ => "man",
        };
        string steps = name switch
        {
            "slime" => "slime_crawl",
            "dead" => "dead_shuffle",
            "beast" => "rat_patter",
            "hulk" => "heavy_tread",
            "bug" => "scuttle",
            "snake" => "slither",
            "star" => "star_drift",
            _ => "boots",
        };
        return new()
        {
            hitSounds = AudioClip.LoadTakes($"effects/{name}_hurt"),
            deathSounds = AudioClip.LoadTakes($"effects/{name}_die"),
            specialSounds = AudioClip.LoadTakes($"effects/{name}_rage"),
            idleSounds = AudioClip.LoadTakes($"effects/{name}_idle"),
            stepSounds = AudioClip.LoadTakes("effects/" + steps), chaseSounds = AudioClip.LoadTakes("effects/" + steps),
            woundSounds = AudioClip.LoadTakes("effects/" + race switch { EnemyRace.Skeleton => "bullet_bone", EnemyRace.Construct => "hit_metal", _ => name == "slime" ? "bullet_slime" : "bullet_flesh" }),
            attackSounds = AudioClip.LoadTakes("effects/" + name switch { "slime" => "slime_squelch", "beast" => "rat_squeal", "dead" or "hulk" => "punch", "bug" or "snake" => "claws", _ => "knife_swing" }),
        };
    }

    public static FXEventSystem Blood(this EnemyRace race) => race switch
    {
        EnemyRace.Slime or EnemyRace.Shoggoth or EnemyRace.Spider or EnemyRace.Alien or EnemyRace.Migo =>
            new() { newHitSplashes = HitEffects.Slime, newHitGroundStains = HitEffects.SlimeStains },
        EnemyRace.Skeleton or EnemyRace.Construct => new() { newHitSplashes = HitEffects.Dust, newHitGroundStains = new(), hitParticles = [HitEffects.Splinters] },
        _ => new(),
    };

    static (DamageType Type, int Value)[] Common(EnemyRace race) => race switch
    {
        EnemyRace.Undead => [(DamageType.Poison, 50), (DamageType.Ice, 30)],
        EnemyRace.Zombie => [(DamageType.Poison, 100), (DamageType.Mental, 100), (DamageType.Ice, 30)],
        EnemyRace.Skeleton => [(DamageType.Physical, 15), (DamageType.Poison, 100), (DamageType.Mental, 100)],
        EnemyRace.Ghouls => [(DamageType.Poison, 50)],
        EnemyRace.Slime => [(DamageType.Acid, 100), (DamageType.Mental, 100)],
        EnemyRace.Shoggoth => [(DamageType.Physical, 10), (DamageType.Acid, 100), (DamageType.Mental, 100)],
        EnemyRace.Construct => [(DamageType.Mental, 100), (DamageType.Poison, 60)],
        EnemyRace.Spider => [(DamageType.Poison, 60)],
        EnemyRace.Serpent => [(DamageType.Poison, 100)],
        EnemyRace.Goog => [(DamageType.Physical, 15)],
        EnemyRace.Migo => [(DamageType.Electrical, 50), (DamageType.Ice, 60)],
        EnemyRace.Alien => [(DamageType.Ice, 60), (DamageType.Mental, 50)],
        _ => [],
    };
}
