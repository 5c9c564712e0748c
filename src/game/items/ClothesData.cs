namespace LanternsBelow;

/// <summary>Something to wear. It acts on the hero for as long as he does.</summary>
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
