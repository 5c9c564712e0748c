using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Handles the hero's items as a sensible player does: wears the best, sells the rest, buys better ones and aid kits, and eats when the mind is low.</summary>
sealed class Pockets
{
    const string Chocolate = "Chocolate", SecondLife = "Ankh";
    public const string Light = "Night-light"; // always bought, since it is cheap and may be needed

    const int Kits = 6, Throws = 5; // how many aid kits and things to throw he wants to have
    const int Reserve = 150; // money that he keeps when he buys a book
    const float LeastHealth = 18; // with less, he wears nothing that lowers his health
    const float Clouded = 45, Clear = 85, Bite = 6; // of the mind: he eats below Clouded, in a shop up to Clear; one chocolate restores Bite

    Room? sorted;

    /// <summary>Sorts the items and uses what helps, once in each quiet room.</summary>
    public void Sort(UnitPlayer hero, Room room)
    {
        if (room == sorted || room.isLiveMonsters || hero.isDead) return;
        sorted = room;
        Wear(hero.inventory);
        Cure(hero);
        if (hero.playerStatsManager.mind.Value < Clouded) Eat(hero.inventory);
    }

    /// <summary>Sells and buys in the shop that is open.</summary>
    public static void Trade(UnitPlayer hero)
    {
        if (Shop.getShopInventory is not { } stock || Shop.currentProperty is not { } shop) return;
        var own = hero.inventory;
        Wear(own);
        SellOutgrown(own, shop);
        foreach (var good in stock.allItems.Select(it => it.item?.data).OfType<ItemData>().OrderByDescending(it => it.moneySellValue)) Buy(good, hero, shop);
        if (!stock.allItems.Exists(it => it.item?.data?.Id == Chocolate)) return;
        for (float mind = hero.playerStatsManager.mind.Value; mind < Clear; mind += Bite)
        {
            bool isBought = Shop.SellItem(own, DataBaseManager.GetItem(Chocolate)!, shop.currency);
            if (!isBought) return;
            Eat(own);
        }
    }

    /// <summary>Sells items that are of no use to the hero. What he wears does not lie in the bag.</summary>
    static void SellOutgrown(Inventory own, ShopProperty shop)
    {
        foreach (var slot in own.bagItems)
            while (IsOutgrown(slot.item?.data)) Shop.BuyItem(PlaceOf(own, slot), shop.currency);
    }

    static bool IsOutgrown(ItemData? item) =>
        item is { isSellable: true } && item.Type != ItemType.SpecialItem && !Heals(item) && (item.isEquipable || !item.isUsable);

    /// <summary>Buys an item if it is better than the hero's own. Also buys a night-light, books that are new to him, and as many aid kits as he needs.</summary>
    static void Buy(ItemData good, UnitPlayer hero, ShopProperty shop)
    {
        var own = hero.inventory;
        bool isBetter = WorstPlaceFor(good, own) != null || good.Id == Light && !own.allItems.Exists(it => it.item?.data == good);
        if (isBetter && Shop.IsCanSell(good, shop.currency))
        {
            Shop.SellItem(own, good, shop.currency);
            Wear(own);
        }
        else if (IsNews(good) && own.GetMoneyValue(shop.currency) > Shop.GetPriceSellItem(good, shop.currency) + Reserve) Shop.SellItem(own, good, shop.currency);
        else
            while (IsNeeded(good, own) || Cures(good, hero))
            {
                bool isBought = Shop.SellItem(own, good, shop.currency);
                if (!isBought) return;
                Cure(hero);
            }
    }

    /// <summary>Tells whether an item is a book that the hero has not read. Books about a sleeper help in that sleeper's night.</summary>
    static bool IsNews(ItemData good) => StoryController.isLastChapter && Array.Exists(LegenderyInfoItemDatabase.Asset.Value.data, it => it.item == good.Id && !it.IsFound);

    static bool IsNeeded(ItemData good, Inventory own)
    {
        int Count(Predicate<ItemData?> isCounted) => own.allItems.Sum(it => isCounted(it.item?.data) ? it.item!.count : 0);

        if (good.Id == SecondLife) return Count(it => it == good) == 0;
        if (good.Type == ItemType.SpecialItem) return own.specialSlot.isOpen && (own.specialSlot.item?.data ?? good) == good && Count(it => it == good) < Throws;
        return Heals(good) && Count(Heals) < Kits;
    }

