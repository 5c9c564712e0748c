namespace LanternsBelow;

/// <summary>What the inventory hands to the hero when he changes his weapon.</summary>
public abstract class WeaponParams
{
    /// <summary>
    /// The numbers of whoever wields it. PERF: held loosely, since things outlive their zone, and through its hero each would keep all of it in memory.
    /// </summary>
    WeakReference<UnitStatsManager>? wielder;

    /// <summary>The numbers of whoever wields it.</summary>
    public UnitStatsManager? playerStats => wielder != null && wielder.TryGetTarget(out var stats) ? stats : null;

    public void Initialize(UnitStatsManager stats) => wielder = new(stats);

    /// <summary>The name of its pictures in a hand; what heroes are born with is drawn with them.</summary>
    public string? inHand;

    protected float Bonus(UnitStat stat) => playerStats?.GetStatTotalValue(stat) ?? 0;
}

/// <summary>How a gun is loaded. Nobody shoots meanwhile, but who pulls the trigger of a <see cref="Single"/> one hears a click.</summary>
public enum ReloadType { Single, Full }

/// <summary>A gun. It keeps its cartridges, whoever carries it.</summary>
public sealed class RangedWeaponParams : WeaponParams
{
    /// <summary>What he wears may make shots fly less far, but they leave the barrel.</summary>
    const float LeastRange = 1;

    public ReloadType reloadType;
    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = [];

    /// <summary>Tiles a second: above 15 it is a bullet, below something that can be dodged.</summary>
    public float projectileSpeed;
    public int projectileAmount;
    public float shotRange, atkSpeed, reloadTime, dispersionAngle;
    public int magazineSize, currentAmmoCount;

    /// <summary>Whether nothing makes it reach further: a saw or a flame is as long as it is.</summary>
    public bool isOfOneLength;

    public Template? bulletTemplate, gunFireTemplate = ShotEffects.GunFire, shellTemplate;
    public bool dontRotateGunFire;
    public AudioClip[] shootSounds = [], reloadSounds = [];
    public AudioClip? emptySound;
    public Sprite? viewAmmo, weaponImage;
    /// <summary>The size of a cartridge on the play screen.</summary>
    public Vector2 sizeViewAmmo = new(20, 48);

    public float ShotRange => isOfOneLength ? shotRange : Math.Max(LeastRange, shotRange + Bonus(UnitStat.RangedAtkRange));
    public float AtkSpeed => atkSpeed + Bonus(UnitStat.RangedAtkSpeed);
    public float ReloadTime => Math.Max(0, reloadTime - Bonus(UnitStat.RangedReloadSpeed));
    public float AtkBonus => Bonus(UnitStat.RangedAtkDamage);
}

/// <summary>A blade, a club, a pair of claws: it strikes everything between its nearest and its farthest reach.</summary>
public sealed class PlayerMeleeParams : WeaponParams
{
    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = [];
    public float atkSpeed, minAtkRange, atkRange, hitRadius, energyCost;
    public Sprite? weaponImage;
    public AudioClip[] meleeSounds = [];

    public float AtkSpeed => atkSpeed + Bonus(UnitStat.MeleeAtkSpeed);
    public float AtkRange => atkRange + Bonus(UnitStat.MeleeAtkRange);
    public float AtkBonus => Bonus(UnitStat.MeleeAtkDamage);
}
