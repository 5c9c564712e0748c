namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// The rooms that a plan may still use, by layer, in the order in which they are tried, and how many rooms the main path gets in each layer.
/// The path climbs from the lowest layer up; rooms of layer 0 may help out anywhere.
/// </summary>
public sealed class RoomConfigSet
{
    readonly List<RoomConfig>[] rooms; // the rooms by layer
    readonly int[] layers, plannedRoomCount, obligRoomCount, usedRoomCount, usedObligRoomCount;
    List<RoomConfig>? anyLayerRooms; // the rooms of all layers in one list; null until it is asked for
    int curLayerIdx;

    public RoomConfigSet(IReadOnlyCollection<RoomConfig> allRooms, int desiredZeroLayerRoomCount = 0)
    {
        int count = 1 + allRooms.Select(it => it.layer).DefaultIfEmpty().Max();
        rooms = [.. Enumerable.Range(0, count)
            .Select(layer => allRooms.Where(it => it.layer == layer).Shuffled().OrderByDescending(it => it.spawnPriority).ToList())];
        if (desiredZeroLayerRoomCount > 0 && rooms[0].Count == 0)
            Log.Warning($"Desired {desiredZeroLayerRoomCount} 0-layer rooms, no 0-layer configs available for zone");
        layers = [.. Enumerable.Range(1, count - 1).Where(layer => rooms[layer].Count > 0)];
        obligRoomCount = [.. rooms.Select(pool => pool.Count(IsOblig))];
        plannedRoomCount = new int[count];
        usedRoomCount = new int[count];
        usedObligRoomCount = new int[count];
    }

    RoomConfigSet(RoomConfigSet other)
    {
        rooms = [.. other.rooms.Select(pool => new List<RoomConfig>(pool))];
        layers = other.layers;
        plannedRoomCount = other.plannedRoomCount;
        curLayerIdx = other.curLayerIdx;
        obligRoomCount = [.. other.obligRoomCount];
        usedRoomCount = [.. other.usedRoomCount];
        usedObligRoomCount = [.. other.usedObligRoomCount];
    }

    public RoomConfigSet TakeSnapshot() => new(this);

    public int curLayer => layers.Length == 0 ? 0 : layers[curLayerIdx]; // the layer that the main path is in; 0 when there are no others
    public int oblig0LayerRoomCount => layers.Length == 0 ? 0 : obligRoomCount[0];
    int plannedRooms => plannedRoomCount.Sum();
    public int mainPathRoomCount => layers.Length == 0 ? rooms[0].Count : layers.Sum(layer => rooms[layer].Count);
    public int AvailZeroLevelRoomCount => rooms[0].Count;

    public static bool IsOblig(RoomConfig config) => config.spawnPriority > 0;

    /// <summary>Shares the rooms of the main path out among the layers, in proportion to how many each offers, but at least its obligatory ones.</summary>
    public void GetOptimalMainPathRoomCountForLayers(int desriedRoomCount, Action<string> tell)
    {
        if (layers.Length == 0) return;
        int desired = Math.Max(desriedRoomCount, layers.Sum(layer => obligRoomCount[layer]));
        bool hasEnoughLayers = layers.Length >= desired;
        if (hasEnoughLayers) ChooseLayers(desired);
        else FillLayers(desired);
        tell($"Need {(hasEnoughLayers ? "less or equal" : "more")} rooms than room configs available. Planned room count: {plannedRooms}");
        tell($"Planned room count for each layer: {string.Join(", ", layers.Select(layer => plannedRoomCount[layer]))}");
    }

    /// <summary>Plans one room in the first layer, one in the last, and in some between.</summary>
    void ChooseLayers(int desired)
    {
        int[] others = GetMiddleLayers(desired).Shuffled();
        if (desired >= 3) plannedRoomCount[layers[0]] = plannedRoomCount[layers[^1]] = 1;
        foreach (int layer in layers) plannedRoomCount[layer] = Math.Max(plannedRoomCount[layer], obligRoomCount[layer]);
        int missing = desired - plannedRooms;
        foreach (int layer in others.Take(Math.Max(0, missing))) plannedRoomCount[layer]++;
    }

    int[] GetMiddleLayers(int desired) => (desired, layers.Length) switch
    {
        (1, _) => [layers[^1]],
        (2, _) => [layers[0], layers[^1]],
        (_, > 2) => layers[1..^1],
        _ => [.. layers],
    };

