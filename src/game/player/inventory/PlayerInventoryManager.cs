namespace LanternsBelow;

/// <summary>
/// The hero's inventory and the storage of the running story, each as one object that the hero, the shops and the screens share. They are made from
/// the profile, and go back into it at the save points only.
/// </summary>
public static class PlayerInventoryManager
{
    static Inventory? heroInventory, storage;

    /// <summary>The stories they were made for. Another story needs others.</summary>
    static StoryData? currentStoryPlayerInventory, currentStoryStorageInventory;

    public static InventorySlotsSettings getStorageSetting =>
        new() { bagSlotCount = 30, openBagSlots = 30, bagSlotNameId = LocalizationInterface.storageSlotName, bagSlotDescriptionId = LocalizationInterface.storageSlotDescription };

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
        if (Story != null && Profile?.globalHeroProgress is { } progress) progress.storage = GetCurrentStorageInventory().getInventoryData;
    }

    /// <summary>The hero leaves the safe house. Should he die, he will have this again.</summary>
    public static void SaveInventoryStateOutSaveRoom()
    {
        if (Story is { } story) story.inventorySaveRoom = GetCurrentHeroInventory().getInventoryData;
    }

    public static void LoadSaveRoomInventory()
    {
        if (Story is { } story) story.inventory = story.inventorySaveRoom;
    }

    /// <summary>What the last hero carried goes onto the shelves, as far as there is room.</summary>
    public static void DropAllInventoryItemsToStorage()
    {
        var shelves = GetCurrentStorageInventory();
        foreach (var saved in GetCurrentHeroInventory().getInventoryData.items)
        {
            if (saved.amount == 0 || saved.itemId is "" or "Null" || DataBaseManager.GetItem(saved.itemId) is not { } data) continue;
            for (int i = 0; i < saved.amount && shelves.TryAddItem(new() { data = data }); i++) { }
        }
    }

    /// <summary>A new zone begins with what was saved.</summary>
    public static void RessetCaheAllInventory() => heroInventory = storage = null;

    static Inventory Current(ref Inventory? cached, ref StoryData? madeFor, InventorySlotsSettings layout, InventoryData? saved)
    {
        if (cached != null && madeFor == Story) return cached;
        if (Story != null && saved != null) madeFor = Story;
        return cached = new(null, layout, Story != null && saved != null ? saved : new());
    }
}
