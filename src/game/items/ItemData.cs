namespace LanternsBelow;

public enum ItemType { None, Weapon, Clothes, UsableItem, QuestItem, SellableItem, SpecialItem }

public enum ItemHeroType { Detective, Professor, Thief, Witch, Ghoul }

public enum ClothesType { Head, Body, Legs, Amulet }

public enum QuestItemType { Key, PassKey, InventoryQuest }

/// <summary>The data of a kind of item. Saves, loot and flags refer to it by the name of its asset.</summary>
public abstract class ItemData(ItemType type) : DataAsset
{
    public Sprite? icon;
    public int nameId, descriptionId; // numbers of texts
    public bool isStackable; // whether several pieces lie in one slot
    public bool isUsable, isSellable, isEquipable;
    public int limitItemsInPack = 1; // the most pieces in one slot
    public int moneySellValue, investigateSellValue; // what it is worth in the two currencies

    /// <summary>Bits by the numbers of <see cref="ItemHeroType"/> and <see cref="InventorySlotType"/>; see <see cref="ItemMask"/>.</summary>
    public int heroTypeMask, slotType;

    public ItemType Type { get; protected set; } = type;

    /// <summary>Whether the item has to be unlocked before it can be found.</summary>
    public bool isLock;

    /// <summary>Whether it still has to be unlocked.</summary>
    public bool isLocked => isLock && !isFound && GameAchievemntsController.data.GetIntValue(Id) == 0;

    public void Unlock() => GameAchievemntsController.data.SetIntValue(Id, 1);

    /// <summary>Whether any hero has found the item, in any story.</summary>
    public bool isFound
    {
        get => GameAchievemntsController.data.GetIntValue(Id + "Item") == 1;
        set => GameAchievemntsController.data.SetIntValue(Id + "Item", value ? 1 : 0);
    }

    /// <summary>The number of the item's kind within its type.</summary>
    [UnusedButFixed] public virtual int GetSubDataMaskValue() => 0;

    /// <summary>Resets what a zone has changed, such as ammunition.</summary>
    public virtual void Reset() { }

    public int GetSellValue(ShopCurrency type) => type == ShopCurrency.Investigate ? investigateSellValue : moneySellValue;
}

/// <summary>Reads bit masks.</summary>
public static class ItemMask
{
    public static bool IsHasLayer(int mask, int value) => (mask & 1 << value) != 0;
}
