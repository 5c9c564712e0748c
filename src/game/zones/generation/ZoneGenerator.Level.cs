namespace LanternsBelow.ZoneGeneration;

/// <summary>Chooses the enemies of the zone, and deals out items and money among its chests and furniture, once all rooms are built.</summary>
public sealed partial class ZoneGenerator
{
    static ZoneConfig Zone => ZoneManager.instance!.zoneConfig;

    /// <summary>The rooms to be filled: all but a preserved one, which was filled before.</summary>
    IEnumerable<Room> Rooms => ZoneManager.instance!.roomCatalog.Where(it => it != preservedRoom);

    public void ConfigurateLevel() => WithOwnDice(() =>
    {
        GenerateZoneMonsterList();
        var limits = FillFurnitureLoot();
        ChooseRandomChests();
        GenerateChests(limits);
        GenerateZoneMoney();
        DealOutThings();
    });

    /// <summary>Deals out things of which a zone has only a few, among all places for them. The first place of each kind does it for all others.</summary>
    void DealOutThings()
    {
        var places = Rooms.SelectMany(it => it.roomPropsContainer.AllBelow<IDealtOut>(inactiveToo: true));
        foreach (var firstOfKind in places.DistinctBy(it => it.GetType()).ToArray())
            firstOfKind.Deal(Rooms, isAnew: !ZoneManager.instance!.isResumed);
    }

    /// <summary>Draws the list of monsters that live in this zone, and loads the pictures of all that may appear.</summary>
    public void GenerateZoneMonsterList()
    {
        if (Zone.zonePossibleMonsters is { Length: > 0 } lists) possibleEnemies = lists[Rng.Int(0, lists.Length)];
        var spawnPoints = Rooms.SelectMany(it => it.Object.AllBelow<MonsterSpawnPoint>(inactiveToo: true));
        var namedByRooms = spawnPoints.Select(it => it.specialEnemy).OfType<Template>().Distinct();
        foreach (var template in namedByRooms.Concat(possibleEnemies?.zonePossibleMonsters ?? [])) template.Preload();
    }

    Chest[] ChestsOf(ChestType type) => [.. Rooms.SelectMany(it => it.GetAllChests(type))];

    /// <summary>Deals the items that every zone has, such as bandages, out evenly among the furniture.</summary>
    /// <returns>how many more of each of these items the chests may hold</returns>
    Dictionary<ItemData, int> FillFurnitureLoot()
    {
        Dictionary<ItemData, int> limits = [];
        var furniture = ChestsOf(ChestType.Furniture);
        List<Chest> withoutItem = []; // the furniture that gets none until all others have got as many
        foreach (var general in Zone.zoneChestProps.furnitureGeneralItems)
        {
            int amount = Rng.Int(general.minAmount, general.maxAmount);
            if (!DataBaseManager.isKeyContein(general.item) || DataBaseManager.GetItem(general.item) is not { } item) continue;
            limits[item] = general.maxAmount - amount;
            for (int i = 0; i < amount && furniture.Length > 0; i++)
            {
                if (withoutItem.Count == 0) withoutItem.AddRange(furniture);
                int index = Rng.Int(0, withoutItem.Count);
                withoutItem[index].additionalItems.Add(item);
                withoutItem.RemoveAt(index);
            }
        }
        return limits;
    }

    /// <summary>Chooses of which kind each random chest is. Of each kind there are as many as the zone's percentages say.</summary>
    void ChooseRandomChests()
    {
        RandomChest[] places = [.. Rooms.SelectMany(it => it.GetAllRandomChests())];
        var kinds = Zone.zoneChestProps.GetChestsData(places.Length);
        foreach (var place in places)
        {
            kinds.RemoveAll(it => it.amount <= 0);
            var kind = kinds[Rng.Int(0, kinds.Count)];
            kind.amount--;
            place.Initialize(kind.type);
        }
    }

