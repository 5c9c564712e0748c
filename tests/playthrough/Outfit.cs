using LanternsBelow;

/// <summary>Gives a hero the items that he would have by a chapter.</summary>
static class Outfit
{
    static readonly string[] Tiers = ["common", "common", "rare", "rare", "epic"], WeaponTiers = ["common", "rare", "epic"]; // weapons of a tier are found earlier than clothes

    /// <summary>The number of found items from which the hero chooses the best for each part of the body.</summary>
    const int Choice = 3;

    /// <summary>Gives the hero items of the chapter's tier for each part of the body, and the aid kits that he would have found.</summary>
    /// <param name="chapter">0 is a prologue; below 0 the hero gets only aid kits</param>
    public static void Equip(HeroType type, int chapter, Random dice, int smallKits = 2)
    {
        foreach (var slot in (InventorySlotType[])[InventorySlotType.Weapon, InventorySlotType.Head, InventorySlotType.Body, InventorySlotType.Legs, InventorySlotType.Amulet])
        {
            if (chapter < 0) break;
            if (chapter == 0 && dice.Next(5) < 2) continue; // the hero finds less in a short prologue
            var tiers = slot == InventorySlotType.Weapon ? WeaponTiers : Tiers;
            string tier = tiers[Math.Min(chapter, tiers.Length - 1)];
            var found = ItemTable.Found(tier, "Catacombs", type).Where(it => it.isEquipable && (it.slotType & 1 << (int)slot) != 0).ToArray();
            if (found.Length > 0) Give(Enumerable.Range(0, Choice).Select(_ => found[dice.Next(found.Length)]).MaxBy(it => Worth.Of(it, PlayerManager.instancePlayer!))!);
        }
        Give(DataBaseManager.GetItem("AidKit_Medium")!);
        for (int i = 0; i < smallKits; i++) Give(DataBaseManager.GetItem("AidKit_Small")!);
        Recover();
    }

    /// <summary>Gives the hero only these items.</summary>
    public static void Equip(string[] things)
    {
        foreach (string thing in things) Give(thing);
        Recover();
    }

    public static void Give(string thing) => Give(DataBaseManager.GetItem(thing) ?? throw new ArgumentException("nothing is called " + thing));

    static void Recover()
    {
        var stats = PlayerManager.instancePlayer!.playerStatsManager;
        stats.ChangeHealthValue(stats.healthLimit.Value);
    }

    static void Give(ItemData item) => ItemActionManager.TryAddItem(new() { data = item });
}
