namespace LanternsBelow;

/// <summary>A thing on the floor.</summary>
public sealed class InventoryItem : PickableObject
{
    public static readonly Template DroppableItem = Make<InventoryItem>("DroppableItem", "pick_up", () => Glitter.White);

    public string itemId = "";

    /// <summary>How many lie there in a heap, to be taken at once.</summary>
    public int amount = 1;

    public LocalInventoryItem? item { get; private set; }

    public void Initialize()
    {
        if (DataBaseManager.GetItem(itemId) is not { } data) return;
        item = new() { data = data };
        if (data is WeaponData { subItemType: not WeaponType.Melee, weaponParams: var gun })
            item.additionalParams[ItemAdditionalParams.CurrentAmmo] = gun.currentAmmoCount;
        if (data is WeaponData weapon) PlayerManager.instancePlayer?.LoadHeldSprites(weapon.Id); // loads its pictures while it flies out of the chest
        if (data.icon is { } icon) Get<SpriteRenderer>()!.Sprite = icon;
    }

    protected override string? Take()
    {
        if (item?.data is not { } data) return null;
        int lying = amount;
        while (amount > 0)
        {
            bool isTaken = ItemActionManager.TryAddItem(amount > 1 ? item.Clone() : item);
            if (!isTaken) return null; // the rest stays
            amount--;
        }
        string name = LocalizationManager.GetText(data.nameId) + (lying > 1 ? $" ×{lying}" : "");
        string effects = ColorHelper.ColorText("#e3d3b0", ItemWords.EffectsOf(data));
        name = ItemTable.RarityOf(data) switch
        {
            Rarity.Rare => ColorHelper.ColorText("#66b38e", name),
            Rarity.Epic => ColorHelper.ColorText("#b07ad0", name),
            Rarity.Unique => ColorHelper.ColorText("#f5a030", name),
            _ => name,
        };
        bool isWorn = PlayerManager.instancePlayer!.inventory.equipmentSlots.Exists(it => it.item == item); // it went straight into a free equipment slot
        bool isOnlyCarried = data is QuestItemData || data is IEquippable && !isWorn; // so it has no effect yet
        return isOnlyCarried ? name : $"{name}  {effects}"; // one line, since the hero may take several items at once
    }
}
