namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// The rooms that a plan may still use, by layer, in the order in which they are tried, and how many rooms the main path gets in each layer.
/// The path climbs from layer 1 up; rooms of layer 0 may help out anywhere.
/// </summary>
public sealed class RoomConfigSet
{
    readonly List<RoomConfig>[] pools;
    readonly int[] layers, planned, obligatory, used, usedObligatory;
    int current;

    public RoomConfigSet(IReadOnlyCollection<RoomConfig> allRooms)
    {
        int count = 1 + allRooms.Select(it => it.layer).DefaultIfEmpty().Max();
        (planned, obligatory, used, usedObligatory) = (new int[count], new int[count], new int[count], new int[count]);
        pools = [.. Enumerable.Range(0, count).Select(layer => allRooms.Where(it => it.layer == layer).ToList())];
        layers = [.. Enumerable.Range(1, count - 1).Where(layer => pools[layer].Count > 0)];
        for (int layer = 0; layer < count; layer++)
        {
            pools[layer].Shuffle();
            pools[layer] = [.. pools[layer].OrderByDescending(it => it.spawnPriority)];
            obligatory[layer] = pools[layer].Count(IsOblig);
        }
    }

    RoomConfigSet(RoomConfigSet other)
    {
        pools = [.. other.pools.Select(pool => new List<RoomConfig>(pool))];
        (layers, planned, current) = (other.layers, other.planned, other.current);
        (obligatory, used, usedObligatory) = ([.. other.obligatory], [.. other.used], [.. other.usedObligatory]);
    }

    /// <summary>The layer that the main path is in; 0 when there are no others.</summary>
    public int curLayer => layers.Length == 0 ? 0 : layers[current];
    public int oblig0LayerRoomCount => obligatory[0];
    public bool HasMainPathRooms => layers.Length > 0 || pools[0].Count > 0;

    public static bool IsOblig(RoomConfig config) => config.spawnPriority > 0;

    public RoomConfigSet TakeSnapshot() => new(this);

    /// <summary>Shares the rooms of the main path out among the layers: by how much there is to choose from, and never fewer than must be.</summary>
    public void PlanMainPath(int wanted)
    {
        if (layers.Length == 0) return;
        wanted = Math.Max(wanted, layers.Sum(layer => obligatory[layer]));
        foreach (int layer in layers) planned[layer] = obligatory[layer];
        if (layers.Length >= wanted) // first the last layer, then the first, then some between
        {
            int[] between = layers.Length > 2 ? layers[1..^1] : [];
            between.Shuffle();
            foreach (int layer in (int[])[layers[^1], layers[0], .. between])
                if (planned[layer] == 0 && layers.Sum(it => planned[it]) < wanted) planned[layer] = 1;
        }
        else
            foreach (int layer in layers) planned[layer] = Math.Max(1, planned[layer]);
        while (layers.Sum(layer => planned[layer]) < wanted)
            planned[layers.MaxBy(layer => pools[layer].Count * 1000 / Math.Max(1, planned[layer]))]++;
        Log.Message($"Planned room count for each layer: {string.Join(", ", layers.Select(layer => planned[layer]))}");
    }

    /// <summary>What may come next on the main path; null when every layer has its rooms.</summary>
    public RoomConfig[]? GetCurLayerMainPathRooms()
    {
        if (layers.Length == 0) return pools[0].Count > 0 ? [.. pools[0]] : null;
        while (!NeedsRooms(curLayer))
        {
            if (current == layers.Length - 1) return null;
            current++;
        }
        return [.. pools[curLayer], .. pools[0]];
    }

    public void MarkMainPathRoomAsUsed(RoomConfig room)
    {
        used[curLayer]++;
        MarkAsUsed(room);
    }

    /// <summary>What is unique is gone; anything else is offered last next time.</summary>
    public void MarkAsUsed(RoomConfig room)
    {
        if (IsOblig(room) && room.layer < usedObligatory.Length) usedObligatory[room.layer]++;
        foreach (var pool in pools)
            if (pool.Remove(room) && !room.isUnique) pool.Add(room);
    }

    /// <summary>Of the parent's layer, or of the nearest one that has any.</summary>
    public RoomConfig[] GetExtraRooms(RoomConfig parent)
    {
        if (parent.layer > 0 && parent.layer < pools.Length && pools[parent.layer].Count > 0) return [.. pools[parent.layer]];
        return layers.Length == 0 ? GetZeroLayerRooms() : [.. pools[layers.MinBy(layer => Math.Abs(layer - parent.layer))]];
    }

    public RoomConfig[] GetZeroLayerRooms() => [.. pools[0]];
    public RoomConfig[] GetAnyLayerRooms() => [.. pools.SelectMany(it => it)];

    /// <summary>Of the parent's layer and those above it, then those that may be anywhere.</summary>
    public RoomConfig[] GetSecretRooms(RoomConfig parent)
    {
        List<RoomConfig> found = [];
        foreach (int layer in layers.Where(it => it >= parent.layer))
        {
            var pool = pools[layer].ToArray();
            pool.Shuffle();
            found.AddRange(pool);
        }
        return [.. found, .. pools[0]];
    }

    public void AddRoomsToZeroLayer(RoomConfig[] newRooms)
    {
        pools[0].InsertRange(0, newRooms);
        obligatory[0] += newRooms.Count(IsOblig);
    }

    bool NeedsRooms(int layer) =>
        usedObligatory[layer] < obligatory[layer] || used[layer] < planned[layer] && (pools[layer].Count > 0 || pools[0].Count > 0);
}
