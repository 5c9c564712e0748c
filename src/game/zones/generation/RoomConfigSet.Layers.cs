namespace LanternsBelow.ZoneGeneration;

/// <summary>Shares the rooms of the main path out among the layers.</summary>
public sealed partial class RoomConfigSet
{
    int plannedRooms => plannedRoomCount.Sum();

    /// <summary>Plans how many rooms the path gets in each layer: in proportion to how many that offers, but at least its obligatory ones.</summary>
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

    /// <summary>For a path with no more rooms than there are layers: plans one in the first, one in the last, and one each in some between.</summary>
    void ChooseLayers(int desired)
    {
        int[] drawn = GetMiddleLayers(desired).Shuffled();
        if (desired >= 3) plannedRoomCount[layers[0]] = plannedRoomCount[layers[^1]] = 1;
        foreach (int layer in layers) plannedRoomCount[layer] = Math.Max(plannedRoomCount[layer], obligRoomCount[layer]);
        int missing = desired - plannedRooms;
        foreach (int layer in drawn.Take(Math.Max(0, missing))) plannedRoomCount[layer]++;
    }

    /// <summary>The layers that are drawn for a room. The first and the last have theirs already, but not if there are only one or two rooms.</summary>
    int[] GetMiddleLayers(int desired) => (desired, layers.Length) switch
    {
        (1, _) => [layers[^1]],
        (2, _) => [layers[0], layers[^1]],
        (_, > 2) => layers[1..^1],
        _ => [.. layers],
    };

    /// <summary>For a longer path: plans as many rooms as each layer offers, or more or fewer in proportion. What rounding leaves over goes to any.</summary>
    void FillLayers(int desired)
    {
        foreach (int layer in layers) plannedRoomCount[layer] = rooms[layer].Count;
        if (plannedRooms == desired) return;
        int[] order = layers.Shuffled();
        ScaleLayers(order, desired);
        int change = Math.Sign(desired - plannedRooms);
        if (change == 0) return;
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
        float owed = 0; // parts of a room that were due to the last layers, but rounded away
        foreach (int layer in order)
        {
            int before = plannedRoomCount[layer];
            owed += before / roomsPerChange;
            int scaled = Math.Max(1, (int)MathF.Round(before + owed));
            if (scaled != before) owed = 0; // this layer has got them all, rounded; FillLayers evens the sum out
            plannedRoomCount[layer] = Math.Max(scaled, obligRoomCount[layer]);
            bool isEnough = desired > available ? plannedRooms >= desired : plannedRooms <= desired;
            if (isEnough) return;
        }
    }
}