    /// <summary>Fills the slots of the chests and the furniture.</summary>
    void GenerateChests(Dictionary<ItemData, int> limits)
    {
        Chest[] chests = [.. Rooms.SelectMany(it => it.GetAllChests())];
        foreach (var chest in chests) chest.InitLoot();
        foreach (var chest in chests) chest.currentSlotsSetting = [.. chest.additionalSlotsSetting.Where(it => it.chance > Rng.Int(0, 100))];

        HashSet<ItemData> carried = [.. PlayerInventoryManager.GetCurrentHeroInventory()?.allItems.Select(it => it.item?.data).OfType<ItemData>() ?? []];
        Dictionary<ChestType, ItemData[]> all = []; // the items that a slot of each type may get
        Dictionary<ChestType, List<ItemData>> fresh = []; // those that the hero does not carry, and that no slot has got yet
        foreach (var type in Enum.GetValues<ChestType>())
        {
            all[type] = [.. Zone.zoneChestProps.GetCommonItemsOfType(type).Where(it => !it.isLocked)];
            bool mayBeCarried = type == ChestType.Furniture; // it holds supplies, of which the hero always needs more
            fresh[type] = [.. all[type].Where(it => mayBeCarried || !carried.Contains(it))];
        }
        foreach (var chest in chests)
            foreach (var slot in chest.currentSlotsSetting)
                if (GetItemForChestSlot(all[slot.type], fresh[slot.type], limits) is { } item) chest.additionalItems.Add(item);
    }

    /// <summary>Chooses an item for a slot: a fresh one while there are any; then any, unless the zone has enough of it.</summary>
    static ItemData? GetItemForChestSlot(ItemData[] all, List<ItemData> fresh, Dictionary<ItemData, int> limits)
    {
        if (fresh.Count > 0)
        {
            int index = Rng.Int(0, fresh.Count);
            var chosen = fresh[index];
            fresh.RemoveAt(index);
            return chosen;
        }
        if (all.Length == 0) return null;
        var item = all[Rng.Int(0, all.Length)];
        if (!limits.TryGetValue(item, out int limit)) return item;
        if (limit < 1) return null;
        limits[item]--;
        return item;
    }

    /// <summary>
    /// Shares the zone's money and findings out among the kinds of chests. The better the kind, the larger its share. The share of a kind that the zone lacks
    /// goes to the others.
    /// </summary>
    void GenerateZoneMoney()
    {
        bool hasCommon = ChestsOf(ChestType.CommonChest).Length > 0;
        bool hasRare = ChestsOf(ChestType.RareChest).Length > 0;
        (ChestType Type, float Weight)[] shares = (hasCommon, hasRare) switch
        {
            (false, _) => [(ChestType.Furniture, 0.1f), (ChestType.RareChest, 0.4f), (ChestType.EpicChest, 0.5f)],
            (_, false) => [(ChestType.Furniture, 0.1f), (ChestType.CommonChest, 0.3f), (ChestType.EpicChest, 0.6f)],
            _ => [(ChestType.Furniture, 0.1f), (ChestType.CommonChest, 0.2f), (ChestType.RareChest, 0.3f), (ChestType.EpicChest, 0.4f)],
        };
        int money = Rng.Int(Zone.moneyAmount.Min, Zone.moneyAmount.Max);
        int findings = Rng.Int(Zone.intelligenceAmount.Min, Zone.intelligenceAmount.Max);
        foreach (var (type, weight) in shares)
            Spread(type, weight * money, least: 1, below: type == ChestType.Furniture ? 5 : 100, (chest, amount) => chest.moneyAmount += amount);
        foreach (var (type, weight) in shares)
            Spread(type, weight * findings, least: 0, below: type == ChestType.Furniture ? 5 : 50, (chest, amount) => chest.intelligenceAmount += amount);
    }

    /// <summary>Spreads money or findings over at least half of the chests of a kind. They get some in turn, until all is gone.</summary>
    /// <param name="least">the least that a chest gets in a turn</param>
    /// <param name="below">it gets less than that</param>
    void Spread(ChestType type, float total, int least, int below, Action<Chest, int> give)
    {
        var chests = ChestsOf(type);
        if (chests.Length == 0) return;
        int receivers = chests.Length == 1 ? 1 : Rng.Int(chests.Length / 2, chests.Length);
        chests.Shuffle();
        while (total > 0)
            foreach (var chest in chests.AsSpan(0, receivers))
            {
                int amount = Rng.Int(least, below);
                give(chest, amount);
                total -= amount;
            }
    }
}
