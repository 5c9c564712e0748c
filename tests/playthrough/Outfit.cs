using LanternsBelow;

/// <summary>What a hero carries who has come so far.</summary>
static class Outfit
{
    static readonly string[] Tiers = ["", "common", "common", "rare", "rare", "epic"];

    /// <summary>Something of the chapter's tier for each part of the body, and the kits that lie on the way.</summary>
    public static void Equip(HeroType type, int chapter, Random dice)
    {
        string tier = Tiers[Math.Clamp(chapter + 1, 0, Tiers.Length - 1)];
        if (tier != "")
        {
            var found = ItemTable.Found(tier, "Catacombs", type).Where(it => it.isEquipable).OrderBy(_ => dice.Next()).ToArray();
            foreach (var slot in (InventorySlotType[])[InventorySlotType.Weapon, InventorySlotType.Head, InventorySlotType.Body, InventorySlotType.Legs, InventorySlotType.Amulet])
                if (Array.Find(found, it => (it.slotType & 1 << (int)slot) != 0) is { } item) Give(item);
        }
        foreach (string kit in (string[])["AidKit_Medium", "AidKit_Small", "AidKit_Small"]) Give(DataBaseManager.GetItem(kit)!);
        var stats = PlayerManager.instancePlayer!.playerStatsManager;
        stats.ChangeHealthValue(stats.healthLimit.Value);
    }

    static void Give(ItemData item) => ItemActionManager.TryAddItem(new() { data = item });
}
