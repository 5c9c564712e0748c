namespace LanternsBelow.ZoneGeneration;

/// <summary>Chooses the enemies of the zone and fills its chests, once all rooms are built.</summary>
public sealed partial class ZoneGenerator
{
    static ZoneConfig Zone => ZoneManager.instance!.zoneConfig;

    /// <summary>The rooms to be filled. What is in a preserved room was dealt out before.</summary>
    IEnumerable<Room> Rooms => ZoneManager.instance!.roomCatalog.Where(it => it != preservedRoom);

    public void ConfigurateLevel() => WithOwnDice(() =>
    {
        GenerateZoneMonsterList();
        var limits = FillFurnitureLoot();
        ChooseRandomChests();
        GenerateChests(limits);
        GenerateZoneMoney();
        // things that are dealt out over the whole zone: the first place of each kind deals for all of them
        foreach (var first in Rooms.SelectMany(it => it.roomPropsContainer.AllBelow<IDealtOut>(inactiveToo: true)).DistinctBy(it => it.GetType()).ToArray())
            first.Deal(Rooms, isAnew: !ZoneManager.instance!.isResumed);
    });

    public void GenerateZoneMonsterList()
    {
        if (Zone.zonePossibleMonsters is { Length: > 0 } lists) possibleEnemies = lists[Rng.Int(0, lists.Length)];
        var certain = Rooms.SelectMany(it => it.Object.AllBelow<MonsterSpawnPoint>(inactiveToo: true)).Select(it => it.specialEnemy)
            .OfType<Template>().Distinct();
        foreach (var template in certain.Concat(possibleEnemies?.zonePossibleMonsters ?? [])) template.Preload();
    }

    Chest[] ChestsOf(ChestType type) => [.. Rooms.SelectMany(it => it.GetAllChests(type))];

    /// <summary>Deals the general items out evenly among the furniture. Returns how many more of each may still be found anywhere.</summary>
    Dictionary<ItemData, int> FillFurnitureLoot()
    {
        Dictionary<ItemData, int> limits = [];
        var furniture = ChestsOf(ChestType.Furniture);
        List<Chest> waiting = [];
        foreach (var general in Zone.zoneChestProps.furnitureGeneralItems)
        {
            int amount = Rng.Int(general.minAmount, general.maxAmount);
            if (!DataBaseManager.isKeyContein(general.item) || DataBaseManager.GetItem(general.item) is not { } item) continue;
            limits[item] = general.maxAmount - amount;
            for (int i = 0; i < amount && furniture.Length > 0; i++)
            {
                if (waiting.Count == 0) waiting.AddRange(furniture);
                int index = Rng.Int(0, waiting.Count);
                waiting[index].additionalItems.Add(item);
                waiting.RemoveAt(index);
            }
        }
        return limits;
    }

    /// <summary>Chooses the kind of each random chest, in the zone's proportions.</summary>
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

    /// <summary>Fills the chests and the furniture. Each slot first gets an item that the hero does not carry and that no other slot has got.</summary>
    void GenerateChests(Dictionary<ItemData, int> limits)
    {
        Chest[] chests = [.. Rooms.SelectMany(it => it.GetAllChests())];
        foreach (var chest in chests) chest.InitLoot();
        foreach (var chest in chests) chest.currentSlotsSetting = [.. chest.additionalSlotsSetting.Where(it => it.chance > Rng.Int(0, 100))];

        HashSet<ItemData> carried = [.. PlayerInventoryManager.GetCurrentHeroInventory()?.allItems.Select(it => it.item?.data).OfType<ItemData>() ?? []];
        var all = Enum.GetValues<ChestType>()
            .ToDictionary(type => type, type => Zone.zoneChestProps.GetCommonItemsOfType(type).Where(it => !it.isLocked).ToArray());
        var fresh = all.ToDictionary(it => it.Key, it => it.Value.Where(item => it.Key == ChestType.Furniture || !carried.Contains(item)).ToList());
        foreach (var chest in chests)
            foreach (var slot in chest.currentSlotsSetting)
                if (GetItemForChestSlot(all[slot.type], fresh[slot.type], limits) is { } item) chest.additionalItems.Add(item);
    }

    /// <summary>Chooses an item for a slot: a fresh one while there are any, then one of all, as far as the limits allow.</summary>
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

    /// <summary>Shares the zone's money out. The better the chest, the larger its share; a kind that the zone lacks leaves its share to the others.</summary>
    void GenerateZoneMoney()
    {
        bool hasCommon = ChestsOf(ChestType.CommonChest).Length > 0, hasRare = ChestsOf(ChestType.RareChest).Length > 0;
        (ChestType Type, float Weight)[] shares = (hasCommon, hasRare) switch
        {
            (false, _) => [(ChestType.Furniture, 0.1f), (ChestType.RareChest, 0.4f), (ChestType.EpicChest, 0.5f)],
            (_, false) => [(ChestType.Furniture, 0.1f), (ChestType.CommonChest, 0.3f), (ChestType.EpicChest, 0.6f)],
            _ => [(ChestType.Furniture, 0.1f), (ChestType.CommonChest, 0.2f), (ChestType.RareChest, 0.3f), (ChestType.EpicChest, 0.4f)],
        };
        int money = Rng.Int(Zone.moneyAmount.Min, Zone.moneyAmount.Max), intelligence = Rng.Int(Zone.intelligenceAmount.Min, Zone.intelligenceAmount.Max);
        foreach (var (type, weight) in shares)
            Spread(type, weight * money, least: 1, most: type == ChestType.Furniture ? 5 : 100, (chest, some) => chest.moneyAmount += some);
        foreach (var (type, weight) in shares)
            Spread(type, weight * intelligence, least: 0, most: type == ChestType.Furniture ? 5 : 50, (chest, some) => chest.intelligenceAmount += some);
    }

    /// <summary>Spreads something over at least half of the chests of a kind, in rounds, until all is gone.</summary>
    /// <param name="least">the least that a chest gets in a round</param>
    /// <param name="most">is never quite reached</param>
    void Spread(ChestType type, float total, int least, int most, Action<Chest, int> give)
    {
        var chests = ChestsOf(type);
        if (chests.Length == 0) return;
        int receivers = chests.Length == 1 ? 1 : Rng.Int(chests.Length / 2, chests.Length);
        chests.Shuffle();
        while (total > 0)
            foreach (var chest in chests.AsSpan(0, receivers))
            {
                int some = Rng.Int(least, most);
                give(chest, some);
                total -= some;
            }
    }
}
