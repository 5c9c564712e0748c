namespace LanternsBelow;

/// <summary>
/// The hero's inventory and the storage of the running story, each as one object that the hero, the shops and the screens share. They are made from
/// the profile, and go back into it at the save points only.
/// </summary>
public static class PlayerInventoryManager
{
    static Inventory? heroInventory, storage;

    /// <summary>The stories that the two inventories were made for. Another story needs others.</summary>
    static StoryData? currentStoryPlayerInventory, currentStoryStorageInventory;

    public static InventorySlotsSettings getStorageSetting =>
        new() { bagSlotCount = 30, openBagSlots = 30, bagSlotNameId = Texts.Shelf, bagSlotDescriptionId = Texts.EmptyShelf };

    static UserProfileData? Profile => UserProfileController.profile;
    static StoryData? Story => Profile?.story;

    public static Inventory GetCurrentHeroInventory() =>
        Current(ref heroInventory, ref currentStoryPlayerInventory, HeroPropertyManager.GetCurrenStorytHero().inventorySetting, Story?.inventory);

    public static Inventory GetCurrentStorageInventory() =>
        Current(ref storage, ref currentStoryStorageInventory, getStorageSetting, Profile?.globalHeroProgress?.storage);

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

    /// <summary>Keeps pockets and shelves as they are when the hero leaves the safe house, for a return without having reached the next one.</summary>
    public static void SaveInventoryStateOutSaveRoom()
    {
        if (Story is not { } story) return;
        story.inventorySaveRoom = GetCurrentHeroInventory().getInventoryData;
        story.storageSaveRoom = GetCurrentStorageInventory().getInventoryData;
    }

    public static void LoadSaveRoomInventory()
    {
        if (Story is not { } story) return;
        story.inventory = story.inventorySaveRoom;
        if (story.storageSaveRoom.items.Length > 0) Profile!.globalHeroProgress?.storage = story.storageSaveRoom;
    }

    /// <summary>
    /// Adds to the shelves of a return what was found since. What the hero had with him when he left, and lacks now, he gets back: so much of the same kind
    /// on the shelves is his own.
    /// </summary>
    static void KeepWhatWasSentHome(StoryData story, InventoryData shelves)
    {
        Inventory kept = new(null, getStorageSetting, story.storageSaveRoom);
        foreach (string id in shelves.items.Where(it => it.amount > 0).Select(it => it.itemId).Distinct())
        {
            int own = Math.Max(0, Count(story.inventorySaveRoom) - Count(story.inventory));
            for (int i = Count(story.storageSaveRoom); i < Count(shelves) - own; i++) Put(id, kept);

            int Count(InventoryData where) => where.items.Where(it => it.itemId == id).Sum(it => it.amount);
        }
        story.storageSaveRoom = kept.getInventoryData;
    }

    /// <summary>Takes the keys out of the pockets when a zone is left: the next one has no doors for them.</summary>
    public static void LeaveKeysBehind()
    {
        var pockets = GetCurrentHeroInventory();
        for (int i = 0; i < pockets.allItems.Count; i++)
            if (pockets.allItems[i].item?.data is QuestItemData { subItemType: QuestItemType.Key }) pockets.DeleteItem(i);
    }

    /// <summary>Puts all that the last hero carried onto the shelves, but for what only his zone asked for.</summary>
    public static void DropAllInventoryItemsToStorage()
    {
        LeaveKeysBehind();
        var shelves = GetCurrentStorageInventory();
        foreach (var saved in GetCurrentHeroInventory().getInventoryData.items)
        {
            if (saved.amount == 0 || saved.itemId is "" or "Null") continue;
            for (int i = 0; i < saved.amount; i++) Put(saved.itemId, shelves);
        }
    }

    /// <summary>Puts one thing onto shelves, which grow if they are full.</summary>
    static void Put(string id, Inventory shelves)
    {
        LocalInventoryItem thing = new() { data = DataBaseManager.GetSaved(id) };
        if (shelves.TryAddItem(thing)) return;
        shelves.AddSlotToBag();
        shelves.TryAddItem(thing);
    }

    /// <summary>Forgets both inventories, so that a new zone begins with what was saved.</summary>
    public static void RessetCaheAllInventory() => heroInventory = storage = null;

    static Inventory Current(ref Inventory? cached, ref StoryData? madeFor, InventorySlotsSettings layout, InventoryData? saved)
    {
        if (cached != null && madeFor == Story) return cached;
        if (Story != null && saved != null) madeFor = Story;
        return cached = new(null, layout, Story != null && saved != null ? saved : new());
    }
}
