namespace LanternsBelow;

/// <summary>What each seller offers: by the hero who comes, how far he has come, and where he is.</summary>
static class Goods
{
    static readonly float[] SellRatios = [1, 1, 1.2f, 1.5f, 1.8f];

    /// <summary>In the hub, the one that comes next.</summary>
    static int Chapter => ZoneManager.instance!.zoneConfig is { isSaveZone: false } zone ? zone.chapter
        : Math.Clamp((StoryController.currentStory?.caseData.zoneList.currentChapter ?? -1) + 2, 1, SellRatios.Length - 1);
    static HeroType Hero => ZoneManager.instance!.Hero;

    public static ShopProperty Ardenvell()
    {
        var shop = Common("Ardenvell", "ardenvell", Texts.Ardenvell, greeting: Texts.HaveALook);
        shop.keySlot = Only("Night-light"); // he cannot seem to give it away
        if (Chapter > 0) return shop;
        (shop.megicSlot, shop.specialSlot) = (Only("Chocolate"), Hero == HeroType.Detective ? Only("Grenade") : shop.specialSlot);
        (shop.allArtefactSlot, shop.anyArtefactSlot, shop.lockedArtefactSlot) = (new(), new(), new()); // his first shop is a small one
        return shop;
    }

    /// <summary>She has all that was lost, late in a story even lives; and it costs the same in every year.</summary>
    public static ShopProperty Oddy()
    {
        var shop = Common("Oddy", "mrsoddy", Texts.MrsOddy, greeting: Texts.UnclaimedAfterAYearAndADay);
        (shop.sellRatio, shop.buyRatio) = (1, 0.2f);
        shop.lockedArtefactSlot = new() { itemList = Books("Oddy") };
        if (Chapter > 2) shop.megicSlot = Only("Ankh");
        return shop;
    }

    /// <summary>She pays well for rings, and for whatever else comes off a finger.</summary>
    public static ShopProperty Pike()
    {
        var shop = Common("Pike", "mourner", Texts.WidowPike, greeting: Texts.RingsToTheLeft);
        shop.buyRatio = 0.25f;
        return shop;
    }

    /// <summary>Every shell is a shingle.</summary>
    public static ShopProperty Immaculata() => Common("Immaculata", "immaculata", Texts.SisterImmaculata, greeting: Texts.LordProvides);

    /// <summary>He has had a shadow himself, and got a good price.</summary>
    public static ShopProperty Haddad() => Common("Haddad", "haddad", Texts.MrHaddad, greeting: Texts.IHadAShadow);

    /// <summary>Gold sinks, so he is glad of it.</summary>
    public static ShopProperty Moss() => Common("Moss", "moss", Texts.CaptainMoss, greeting: Texts.GoldSinks);

    /// <summary>He is paid in what the hero has found out.</summary>
    public static ShopProperty King() => new()
    {
        currency = ShopCurrency.Investigate, sellRatio = SellRatios[Chapter], buyRatio = 0.1f, nameId = Texts.YellowKing, greetingId = Texts.MoneyIsNoUseHere,
        portret = Tale.Photograph("yellowking"),
        medicSlot = Only("Ankh"), megicSlot = Any(Of<UsableItemData>("King").Where(it => it.Id.StartsWith("Bottled", StringComparison.Ordinal))), keySlot = Only("Chocolate"),
        specialSlot = Any(Found<SpecialItemData>("rare")), artefactForPlayerSlot = Any(Found<WeaponData>("epic")), allArtefactSlot = Any(Found<ClothesData>("epic").Where(IsWorn)),
        anyArtefactSlot = Any(Found<ClothesData>("epic").Where(IsAmulet)), lockedArtefactSlot = new() { itemList = Books("King") },
    };

    static ShopProperty Common(string seller, string photo, int name, int greeting) => new()
    {
        sellRatio = SellRatios[Chapter], buyRatio = 0.15f, nameId = name, greetingId = greeting, portret = Tale.Photograph(photo),
        medicSlot = Only(Chapter < 2 ? "AidKit_Small" : "AidKit_Medium"),
        megicSlot = Any(Of<UsableItemData>(seller).Where(it => !it.Id.StartsWith("AidKit", StringComparison.Ordinal) && it.Id != "Chocolate")), keySlot = Only("Chocolate"),
        specialSlot = Any([.. Of<SpecialItemData>(seller), .. Found<SpecialItemData>("common")]),
        artefactForPlayerSlot = Any(Found<WeaponData>(Chapter switch { < 2 => "common", 2 => "rare", _ => "epic" })),
        allArtefactSlot = Any([.. Found<ClothesData>("common").Where(IsWorn), .. Found<ClothesData>("rare").Where(IsWorn)]),
        anyArtefactSlot = Any(Of<ClothesData>(seller).Where(IsAmulet) is var own && own.Any() ? own : Found<ClothesData>("common").Where(IsAmulet)),
        lockedArtefactSlot = Any(Found<ItemData>(Chapter < 2 ? "rare" : "epic").Where(it => it is WeaponData or ClothesData)),
    };

    static ShopSlotProperty Only(string item) => new() { conreteItem = DataBaseManager.GetItem(item) };
    static ShopSlotProperty Any(IEnumerable<ItemData> items) => new() { itemList = [.. items] };
    static ItemData[] Books(string seller) => [.. Of<QuestItemData>(seller).Where(it => it.Id != "Night-light")];
    static IEnumerable<T> Of<T>(string seller) where T : ItemData => ItemTable.SoldBy(seller, Hero).OfType<T>();
    static IEnumerable<T> Found<T>(string tier) where T : ItemData => ItemTable.Found(tier, ZoneManager.instance!.zoneConfig.landscape, Hero).OfType<T>();
    static bool IsAmulet(ClothesData it) => it.subItemType == ClothesType.Amulet;
    static bool IsWorn(ClothesData it) => !IsAmulet(it);
}
