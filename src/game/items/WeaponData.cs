namespace LanternsBelow;

/// <summary>A gun or a blade. It has parameters for both; its type decides which are used.</summary>
public sealed class WeaponData : ItemData, IEquippable
{
    public WeaponType subItemType;
    public RangedWeaponParams weaponParams = new(); // of a gun
    public PlayerMeleeParams meleeParams = new(); // of a blade

    /// <summary>The effects of the weapon on the hero who wears it. Those on units that it hits are in its parameters.</summary>
    public EffectContainer[] effects = [];

    /// <summary>The cartridges in the second gun of this kind, if the hero carries two. Those of the gun in his hand are in its parameters.</summary>
    int twinAmmoCount;

    public WeaponData() : base(ItemType.Weapon) => isSellable = isEquipable = true;

    public int effectsCount => effects.Length;

    public override int GetSubDataMaskValue() => (int)subItemType;
    public override void Reset() => weaponParams.currentAmmoCount = twinAmmoCount = weaponParams.magazineSize;

    /// <summary>Makes the second gun of this kind the one in hand: only its cartridges differ.</summary>
    public void TakeTwin() => (weaponParams.currentAmmoCount, twinAmmoCount) = (twinAmmoCount, weaponParams.currentAmmoCount);

    public WeaponParams GetWeaponParams() => subItemType == WeaponType.Melee ? meleeParams : weaponParams;
    public EffectContainer[] GetAllEffects() => effects;
    public int GetEffectsCount() => effectsCount;
}
