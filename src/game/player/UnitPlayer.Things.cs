namespace LanternsBelow;

/// <summary>What a hero carries, and what happens when it changes or is used.</summary>
public abstract partial class UnitPlayer
{
    public Inventory inventory = null!;
    public UsableSpecialItemsResolver specialItemsResolver = null!;
    public AudioClip[] addToInventorySound = AudioClip.LoadTakes("effects/pocket"), equipSound = AudioClip.LoadTakes("effects/equip");

    void BindInventory()
    {
        inventory = PlayerInventoryManager.GetCurrentHeroInventory();
        inventory.itemDropper = Get<ItemDropper>();
        // before the inventory gives him another weapon, these are the hero's own
        defaultRangedParams = rangedWeapon?.parameters;
        defaultMeleeParams = meleeWeapon?.parameters;
        inventory.weaponSlots.FirstOrDefault()?.ownWeapon = OwnWeapon?.weaponImage;
        specialItemsResolver = new(this);
        inventory.OnSetWeapon += SetWeapon;
        inventory.OnNewItemAdd += PlayAddInventoryItemSound;
        inventory.OnNewItemAdd += MarkFound;
        inventory.onEquipChange += CheckEquipItem;
        inventory.onUseItem += specialItemsResolver.UseQuestItems;
    }

    void UnbindInventory()
    {
        inventory.OnSetWeapon -= SetWeapon;
        inventory.OnNewItemAdd -= PlayAddInventoryItemSound;
        inventory.OnNewItemAdd -= MarkFound;
        inventory.onEquipChange -= CheckEquipItem;
        inventory.onUseItem -= specialItemsResolver.UseQuestItems;
    }

    void PlayAddInventoryItemSound(ItemData item, int slot) =>
        unitSfx?.PlaySound(inventory.IsEquipmentSlot(slot) ? equipSound : addToInventorySound);

    /// <summary>Marks an item as found, if it is of the rarest, or if it tells of one of the five gods: then a window says so, too.</summary>
    static void MarkFound(ItemData item, int slot)
    {
        if (item.isFound) return;
        bool tellsOfGod = LegenderyInfoItemDatabase.Asset.Value.GetBossesNamesOfItemUnlock(item).Length > 0;
        if (tellsOfGod) // the event marks it, and opens the window
            new UnlockInfoEvent { info = new() { item = item, messageUnlock = Texts.EnteredInTheRegister, nextEvent = BackToTrade() } }.Run();
        else if (ItemTable.RarityOf(item) == Rarity.Epic) item.isFound = true;
    }

    /// <summary>Returns an event that opens the shop again, if the item was bought there.</summary>
    static GamePlayEvent? BackToTrade()
    {
        bool isTrading = GameplayUIManager.Inst is { currentActiveelement: GamePlayUI.Shop };
        return isTrading && Shop.currentProperty is { } shop ? Tale.Do(() => Shop.ShowShop(shop)) : null;
    }

    void CheckEquipItem() => StorePlatfroms.StorePlatformManager.achievementResolver.CheckEquipItems(inventory.equipmentSlots);

    void UseItems()
    {
        if (isDead) return;
        if (input.useBelt >= 0) inventory.UseBeltSlot(input.useBelt);
        if (input.isSwapWeapon) SwapWeapon();
    }

    /// <summary>Removes one item from the special slot and returns it, if it can be thrown or laid.</summary>
    public SpecialItemData? TakeSpecialItem()
    {
        if (inventory.specialSlot.item?.data is not SpecialItemData item) return null;
        inventory.RemoveItem(inventory.GetIndexOf(inventory.specialSlot));
        return item;
    }
}
