namespace LanternsBelow;

/// <summary>An item in an inventory or on the floor, and the number of pieces.</summary>
public sealed class LocalInventoryItem
{
    public ItemData data = null!;
    public int count = 1;
    public Dictionary<ItemAdditionalParams, float> additionalParams = []; // not copied, since nothing reads them: WeaponData counts the cartridges

    public int limitItems => data.limitItemsInPack;

    public LocalInventoryItem Clone() => new() { data = data, count = count };
}

public enum ItemAdditionalParams { CurrentAmmo }
