namespace LanternsBelow;

/// <summary>A gun or a blade. It has numbers for both, and its kind says which hold.</summary>
public sealed class WeaponData : ItemData, IEquippable
{
    public WeaponType subItemType;
    public RangedWeaponParams weaponParams = new();
    public PlayerMeleeParams meleeParams = new();

    /// <summary>What it does while it is worn. What it does to those it hits stands in its parameters.</summary>
    public EffectContainer[] effects = [];

    /// <summary>The cartridges in the other gun of this kind, for a hero who carries two.</summary>
    int otherAmmoCount;

    public WeaponData() : base(ItemType.Weapon) => isSellable = isEquipable = true;

    public int effectsCount => effects.Length;

    public override int GetSubDataMaskValue() => (int)subItemType;
    public override void Reset() => weaponParams.currentAmmoCount = otherAmmoCount = weaponParams.magazineSize;
    public void TakeOther() => (weaponParams.currentAmmoCount, otherAmmoCount) = (otherAmmoCount, weaponParams.currentAmmoCount);
    public WeaponParams GetWeaponParams() => subItemType == WeaponType.Melee ? meleeParams : weaponParams;
    public EffectContainer[] GetAllEffects() => effects;
    public int GetEffectsCount() => effectsCount;
}
