namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// The rooms that a plan may still use, sorted by layer. The main path begins in the lowest layer, and goes on to the next one when it has as many rooms there
/// as are planned for it. Rooms of layer 0 belong to no part of the path, and may come anywhere.
/// </summary>
public sealed partial class RoomConfigSet
{
    readonly int[] layers; // the numbers of the layers that have rooms, without layer 0, in rising order
    int curLayerIdx; // the place in that list of the layer that the main path is in

    // These have an element for each layer: [2] is that of layer 2
    readonly List<RoomConfig>[] rooms; // its rooms that are left, in the order in which they are tried
    readonly int[] plannedRoomCount; // how many rooms the main path is to have there
    readonly int[] usedRoomCount; // how many of these it has already
    readonly int[] obligRoomCount; // how many of its rooms must be in the zone
    readonly int[] usedObligRoomCount; // how many of these are in the plan already

    List<RoomConfig>? anyLayerRooms; // the rooms of all layers in one list; null until it is asked for

    public RoomConfigSet(IReadOnlyCollection<RoomConfig> allRooms, int desiredZeroLayerRoomCount = 0)
    {
        int highestLayer = allRooms.Select(it => it.layer).DefaultIfEmpty().Max();
        int count = highestLayer + 1; // with layer 0
        rooms = new List<RoomConfig>[count];
        for (int layer = 0; layer < count; layer++)
            rooms[layer] = [.. allRooms.Where(it => it.layer == layer).Shuffled().OrderByDescending(it => it.spawnPriority)];
        if (desiredZeroLayerRoomCount > 0 && rooms[0].Count == 0)
            Log.Warning($"Desired {desiredZeroLayerRoomCount} 0-layer rooms, no 0-layer configs available for zone");
        layers = [.. Enumerable.Range(1, highestLayer).Where(layer => rooms[layer].Count > 0)];
        obligRoomCount = [.. rooms.Select(ofLayer => ofLayer.Count(IsOblig))];
        plannedRoomCount = new int[count];
        usedRoomCount = new int[count];
        usedObligRoomCount = new int[count];
    }

    /// <summary>Copies what planning changes. The other lists stay as they are, so both sets may share them.</summary>
    RoomConfigSet(RoomConfigSet other)
    {
        layers = other.layers;
        curLayerIdx = other.curLayerIdx;
        rooms = [.. other.rooms.Select(ofLayer => new List<RoomConfig>(ofLayer))];
        plannedRoomCount = other.plannedRoomCount;
        usedRoomCount = [.. other.usedRoomCount];
        obligRoomCount = [.. other.obligRoomCount];
        usedObligRoomCount = [.. other.usedObligRoomCount];
    }

    public RoomConfigSet TakeSnapshot() => new(this);

    /// <summary>Whether a room must be in the zone.</summary>
    public static bool IsOblig(RoomConfig config) => config.spawnPriority > 0;

    bool hasOnlyLayerZero => layers.Length == 0; // then the main path is made of its rooms

    /// <summary>The layer that the main path is in.</summary>
    public int curLayer => hasOnlyLayerZero ? 0 : layers[curLayerIdx];

    /// <summary>How many rooms are left for the main path to choose from.</summary>
    public int mainPathRoomCount => hasOnlyLayerZero ? rooms[0].Count : layers.Sum(layer => rooms[layer].Count);

    /// <summary>How many rooms of layer 0 must be in the zone, beside those of the main path.</summary>
    public int oblig0LayerRoomCount => hasOnlyLayerZero ? 0 : obligRoomCount[0];
    public int AvailZeroLevelRoomCount => rooms[0].Count;

    /// <summary>
    /// Finds the rooms that may come next on the main path. If the present layer is done, the path goes on to the next layer first. Null when all are done.
    /// </summary>
    public RoomConfig[]? GetCurLayerMainPathRooms()
    {
        if (hasOnlyLayerZero) return rooms[0].Count > 0 ? [.. rooms[0]] : null;
        while (!NeedsRooms(curLayer))
        {
            if (curLayerIdx == layers.Length - 1) return null;
            curLayerIdx++;
        }
        bool areOnlyObligRoomsLeft = HasPlannedCount(curLayer);
        return areOnlyObligRoomsLeft ? [.. rooms[curLayer].Where(IsOblig)] : [.. rooms[curLayer], .. rooms[0]];
    }

    bool NeedsRooms(int layer)
    {
        bool lacksObligRoom = usedObligRoomCount[layer] < obligRoomCount[layer];
        if (lacksObligRoom) return true;
        bool hasCandidates = rooms[layer].Count > 0 || rooms[0].Count > 0;
        return hasCandidates && !HasPlannedCount(layer);
    }

    bool HasPlannedCount(int layer) => usedRoomCount[layer] >= plannedRoomCount[layer];

    /// <summary>Notes a room that the main path has used. It counts for the present layer, even if it is one of layer 0.</summary>
    public void MarkMainPathRoomAsUsed(RoomConfig room)
    {
        usedRoomCount[curLayer]++;
        MarkNonMainPathRoomAsUsed(room);
    }

    /// <summary>Notes a room that was used elsewhere. A unique room is removed from all lists; any other goes to their end.</summary>
    public void MarkNonMainPathRoomAsUsed(RoomConfig room)
    {
        bool hasLayer = room.layer < rooms.Length; // rooms of another set are noted too, and may have a higher layer than any here
        if (IsOblig(room) && hasLayer) usedObligRoomCount[room.layer]++;
        foreach (var ofLayer in rooms) RemoveOrPutLast(room, ofLayer);
        if (anyLayerRooms != null) RemoveOrPutLast(room, anyLayerRooms);
    }

    static void RemoveOrPutLast(RoomConfig room, List<RoomConfig> list)
    {
        bool wasListed = list.Remove(room);
        if (wasListed && !room.isUnique) list.Add(room);
    }

    /// <summary>The rooms that may be attached to a planned one as extra rooms: those of its layer, or of the nearest one that has any.</summary>
    public RoomConfig[] GetExtraRooms(RoomConfig parent) => [.. rooms[GetClosestNonZeroLayer(parent.layer)]];

    int GetClosestNonZeroLayer(int layer) => hasOnlyLayerZero ? 0 : layers.MinBy(it => Math.Abs(it - layer));

    public RoomConfig[] GetZeroLayerRooms() => [.. rooms[0]];
    public RoomConfig[] GetAnyLayerRooms() => [.. anyLayerRooms ??= [.. rooms.SelectMany(ofLayer => ofLayer)]];

    /// <summary>The rooms that may be attached to a planned one as secret rooms: those of its layer and higher ones, then those that may be anywhere.</summary>
    public RoomConfig[] GetSecretRooms(RoomConfig parent) =>
        [.. layers.Where(it => it >= parent.layer).SelectMany(layer => rooms[layer].Shuffled()), .. rooms[0]];

    /// <summary>Adds rooms that may be anywhere, and are tried before the others.</summary>
    public void AddRoomsToZeroLayer(RoomConfig[] newRooms)
    {
        rooms[0].InsertRange(0, newRooms);
        obligRoomCount[0] += newRooms.Count(IsOblig);
    }
}