    /// <summary>Tells whether the hero survives the use of an item.</summary>
    public static bool Survives(UnitPlayer hero, UsableItemData item) => Array.TrueForAll(item.effects, it => it.effectFactory is not
    { effectType: SpecialEffectType.ModifyStat, stat: UnitStat.Health or UnitStat.Mind, value: < 0 } price
        || hero.playerStatsManager.GetStatTotalValue(price.stat) + price.value > 0);

    /// <summary>Tells whether an item removes an effect that the hero has now.</summary>
    static bool Cures(ItemData? item, UnitPlayer hero) =>
        item is UsableItemData { events: var events } thing && Survives(hero, thing)
            && events.Exists(it => it is RemoveGlobalEffectEvent { name: var name } && hero.effectsManager.IsGlobalEffect(name));

    static void Cure(UnitPlayer hero)
    {
        if (hero.inventory.allItems.FindIndex(it => Cures(it.item?.data, hero)) is >= 0 and var slot) hero.inventory.UseSlot(slot);
    }

    static void Eat(Inventory own)
    {
        if (own.allItems.FindIndex(it => it.item?.data?.Id == Chocolate) is >= 0 and var slot) own.UseSlot(slot);
    }

    public static List<ItemSlot> Belt(Inventory own) => own.equipmentSlots.FindAll(it => it.slotType == InventorySlotType.Belt);

    /// <summary>Tells whether an item heals. Chocolate does not count, since it is for the mind.</summary>
    public static bool Heals(ItemData? item) => item is UsableItemData food && food.Adds(UnitStat.Health) && item.Id != Chocolate;

    /// <summary>Tells whether an item lowers the health limit too much.</summary>
    static bool IsTooDear(ItemData? item, Inventory own) =>
        item is ClothesData { effects: var effects } && Array.Find(effects, it => it.passiveEffectFactory.modifyStat is { stat: UnitStat.HealthLimit, value: < 0 }) is { } price
        && PlayerManager.instancePlayer!.playerStatsManager.healthLimit.Value + (IsWorn(item, own) ? 0 : price.passiveEffectFactory.modifyStat.value) < LeastHealth;

    static bool IsWorn(ItemData item, Inventory own) => own.equipmentSlots.Exists(it => it.item?.data == item);

    static void Wear(Inventory own)
    {
        foreach (var slot in own.equipmentSlots)
            if (IsTooDear(slot.item?.data, own) && own.bagItems.Find(it => it.isFree) is { } place) own.ResolveItemDrop(PlaceOf(own, slot), PlaceOf(own, place));
        foreach (var slot in own.bagItems)
        {
            if (slot.item?.data is not { } item) continue;
            bool isForTheBelt = Heals(item) || item.Id == SecondLife;
            var place = isForTheBelt ? WorstOnBelt(item, own) : WorstPlaceFor(item, own);
            if (place != null) own.ResolveItemDrop(PlaceOf(own, slot), PlaceOf(own, place));
        }
        if (own.weaponSlots is [var hand, { isOccupied: true } other] && WorthOf(other) > WorthOf(hand)) own.TrySwapWeapon();
    }

    /// <summary>Returns the belt slot for an item that heals or revives: one with another kind of item, or for a reviving one also one with an aid kit.</summary>
    static ItemSlot? WorstOnBelt(ItemData item, Inventory own)
    {
        var belt = Belt(own);
        if (item.Id == SecondLife && belt.Exists(it => it.item?.data == item)) return null;
        return belt.Find(it => !Heals(it.item?.data) && it.item?.data?.Id != SecondLife) ?? (item.Id == SecondLife ? belt[^1] : null);
    }

    static float WorthOf(ItemSlot place) =>
        place is { isOccupied: false, slotType: InventorySlotType.Weapon } ? Worth.OfBareHands(PlayerManager.instancePlayer!)
            : Worth.Of(place.item?.data, PlayerManager.instancePlayer!);

    /// <summary>Returns the slot where the hero would wear an item: an empty one, or one with an item of less value.</summary>
    static ItemSlot? WorstPlaceFor(ItemData item, Inventory own)
    {
        if (!item.isEquipable || IsTooDear(item, own) || IsWorn(item, own)) return null;
        return own.equipmentSlots.Where(it => Fits(item, it) && WorthOf(it) < Worth.Of(item, PlayerManager.instancePlayer!)).MinBy(WorthOf);
    }

    static bool Fits(ItemData item, ItemSlot slot) => slot.isOpen && slot.slotType is not (InventorySlotType.Belt or InventorySlotType.Special)
        && Inventory.isEqualSlotType(item.slotType, slot.slotType) && Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, slot.availableHero);

    static InventorySlotInfo PlaceOf(Inventory own, ItemSlot slot) => new(own.GetIndexOf(slot), own);
}
