namespace LanternsBelow;

public enum EnemyRole { Common, MiniBoss, BigBoss, Child, NPC, Trap }

[Flags]
public enum EnemyType { AnyType = 1, Melee = 2, Ranged = 4, Flying = 8, Mage = 16, Special = 32, Generator = 64, Turret = 128 }

[Flags]
public enum EnemyRace
{
    AnyRace = 1, Cultist = 2, Slime = 4, Construct = 8, Zoog = 16, Zombie = 32, Goog = 64, Skeleton = 128, MagicCreatur = 256, Migo = 512,
    Beast = 1024, Undead = 2048, Alien = 4096, Mutant = 8192, Shoggoth = 16384, Serpent = 32768, Spider = 65536, Ghouls = 131072,
}

/// <summary>What the members of a race have in common.</summary>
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
