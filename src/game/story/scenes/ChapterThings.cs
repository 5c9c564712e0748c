using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What every chapter has: a lamp at which the game is saved, a post box that opens the storage, and a chest with a weapon.</summary>
public static class ChapterThings
{
    public static readonly Template
        KeepersLamp = new("Chapters/KeepersLamp", it =>
        {
            it.BeUsable("lamp", new(0.4f, 0.3f));
            var light = it.AddFlame(new(0, 1.3f), isLit: false);
            var trigger = it.UsedOnce(Sound("effects/heal"), ChangeStats("Mind+5"), Save());
            trigger.sprite = Picture("lamp_lit");
            trigger.OnOpen = () => light.Enabled = true;
        }),

        PostBox = new("Chapters/PostBox", it =>
        {
            it.BeUsable("postbox", new(0.6f, 0.4f));
            it.Get<RoomItem>()!.isQuestObject = false; // the map has a sign of its own for it
            DisposableStorage storage = new();
            UseRoomObjectEventTrigger trigger = new() { isReusable = true, OnUse = storage.SaveZoneProgress };
            trigger.gamePlayEvents = [new OpenStorageEvent()];
            storage.markUsed = trigger.Open; // in a resumed zone, a post box that was used stays shut
            it.Add(storage);
            it.Add(trigger);
        }),

        ArmsChest = new("Chapters/ArmsChest", it =>
        {
            Chest.Rare.Extend(it);
            it.Get<Chest>()!.additionalSlotsSetting = [new(50, ChestType.CommonChest)];
            it.Add<HoldsWeapon>();
        });
}

/// <summary>Puts a weapon that the hero has not got into a chest, so that each chapter has at least one.</summary>
public sealed class HoldsWeapon : Component, IPlaced
{
    public void PlaceIn(Room room)
    {
        if (ZoneManager.instance is not { zoneConfig.zoneChestProps: { } loot }) return;
        var pockets = PlayerInventoryManager.GetCurrentHeroInventory()?.allItems;
        ItemData[] all = [.. loot.GetCommonItemsOfType(ChestType.CommonChest), .. loot.GetCommonItemsOfType(ChestType.RareChest)];
        ItemData[] weapons = [.. all.Where(it => it is WeaponData { isLocked: false } && !IsCarried(it))];
        if (weapons.Length > 0) Get<Chest>()!.additionalItems.Add(weapons[Rng.Int(0, weapons.Length)]);

        bool IsCarried(ItemData item) => pockets?.Exists(slot => slot.item?.data == item) == true;
    }
}
