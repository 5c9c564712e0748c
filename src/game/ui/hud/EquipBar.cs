namespace LanternsBelow;

/// <summary>The items that have keys of their own: four on the hero's belt, and one in the special slot, such as grenades, which an ability uses up.</summary>
public abstract class EquipBar : Component
{
    protected const int BeltSlots = 4;

    public EquipSlotView[] slots = [];

    Inventory? inventory;
    ItemSlot[] inventorySlots = [];

    public virtual void StartShow()
    {
        if (inventory == null && PlayerManager.instancePlayer?.inventory is { } pockets)
        {
            inventory = pockets;
            inventorySlots = [.. pockets.equipmentSlots.Where(it => it.slotType == InventorySlotType.Belt), pockets.specialSlot];
            Subscribe();
        }
        InitSlots();
    }

    void Subscribe()
    {
        inventory!.onUseItem += UpdateSlots;
        inventory.OnItemRemove += UpdateSlots;
        inventory.OnStackableChange += UpdateSlots;
        inventory.OnNewItemAdd += AddNewItem;
    }

    public void InitSlots()
    {
        for (int i = 0; i < Math.Min(inventorySlots.Length, slots.Length); i++) slots[i].Init(inventorySlots[i], inventory!.GetIndexOf(inventorySlots[i]));
    }

    public virtual void UpdateSlots(int indexItem)
    {
        foreach (var slot in slots)
            if (slot.indexSlot == indexItem) slot.UpdateInfo();
    }

    public void AddNewItem(ItemData item, int indexItem) => UpdateSlots(indexItem);

    public void ClickSlot(int slot)
    {
        if (slot is >= 0 and < BeltSlots) inventory?.UseBeltSlot(slot);
    }

    protected override void Destroyed()
    {
        if (inventory == null) return;
        inventory.onUseItem -= UpdateSlots;
        inventory.OnItemRemove -= UpdateSlots;
        inventory.OnStackableChange -= UpdateSlots;
        inventory.OnNewItemAdd -= AddNewItem;
    }
}
