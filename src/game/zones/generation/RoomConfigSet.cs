namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// The rooms that a plan may still use, by layer, in the order in which they are tried. The main path climbs from the lowest layer up, and gets so many rooms
/// in each; rooms of layer 0 may help out anywhere.
/// </summary>
public sealed partial class RoomConfigSet
{
    readonly int[] layers; // those from 1 on that have rooms, in their order
    int curLayerIdx; // which of them the main path is in

    // by layer
    readonly List<RoomConfig>[] rooms;
    readonly int[] plannedRoomCount, usedRoomCount; // how many rooms the main path is to have there, and has
    readonly int[] obligRoomCount, usedObligRoomCount; // how many obligatory rooms there are, and are planned

    List<RoomConfig>? anyLayerRooms; // the rooms of all layers in one list; null until it is asked for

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
        layers = other.layers;
        curLayerIdx = other.curLayerIdx;
        rooms = [.. other.rooms.Select(pool => new List<RoomConfig>(pool))];
        plannedRoomCount = other.plannedRoomCount;
        usedRoomCount = [.. other.usedRoomCount];
        obligRoomCount = [.. other.obligRoomCount];
        usedObligRoomCount = [.. other.usedObligRoomCount];
    }

    public RoomConfigSet TakeSnapshot() => new(this);

    public static bool IsOblig(RoomConfig config) => config.spawnPriority > 0;

    public int curLayer => layers.Length == 0 ? 0 : layers[curLayerIdx]; // the layer that the main path is in; 0 when there are no others
    public int mainPathRoomCount => layers.Length == 0 ? rooms[0].Count : layers.Sum(layer => rooms[layer].Count); // how many there are to choose from
    public int oblig0LayerRoomCount => layers.Length == 0 ? 0 : obligRoomCount[0];
    public int AvailZeroLevelRoomCount => rooms[0].Count;

    /// <summary>Finds the rooms that may come next on the main path, in the next layer if this one has all of its own. Null when all layers are done.</summary>
    public RoomConfig[]? GetCurLayerMainPathRooms()
    {
        if (layers.Length == 0) return rooms[0].Count > 0 ? [.. rooms[0]] : null;
        while (!NeedsRooms(curLayer))
        {
            if (curLayerIdx == layers.Length - 1) return null;
            curLayerIdx++;
        }
        return HasPlannedCount(curLayer) ? [.. rooms[curLayer].Where(IsOblig)] : [.. rooms[curLayer], .. rooms[0]];
    }

    bool NeedsRooms(int layer)
    {
        bool lacksObligRoom = usedObligRoomCount[layer] < obligRoomCount[layer];
        bool hasCandidates = rooms[layer].Count > 0 || rooms[0].Count > 0;
        return lacksObligRoom || hasCandidates && !HasPlannedCount(layer);
    }

    bool HasPlannedCount(int layer) => usedRoomCount[layer] >= plannedRoomCount[layer];

    /// <summary>Notes a room that the main path has used. One of layer 0 takes a place of the present layer.</summary>
    public void MarkMainPathRoomAsUsed(RoomConfig room)
    {
        usedRoomCount[curLayer]++;
        MarkNonMainPathRoomAsUsed(room);
    }

    /// <summary>Notes a room that was used elsewhere. A unique room is removed from all lists; any other goes to their end.</summary>
    public void MarkNonMainPathRoomAsUsed(RoomConfig room)
    {
        bool hasLayer = room.layer < rooms.Length; // a room of another set may have a higher one
        if (IsOblig(room) && hasLayer) usedObligRoomCount[room.layer]++;
        foreach (var pool in anyLayerRooms == null ? rooms : [.. rooms, anyLayerRooms])
        {
            bool wasListed = pool.Remove(room);
            if (wasListed && !room.isUnique) pool.Add(room);
        }
    }

    /// <summary>The extra rooms for a room: of its layer, or of the nearest one that has any.</summary>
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
