using LanternsBelow;

/// <summary>What a hero carries who has come so far.</summary>
static class Outfit
{
    static readonly string[] Tiers = ["common", "common", "rare", "rare", "epic"];

    /// <summary>Something of the chapter's tier for each part of the body, and the kits that lie on the way.</summary>
    public static void Equip(HeroType type, int chapter, Random dice)
    {
        foreach (var slot in (InventorySlotType[])[InventorySlotType.Weapon, InventorySlotType.Head, InventorySlotType.Body, InventorySlotType.Legs, InventorySlotType.Amulet])
        {
            string tier = chapter < 0 ? "" : Tiers[Math.Min(slot == InventorySlotType.Weapon ? chapter + 1 : chapter, Tiers.Length - 1)]; // weapons come first
            var found = ItemTable.Found(tier, "Catacombs", type).Where(it => it.isEquipable && (it.slotType & 1 << (int)slot) != 0).ToArray();
            if (found.Length > 0) Give(found[dice.Next(found.Length)]);
        }
        foreach (string kit in (string[])["AidKit_Medium", "AidKit_Small", "AidKit_Small"]) Give(DataBaseManager.GetItem(kit)!);
        var stats = PlayerManager.instancePlayer!.playerStatsManager;
        stats.ChangeHealthValue(stats.healthLimit.Value);
    }

    static void Give(ItemData item) => ItemActionManager.TryAddItem(new() { data = item });
}
