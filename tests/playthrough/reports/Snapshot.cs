using LanternsBelow;

/// <summary>Describes in lines all that must be the same after the game was left and continued.</summary>
static class Snapshot
{
    /// <summary>The hero's mind. It falls all the time, so it may be a little lower afterwards.</summary>
    public static float Mind => PlayerManager.instancePlayer?.playerStatsManager.mind.Value ?? 0;

    /// <summary>The zone, the hero, and each room with what has changed in it.</summary>
    public static string[] Take()
    {
        var (zone, hero) = (ZoneManager.instance!, PlayerManager.instancePlayer!);
        int seed = zone.zoneConfig.isSaveZone ? 0 : LanternsBelow.ZoneGeneration.ZoneGenerator.Instance!.randomSeed; // the hub is always the same
        return
        [
            $"zone {zone.zoneConfig.Id} {seed}, room {zone.actualRoom!.number}",
            $"hero {hero.heroType}, {hero.inventory.money} money, {hero.inventory.investigate} findings",
            $"the map shows all: {MiniMap.instance is { showAll: true }}",
            .. hero.inventory.allItems.Index().Where(it => it.Item.item?.data != null).Select(it => $"slot {it.Index}: {it.Item.item!.data!.Id} x {it.Item.item.count}"),
            .. zone.roomCatalog.SelectMany(Describe),
        ];
    }

    static IEnumerable<string> Describe(Room room) =>
    [
        $"{room.number} {room.roomName} at {room.Position}, visited {room.isVisited}, living {room.isVisited && room.isLiveMonsters}, "
            + $"doors {string.Join(' ', room.allDoors.Select(it => it.connectedDoor?.props.room.number))}",
        .. SavedThings.Write(room).Select(it => $"{room.number} {it.kind} at {Tile(it.place.X)},{Tile(it.place.Y)}: {string.Join(", ", it.kept)}"),
        .. LyingIn(room).Select(it => $"{room.number} {it.Object.Name} lies at {it.Place}"),
    ];

    /// <summary>Rounds a coordinate to whole tiles. The small offset keeps things in the middle of a tile, which may tremble by a pixel, from being rounded both ways.</summary>
    static float Tile(float place) => MathF.Round(place + 0.05f);

    /// <summary>The sums of what the hero has and what lies in the rooms, since he may have dropped or taken something meanwhile.</summary>
    public static string[] Belongings()
    {
        var inventory = PlayerManager.instancePlayer!.inventory;
        PickableObject[] lying = [.. ZoneManager.instance!.roomCatalog.SelectMany(LyingIn)];
        var carriedItems = inventory.allItems.Where(it => it.isOccupied).SelectMany(it => Enumerable.Repeat(it.item!.data!.Id, it.item.count));
        var lyingItems = lying.OfType<InventoryItem>().SelectMany(it => Enumerable.Repeat(it.itemId, it.amount));
        return
        [
            $"{inventory.money + lying.OfType<Money>().Sum(it => it.amount)} money",
            $"{inventory.investigate + lying.OfType<Intelligence>().Sum(it => it.amount)} findings",
            .. carriedItems.Concat(lyingItems).CountBy(it => it).Select(it => $"{it.Value} {it.Key}"),
        ];
    }

    static List<PickableObject> LyingIn(Room room) => room.pickableItemsContainer.AllBelow<PickableObject>(inactiveToo: true);
}
