using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Something whose effects act while it is worn.</summary>
public interface IEquippable
{
    EffectContainer[] GetAllEffects();
    int GetEffectsCount();
}

public sealed class ClothesData : ItemData, IEquippable
{
    public ClothesType subItemType;
    public EffectContainer[] effects = [];

    public ClothesData() : base(ItemType.Clothes) => isSellable = isEquipable = true;

    public int effectsCount => effects.Length;

    public override int GetSubDataMaskValue() => (int)subItemType;
    public EffectContainer[] GetAllEffects() => effects;
    public int GetEffectsCount() => effectsCount;
}

public sealed class WeaponData : ItemData, IEquippable
{
    public WeaponType subItemType;
    public RangedWeaponParams weaponParams = new();
    public PlayerMeleeParams meleeParams = new();

    /// <summary>What it does while it is worn. What it does to those it hits stands in its parameters.</summary>
    public EffectContainer[] effects = [];

    public WeaponData() : base(ItemType.Weapon) => isSellable = isEquipable = true;

    public int effectsCount => effects.Length;

    public override int GetSubDataMaskValue() => (int)subItemType;
    public override void Reset() => weaponParams.currentAmmoCount = weaponParams.magazineSize;
    public WeaponParams GetWeaponParams() => subItemType == WeaponType.Melee ? meleeParams : weaponParams;
    public EffectContainer[] GetAllEffects() => effects;
    public int GetEffectsCount() => effectsCount;
}

/// <summary>Something to eat, drink, open or read.</summary>
public sealed class UsableItemData : ItemData
{
    public EffectContainer[] effects = [];

    /// <summary>What happens besides, when it is used, or instead of keeping it, when it is picked up.</summary>
    public List<GamePlayEvent> events = [];
    public bool isUsePickUpGameplayEvents, isNotDestroyOfUse;

    /// <summary>What the hero says to it; 0 for nothing.</summary>
    public int bubbleTextID;

    public UsableItemData() : base(ItemType.UsableItem) => isStackable = isUsable = isSellable = true;

    public int effectsCount => effects.Length;
    public bool heals => Gives(UnitStat.Health);

    public bool Gives(UnitStat stat) => Array.Exists(effects, it => it.effectFactory is { value: > 0 } factory && factory.stat == stat);
}

public sealed class QuestItemData() : ItemData(ItemType.QuestItem)
{
    public QuestItemType subItemType;
    public GamePlayEvent[] usableEvents = [];

    public override int GetSubDataMaskValue() => (int)subItemType;
}

/// <summary>Good for nothing but a price.</summary>
public sealed class SellableItemData() : ItemData(ItemType.SellableItem)
{
    public int value;
}

/// <summary>Something to throw or to lay: the hero makes it from its template.</summary>
public sealed class SpecialItemData() : ItemData(ItemType.SpecialItem)
{
    public Template? template;
}
