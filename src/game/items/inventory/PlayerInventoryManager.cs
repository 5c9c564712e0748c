namespace LanternsBelow;

/// <summary>The hero's inventory and the storage of the running story. They are made from the profile, and written into it at save points only.</summary>
public static class PlayerInventoryManager
{
    static Inventory? heroInventory, storage;

    /// <summary>The stories for which the two inventories were made. For another story they are made anew.</summary>
    static StoryData? currentStoryPlayerInventory, currentStoryStorageInventory;

    public static InventorySlotsSettings getStorageSetting =>
        new() { bagSlotCount = 30, openBagSlots = 30, bagSlotNameId = Texts.Shelf, bagSlotDescriptionId = Texts.EmptyShelf };

    static UserProfileData? Profile => UserProfileController.profile;
    static StoryData? Story => Profile?.story;

    public static Inventory GetCurrentHeroInventory() =>
        GetOrMake(ref heroInventory, ref currentStoryPlayerInventory, HeroPropertyManager.GetCurrenStorytHero().inventorySetting, Story?.inventory);

    public static Inventory GetCurrentStorageInventory() =>
        GetOrMake(ref storage, ref currentStoryStorageInventory, getStorageSetting, Profile?.globalHeroProgress?.storage);

    static Inventory GetOrMake(ref Inventory? cached, ref StoryData? madeFor, InventorySlotsSettings layout, InventoryData? saved)
    {
        if (cached != null && madeFor == Story) return cached;
        var content = Story == null ? null : saved;
        if (content != null) madeFor = Story;
        cached = new(itemDropper: null, layout, content ?? new());
        return cached;
    }

    /// <summary>Drops both inventories, so that a new zone reads them from the save.</summary>
    public static void RessetCaheAllInventory() => heroInventory = storage = null;

    public static void SetCurrentPlayerInventoryToUserProfile()
    {
        if (Story is { } story && heroInventory != null) story.inventory = heroInventory.getInventoryData;
    }

    public static void SaveCurrentStateStorageToUserProfile()
    {
        if (Story is not { } story || Profile?.globalHeroProgress is not { } progress) return;
        progress.storage = GetCurrentStorageInventory().getInventoryData;
        if (story.storageSaveRoom.items.Length > 0) KeepWhatWasSentHome(story, progress.storage);
    }

    /// <summary>Stores inventory and storage when the hero leaves the hub, to be restored if he dies before he comes back.</summary>
    public static void SaveInventoryStateOutSaveRoom()
    {
        if (Story is not { } story) return;
        story.inventorySaveRoom = GetCurrentHeroInventory().getInventoryData;
        story.storageSaveRoom = GetCurrentStorageInventory().getInventoryData;
    }

    /// <summary>
    /// Lets the hero keep, even if he dies, what he has found and sent to the storage since he left the hub. An example: he set out with 3 grenades and has 1
    /// left, and the storage has 5 more than then. He may have sent home 2 of his own, which he gets back in his pockets if he dies; so 3 are kept.
    /// </summary>
    static void KeepWhatWasSentHome(StoryData story, InventoryData storageNow)
    {
        Inventory kept = new(itemDropper: null, getStorageSetting, story.storageSaveRoom);
        foreach (string id in storageNow.items.Where(it => it.amount > 0).Select(it => it.itemId).Distinct())
        {
            int added = Count(storageNow) - Count(story.storageSaveRoom);
            int ofHisOwn = Math.Max(0, Count(story.inventorySaveRoom) - Count(story.inventory));
            for (int i = 0; i < added - ofHisOwn; i++) Put(id, kept);

            int Count(InventoryData where) => where.items.Where(it => it.itemId == id).Sum(it => it.amount);
        }
        story.storageSaveRoom = kept.getInventoryData;
    }

    /// <summary>Gives the hero the inventory and the storage back that he had when he last left the hub.</summary>
    public static void LoadSaveRoomInventory()
    {
        if (Story is not { } story) return;
        story.inventory = story.inventorySaveRoom;
        if (story.storageSaveRoom.items.Length > 0) Profile!.globalHeroProgress?.storage = story.storageSaveRoom;
    }

    /// <summary>Removes the keys from the inventory when a zone is left, since they are of no use in the next one.</summary>
    public static void LeaveKeysBehind()
    {
        var inventory = GetCurrentHeroInventory();
        for (int i = 0; i < inventory.allItems.Count; i++)
            if (inventory.allItems[i].item?.data is QuestItemData { subItemType: QuestItemType.Key }) inventory.DeleteItem(i);
    }

    /// <summary>Puts all items of the last hero except keys into the storage.</summary>
    public static void DropAllInventoryItemsToStorage()
    {
        LeaveKeysBehind();
        var storage = GetCurrentStorageInventory();
        foreach (var saved in GetCurrentHeroInventory().getInventoryData.items)
        {
            if (saved.itemId == "Null") continue; // no item
            for (int i = 0; i < saved.amount; i++) Put(saved.itemId, storage);
        }
    }

    /// <summary>Puts one piece into a storage, which grows if it is full.</summary>
    static void Put(string id, Inventory storage)
    {
        LocalInventoryItem piece = new() { data = DataBaseManager.GetSaved(id) };
        if (storage.TryAddItem(piece)) return;
        storage.AddSlotToBag();
        storage.TryAddItem(piece);
    }
}
