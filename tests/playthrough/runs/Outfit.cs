using LanternsBelow;

/// <summary>Gives a hero the items that he would have by a chapter.</summary>
static class Outfit
{
    const int Choice = 3; // items from which the hero chooses the best for each part of the body

    // The rarity of what is found in each chapter, the prologue first. Good weapons are found earlier than good clothes
    static readonly string[] clothesByChapter = ["common", "common", "rare", "rare", "epic"], weaponsByChapter = ["common", "rare", "epic"];

    /// <summary>Gives the hero what he would have found to wear, and aid kits.</summary>
    /// <param name="chapter">the last one that he has finished: 0 is the prologue; below 0 he gets only aid kits</param>
    public static void Give(HeroType type, int chapter, Random dice, int smallKits = 2)
    {
        foreach (var slot in (InventorySlotType[])[InventorySlotType.Weapon, InventorySlotType.Head, InventorySlotType.Body, InventorySlotType.Legs, InventorySlotType.Amulet])
        {
            if (chapter < 0) break;
            if (chapter == 0 && dice.Next(5) < 2) continue; // the hero finds less in a short prologue
            string[] rarities = slot == InventorySlotType.Weapon ? weaponsByChapter : clothesByChapter;
            string rarity = rarities[Math.Min(chapter, rarities.Length - 1)];
            ItemData[] found = [.. ItemTable.Found(rarity, "Catacombs", type).Where(it => it.isEquipable && (it.slotType & 1 << (int)slot) != 0)];
            if (found.Length == 0) continue;
            var choice = Enumerable.Range(0, Choice).Select(_ => found[dice.Next(found.Length)]);
            Give(choice.MaxBy(it => Worth.Of(it, PlayerManager.instancePlayer!))!);
        }
        Give("AidKit_Medium");
        for (int i = 0; i < smallKits; i++) Give("AidKit_Small");
        Heal();
    }

    /// <summary>Gives the hero only these items.</summary>
    public static void Give(string[] items)
    {
        foreach (string item in items) Give(item);
        Heal();
    }

    public static void Give(string item) => Give(DataBaseManager.GetItem(item) ?? throw new ArgumentException("no item is called " + item));

    static void Give(ItemData item) => ItemActionManager.TryAddItem(new() { data = item });

    /// <summary>Heals the hero, whose health limit may be higher now.</summary>
    static void Heal()
    {
        var stats = PlayerManager.instancePlayer!.playerStatsManager;
        stats.ChangeHealthValue(stats.healthLimit.Value);
    }
}
