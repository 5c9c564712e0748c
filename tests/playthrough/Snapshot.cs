using LanternsBelow;

/// <summary>Describes in lines all that must be the same after the game was left and continued.</summary>
static class Snapshot
{
    /// <summary>The hero's mind. It falls all the time, so it may be a little lower afterwards.</summary>
    public static float Mind => PlayerManager.instancePlayer?.playerStatsManager.mind.Value ?? 0;

    /// <summary>The hero's things, and things that lie in the rooms.</summary>
    public static string[] Belongings()
    {
        var pockets = PlayerManager.instancePlayer!.inventory;
        var lying = ZoneManager.instance!.roomCatalog.SelectMany(it => it.pickableItemsContainer.AllBelow<PickableObject>(inactiveToo: true)).ToArray();
        var carried = pockets.allItems.Where(it => it.isOccupied).SelectMany(it => Enumerable.Repeat(it.item!.data!.Id, it.item.count));
        return
        [
            $"{pockets.money + lying.OfType<Money>().Sum(it => it.amount)} money", $"{pockets.investigate + lying.OfType<Intelligence>().Sum(it => it.amount)} findings",
            .. carried.Concat(lying.OfType<InventoryItem>().SelectMany(it => Enumerable.Repeat(it.itemId, it.amount))).CountBy(it => it).Select(it => $"{it.Value} {it.Key}"),
        ];
    }

    public static string[] Take()
    {
        var (zone, hero) = (ZoneManager.instance!, PlayerManager.instancePlayer!);
        int seed = zone.zoneConfig.isSaveZone ? 0 : LanternsBelow.ZoneGeneration.ZoneGenerator.Instance!.randomSeed; // the hub is always the same
        List<string> lines =
        [
            $"zone {zone.zoneConfig.Id} {seed}, room {zone.actualRoom!.number}",
            $"hero {hero.heroType}, {hero.inventory.money} money, {hero.inventory.investigate} findings",
            $"the map shows all: {MiniMap.instance is { showAll: true }}",
            .. hero.inventory.allItems.Index().Where(it => it.Item.item?.data != null).Select(it => $"slot {it.Index}: {it.Item.item!.data!.Id} x {it.Item.item.count}"),
        ];
        foreach (var room in zone.roomCatalog)
        {
            lines.Add($"{room.number} {room.roomName} at {room.Position}, visited {room.isVisited}, living {room.isVisited && room.isLiveMonsters}, "
                + $"doors {string.Join(' ', room.allDoors.Select(it => it.connectedDoor?.props.room.number))}");
            lines.AddRange(SavedThings.Write(room).Select(it => $"{room.number} {it.kind} at {Tile(it.place.X)},{Tile(it.place.Y)}: {string.Join(", ", it.kept)}"));
            foreach (var thing in room.pickableItemsContainer.AllBelow<PickableObject>(inactiveToo: true)) lines.Add($"{room.number} {thing.Object.Name} lies at {thing.Place}");
        }
        return [.. lines];
    }

    /// <summary>Rounds a coordinate to whole tiles. The small offset keeps things in the middle of a tile, which may tremble by a pixel, from being rounded both ways.</summary>
    static float Tile(float place) => MathF.Round(place + 0.05f);
}
