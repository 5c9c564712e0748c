namespace LanternsBelow;

/// <summary>
/// The properties of a weapon, which the inventory passes to the hero. A field such as atkSpeed holds the weapon's own value; the property AtkSpeed adds the
/// hero's bonuses to it.
/// </summary>
public abstract class WeaponParams
{
    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = []; // on those whom it hits
    public float atkSpeed; // shots or blows a second
    public Sprite? weaponImage; // for the battle screen

    /// <summary>The name of the weapon's pictures in a hand. Null for the heroes' own weapons, which are drawn in their clips.</summary>
    public string? inHand;

    /// <summary>PERF: a weak reference, since items outlive their zone, and would keep the hero and all of the zone in memory.</summary>
    WeakReference<UnitStatsManager>? wielder;

    public UnitStatsManager? playerStats => wielder != null && wielder.TryGetTarget(out var stats) ? stats : null;

    public void Initialize(UnitStatsManager stats) => wielder = new(stats);

    protected float Bonus(UnitStat stat) => playerStats?.GetStatTotalValue(stat) ?? 0;
}

/// <summary>What a gun does when the player tries to shoot while it is being loaded: <see cref="Single"/> clicks, <see cref="Full"/> is silent.</summary>
public enum ReloadType { Single, Full }

/// <summary>The properties of a gun, and its ammunition. A shot is one pull of the trigger.</summary>
public sealed class RangedWeaponParams : WeaponParams
{
    public Template? bulletTemplate;
    public int projectileAmount; // bullets of one shot
    public float projectileSpeed; // tiles a second; bullets faster than 15 cannot be dodged
    public float dispersionAngle; // degrees to each side of the aim
    public float shotRange; // tiles
    public bool hasFixedRange; // whether items do not change the range, as with flames and saws

    public int magazineSize, currentAmmoCount; // cartridges; one for each shot, however many bullets it has
    public float reloadTime; // seconds
    public ReloadType reloadType;

    public Template? gunFireTemplate = ShotEffects.GunFire; // the flash; null for none
    public Template? shellTemplate; // the casing that each shot throws out; null for none
    public bool dontRotateGunFire; // whether the flash looks the same in all directions
    public AudioClip[] shootSounds = [], reloadSounds = [];
    public AudioClip? emptySound; // when the player tries to shoot without cartridges
    public Sprite? viewAmmo; // a cartridge on the battle screen; null for a common one
    public Vector2 sizeViewAmmo = new(20, 48); // its size there

    public float ShotRange => hasFixedRange ? shotRange : shotRange + Bonus(UnitStat.RangedAtkRange);
    public float AtkSpeed => atkSpeed + Bonus(UnitStat.RangedAtkSpeed);
    public float ReloadTime => Math.Max(0, reloadTime - Bonus(UnitStat.RangedReloadSpeed));
    public float AtkBonus => Bonus(UnitStat.RangedAtkDamage);
}

/// <summary>The properties of a melee weapon. It hits everything between its least and its greatest range.</summary>
public sealed class PlayerMeleeParams : WeaponParams
{
    public float minAtkRange, atkRange; // tiles from the hero
    public float hitRadius; // tiles to each side
    public float energyCost;
    public AudioClip[] meleeSounds = [];

    public float AtkSpeed => atkSpeed + Bonus(UnitStat.MeleeAtkSpeed);
    public float AtkRange => atkRange + Bonus(UnitStat.MeleeAtkRange);
    public float AtkBonus => Bonus(UnitStat.MeleeAtkDamage);
}
