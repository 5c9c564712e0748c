namespace LanternsBelow;

/// <summary>An item to wear. Its effects act on the hero while he wears it.</summary>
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
