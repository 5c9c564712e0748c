namespace LanternsBelow;

/// <summary>What sellers choose their stock from. It depends on the hero, the chapter and the land.</summary>
static class Goods
{
    public static readonly float[] SellRatios = [1, 1, 1.2f, 1.5f, 1.8f];

    /// <summary>The chapter that the stock is chosen for, from 0, the prologue; in the hub, the one that comes next.</summary>
    public static int Chapter
    {
        get
        {
            if (ZoneManager.instance!.zoneConfig is { isSaveZone: false } zone) return zone.chapter;
            const int Prologue = -1; // a story counts its chapters from there
            int done = (StoryController.currentStory?.caseData.zoneList.currentChapter ?? Prologue) - Prologue;
            return Math.Clamp(done + 1, 1, SellRatios.Length - 1);
        }
    }

    public static HeroType Hero => ZoneManager.instance!.Hero;

    /// <summary>The rarity of weapons on sale in this chapter. Sellers also have better ones of their own.</summary>
    static Rarity Tier => Chapter switch { < 2 => Rarity.Common, 2 => Rarity.Rare, _ => Rarity.Epic };

    /// <summary>Makes a shop with the usual stock, which sellers may change. <see cref="ShopProperty"/> says what each slot is for.</summary>
    public static ShopProperty Common(string seller, string photo, int name, int greeting)
    {
        var amulets = Of<ClothesData>(seller).Where(IsAmulet);
        if (!amulets.Any()) amulets = Found<ClothesData>(Rarity.Common).Where(IsAmulet);
        return new()
        {
            sellRatio = SellRatios[Chapter], buyRatio = 0.15f, nameId = name, greetingId = greeting, portret = Tale.Photograph(photo),
            medicSlot = Only(Chapter < 2 ? "AidKit_Small" : "AidKit_Medium"),
            megicSlot = Any(Of<UsableItemData>(seller).Where(it => !it.Id.StartsWith("AidKit", StringComparison.Ordinal) && it.Id != "Chocolate")),
            keySlot = Only("Chocolate"), specialSlot = Any([.. Of<SpecialItemData>(seller), .. Found<SpecialItemData>(Rarity.Common)]),
            artefactForPlayerSlot = Any([.. Of<WeaponData>(seller).Where(it => ItemTable.RarityOf(it) >= Tier), .. Found<WeaponData>(Tier)]),
            allArtefactSlot = Any([.. Of<ClothesData>(seller).Where(IsWorn), .. Found<ClothesData>(Rarity.Common).Where(IsWorn),
                .. Found<ClothesData>(Rarity.Rare).Where(IsWorn)]),
            anyArtefactSlot = Any(amulets),
            lockedArtefactSlot = Any(Found<ItemData>(Chapter < 2 ? Rarity.Rare : Rarity.Epic).Where(it => it is WeaponData or ClothesData)),
        };
    }

    public static ShopSlotProperty Only(string item) => new() { conreteItem = DataBaseManager.GetItem(item) };
    public static ShopSlotProperty Any(IEnumerable<ItemData> items) => new() { itemList = [.. items] };

    /// <summary>The seller's books. One about a sleeping god is for sale only once it is unlocked, since it opens the door to him.</summary>
    public static ItemData[] Books(string seller) => [.. Of<QuestItemData>(seller).Where(it => !it.isLocked && it.Id != "Night-light")];

    /// <summary>The items of a type that the items table lists for this seller.</summary>
    public static IEnumerable<T> Of<T>(string seller) where T : ItemData => ItemTable.SoldBy(seller, Hero).OfType<T>();

    /// <summary>The items of a type that can also be found in chests of this rarity.</summary>
    public static IEnumerable<T> Found<T>(Rarity tier) where T : ItemData =>
        ItemTable.Found(tier.ToString().ToLowerInvariant(), ZoneManager.instance!.zoneConfig.landscape, Hero).OfType<T>();
    public static bool IsAmulet(ClothesData it) => it.subItemType == ClothesType.Amulet;
    public static bool IsWorn(ClothesData it) => !IsAmulet(it);
}