    /// <summary>Plans as many rooms in each layer as there are to choose from, more or fewer in proportion; what rounding leaves over goes to any.</summary>
    void FillLayers(int desired)
    {
        foreach (int layer in layers) plannedRoomCount[layer] = Math.Max(rooms[layer].Count, obligRoomCount[layer]);
        if (plannedRooms == desired) return;
        int[] order = layers.Shuffled();
        ScaleLayers(order, desired);
        if (plannedRooms == desired) return;
        int change = Math.Sign(desired - plannedRooms);
        foreach (int layer in order.Shuffled())
        {
            if (plannedRooms == desired) return;
            bool canChange = change > 0 || plannedRoomCount[layer] > Math.Max(1, obligRoomCount[layer]);
            if (canChange) plannedRoomCount[layer] += change;
        }
    }

    /// <summary>
    /// Plans more or fewer rooms in each layer, in proportion to those it has, until there are enough. If 12 rooms are wanted, and the layers have 2, 3 and 4,
    /// that is one more for each 3 rooms, so they get 3, 4 and 5.
    /// </summary>
    void ScaleLayers(int[] order, int desired)
    {
        int available = plannedRooms;
        float roomsPerChange = available / (float)(desired - available); // below 0 if there are too many
        float owed = 0; // parts of a room that rounding has not given to earlier layers
        foreach (int layer in order)
        {
            int before = plannedRoomCount[layer];
            owed += before / roomsPerChange;
            int scaled = Math.Max(1, (int)Math.Round((double)(owed + before)));
            if (scaled != before) owed = 0;
            plannedRoomCount[layer] = Math.Max(scaled, obligRoomCount[layer]);
            bool isEnough = desired > available ? plannedRooms >= desired : plannedRooms <= desired;
            if (isEnough) return;
        }
    }

    /// <summary>The rooms that may come next on the main path; once a layer has its number, only obligatory ones. Null when all layers are done.</summary>
    public RoomConfig[]? GetCurLayerMainPathRooms()
    {
        if (layers.Length == 0) return rooms[0].Count > 0 ? [.. rooms[0]] : null;
        while (!NeedsRooms(curLayer))
        {
            if (curLayerIdx == layers.Length - 1) return null;
            curLayerIdx++;
        }
        return usedRoomCount[curLayer] < plannedRoomCount[curLayer] ? [.. rooms[curLayer], .. rooms[0]] : [.. rooms[curLayer].Where(IsOblig)];
    }

    bool NeedsRooms(int layer) =>
        usedObligRoomCount[layer] < obligRoomCount[layer] || usedRoomCount[layer] < plannedRoomCount[layer] && (rooms[layer].Count > 0 || rooms[0].Count > 0);

    /// <summary>Notes a room that the main path has used. One of layer 0 takes a place of the present layer.</summary>
    public void MarkMainPathRoomAsUsed(RoomConfig room)
    {
        usedRoomCount[curLayer]++;
        MarkNonMainPathRoomAsUsed(room);
    }

    /// <summary>Notes a room that was used elsewhere. A unique room is removed from all lists; any other goes to their end.</summary>
    public void MarkNonMainPathRoomAsUsed(RoomConfig room)
    {
        if (IsOblig(room) && room.layer < usedObligRoomCount.Length) usedObligRoomCount[room.layer]++;
        foreach (var pool in anyLayerRooms == null ? rooms : [.. rooms, anyLayerRooms])
        {
            bool wasListed = pool.Remove(room);
            if (wasListed && !room.isUnique) pool.Add(room);
        }
    }

    /// <summary>The side rooms for a room: of its layer, or of the nearest one that has any.</summary>
    public RoomConfig[] GetExtraRooms(RoomConfig parent) => [.. rooms[GetClosestNonZeroLayer(parent.layer)]];

    int GetClosestNonZeroLayer(int layer) => layers.Length == 0 ? 0 : layers.MinBy(it => Math.Abs(it - layer));

    public RoomConfig[] GetZeroLayerRooms() => [.. rooms[0]];
    public RoomConfig[] GetAnyLayerRooms() => [.. anyLayerRooms ??= [.. rooms.SelectMany(it => it)]];

    /// <summary>The secret rooms for a room: of its layer and those above it, then those that may be anywhere.</summary>
    public RoomConfig[] GetSecretRooms(RoomConfig parent) =>
        [.. layers.Where(it => it >= parent.layer).SelectMany(layer => rooms[layer].Shuffled()), .. rooms[0]];

    public void AddRoomsToZeroLayer(RoomConfig[] newRooms)
    {
        rooms[0].InsertRange(0, newRooms);
        obligRoomCount[0] += newRooms.Count(IsOblig);
    }
}
