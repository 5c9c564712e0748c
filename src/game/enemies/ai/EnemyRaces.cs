namespace LanternsBelow;

/// <summary>What the enemies of a race have in common: resistances, sounds and blood.</summary>
public static class EnemyRaces
{
    /// <summary>Adds the resistances of a kind to those of its race. The result has one for each type of damage.</summary>
    public static List<DamageResist> WithResists(this EnemyRace race, List<DamageResist> own)
    {
        DamageResist[] all = [.. Common(race), .. own];
        return [.. Enum.GetValues<DamageType>().Select(type => new DamageResist(type, all.Where(it => it.type == type).Sum(it => it.value)))];
    }

    /// <summary>Returns what a race is immune to: enemies without blood do not bleed.</summary>
    public static EffectImmunity Immunity(this EnemyRace race) =>
        race is EnemyRace.Skeleton or EnemyRace.Slime or EnemyRace.Shoggoth or EnemyRace.Construct ? EffectImmunity.Bleeding : EffectImmunity.None;

    /// <summary>Makes the sounds of an enemy. Those of a large one are deeper.</summary>
    /// <param name="size">that of a man is 1</param>
    public static UnitSFX Voice(this UnitEnemy enemy, float size)
    {
        var voice = Voice(enemy.voice, Math.Clamp(1 / MathF.Sqrt(size), 0.75f, 1.2f));
        if (enemy.monsterType == EnemyType.Flying) voice.stepSounds = voice.chaseSounds = AudioClip.LoadTakes("effects/" + enemy.flight);
        return voice;
    }

    public static UnitSFX Voice(this EnemyRace race) => Voice(VoiceOf(race), 1);

    public static string VoiceOf(this EnemyRace race) => race switch
    {
        EnemyRace.Zombie or EnemyRace.Undead or EnemyRace.Ghouls => "dead",
        EnemyRace.Skeleton => "bone",
        EnemyRace.Beast => "rat",
        EnemyRace.Zoog => "zoog",
        EnemyRace.Slime or EnemyRace.Shoggoth => "slime",
        EnemyRace.Construct => "sewn",
        EnemyRace.Goog => "goog",
        EnemyRace.Spider => "spider",
        EnemyRace.Migo => "migo",
        EnemyRace.Mutant => "bug",
        EnemyRace.Alien or EnemyRace.MagicCreatur => "star",
        EnemyRace.Serpent => "snake",
        _ => "man",
    };

    static UnitSFX Voice(string name, float pitch)
    {
        var (steps, attack, wound) = name switch // the names of three sounds; that of a wound is heard when a shot hits
        {
            "dead" => ("dead_shuffle", "punch", "bullet_flesh"),
            "bone" => ("bone_walk", "claws", "bullet_bone"),
            "rat" => ("rat_patter", "bite", "bullet_flesh"),
            "zoog" => ("rat_patter", "claws", "bullet_flesh"),
            "ape" => ("rat_patter", "punch", "bullet_flesh"),
            "slime" => ("slime_crawl", "slime_squelch", "bullet_slime"),
            "sewn" => ("bare_feet", "claws", "bullet_flesh"),
            "stone" => ("heavy_tread", "heavy_swing", "hit_stone"),
            "hulk" or "goog" => ("heavy_tread", "heavy_swing", "bullet_flesh"),
            "bug" or "spider" => ("scuttle", "bite", "bullet_flesh"),
            "migo" => ("scuttle", "claws", "bullet_flesh"),
            "tree" => ("heavy_tread", "heavy_swing", "hit_wood"),
            "mount" => ("heavy_tread", "bite", "bullet_flesh"),
            "polyp" => ("star_drift", "knife_swing", "bolt_wall"),
            "wyvern" or "elder" => ("star_drift", "claws", "bullet_flesh"),
            "swarm" => ("swarm_flight", "swarm_bites", "bullet_flesh"),
            "snake" => ("slither", "bite", "bullet_flesh"),
            "star" => ("star_drift", "knife_swing", "bullet_flesh"),
            "ghost" => ("star_drift", "spent", "bolt_wall"),
            _ => ("boots", "knife_swing", "bullet_flesh"),
        };
        var walk = AudioClip.LoadTakes("effects/" + steps);
        UnitSFX voice = new()
        {
            voicePitch = pitch,
            idleSounds = AudioClip.LoadTakes($"effects/{name}_idle"),
            stepSounds = walk, chaseSounds = walk,
            woundSounds = AudioClip.LoadTakes("effects/" + wound),
            attackSounds = AudioClip.LoadTakes("effects/" + attack),
        };
        voice.CryAs(name);
        return voice;
    }

    /// <summary>Replaces the cries, for single enemies who do not sound like others of their kind.</summary>
    public static void CryAs(this UnitSFX voice, string name)
    {
        voice.hitSounds = AudioClip.LoadTakes($"effects/{name}_hurt");
        voice.deathSounds = AudioClip.LoadTakes($"effects/{name}_die");
        voice.specialSounds = AudioClip.LoadTakes($"effects/{name}_rage");
    }

    public static FXEventSystem Blood(this EnemyRace race) => race switch
    {
        EnemyRace.Slime or EnemyRace.Shoggoth or EnemyRace.Spider or EnemyRace.Alien or EnemyRace.Migo =>
            new() { newHitSplashes = HitEffects.Slime, newHitGroundStains = HitEffects.SlimeStains },
        EnemyRace.Skeleton or EnemyRace.Construct =>
            new() { newHitSplashes = HitEffects.Dust, newHitGroundStains = new(), hitParticles = [HitEffects.Splinters] },
        _ => new(),
    };

    static DamageResist[] Common(EnemyRace race) => race switch
    {
        EnemyRace.Undead => [new(DamageType.Poison, 50), new(DamageType.Ice, 30)],
        EnemyRace.Zombie => [new(DamageType.Poison, 100), new(DamageType.Mental, 100), new(DamageType.Ice, 30)],
        EnemyRace.Skeleton => [new(DamageType.Physical, 15), new(DamageType.Poison, 100), new(DamageType.Mental, 100)],
        EnemyRace.Ghouls => [new(DamageType.Poison, 50)],
        EnemyRace.Slime => [new(DamageType.Acid, 70), new(DamageType.Mental, 100)],
        EnemyRace.Shoggoth => [new(DamageType.Physical, 10), new(DamageType.Acid, 70), new(DamageType.Mental, 100)],
        EnemyRace.Construct => [new(DamageType.Mental, 100), new(DamageType.Poison, 60)],
        EnemyRace.Spider => [new(DamageType.Poison, 60)],
        EnemyRace.Serpent => [new(DamageType.Poison, 100)],
        EnemyRace.Goog => [new(DamageType.Physical, 15)],
        EnemyRace.Migo => [new(DamageType.Electrical, 50), new(DamageType.Ice, 60)],
        EnemyRace.Alien => [new(DamageType.Ice, 60), new(DamageType.Mental, 50)],
        _ => [],
    };
}
