namespace LanternsBelow.ZoneGeneration;

/// <summary>Decides how many rooms the main path is to have in each layer.</summary>
public sealed partial class RoomConfigSet
{
    int plannedRooms => plannedRoomCount.Sum(); // in all layers together

    /// <summary>Shares the wanted number of rooms out among the layers. Each gets at least its obligatory rooms, even if that makes the path longer.</summary>
    public void GetOptimalMainPathRoomCountForLayers(int desriedRoomCount, Action<string> tell)
    {
        if (layers.Length == 0) return;
        int desired = Math.Max(desriedRoomCount, layers.Sum(layer => obligRoomCount[layer]));
        bool isShortPath = desired <= layers.Length;
        if (isShortPath) PlanShortPath(desired);
        else PlanLongPath(desired);
        tell($"Need {(isShortPath ? "less or equal" : "more")} rooms than room configs available. Planned room count: {plannedRooms}");
        tell($"Planned room count for each layer: {string.Join(", ", layers.Select(layer => plannedRoomCount[layer]))}");
    }

    /// <summary>Plans a path with at most one room for each layer: one in the first, one in the last, and the others in random layers between them.</summary>
    void PlanShortPath(int desired)
    {
        int[] drawn = GetMiddleLayers(desired).Shuffled();
        if (desired >= 3)
        {
            plannedRoomCount[layers[0]] = 1;
            plannedRoomCount[layers[^1]] = 1;
        }
        foreach (int layer in layers) plannedRoomCount[layer] = Math.Max(plannedRoomCount[layer], obligRoomCount[layer]);
        int missing = Math.Max(0, desired - plannedRooms);
        foreach (int layer in drawn.Take(missing)) plannedRoomCount[layer]++;
    }

    /// <summary>The layers that may get a room of a short path by chance. With one or two rooms, these are the last one, or the first and the last.</summary>
    int[] GetMiddleLayers(int desired) => (desired, layers.Length) switch
    {
        (1, _) => [layers[^1]],
        (2, _) => [layers[0], layers[^1]],
        (_, > 2) => layers[1..^1],
        _ => [.. layers],
    };

    /// <summary>Plans a path with more rooms than layers: first all rooms that each layer offers; then, if their sum is wrong, more or fewer of them.</summary>
    void PlanLongPath(int desired)
    {
        foreach (int layer in layers) plannedRoomCount[layer] = rooms[layer].Count;
        if (plannedRooms == desired) return;
        int[] order = layers.Shuffled();
        ScaleLayers(order, desired);
        if (plannedRooms == desired) return;
        int correction = Math.Sign(desired - plannedRooms); // rounding has left some rooms too few (1) or too many (-1)
        foreach (int layer in order.Shuffled())
        {
            if (plannedRooms == desired) return;
            bool canChange = correction > 0 || plannedRoomCount[layer] > Math.Max(1, obligRoomCount[layer]);
            if (canChange) plannedRoomCount[layer] += correction;
        }
    }

    /// <summary>
    /// Gives each layer more or fewer rooms, in proportion to those that it has, until their sum is right. Example: the layers have 2, 3 and 4 rooms, and 12
    /// are wanted, 3 more than the 9 there are. So a layer gets one more for every 3 that it has, and they end with 3, 4 and 5.
    /// </summary>
    void ScaleLayers(int[] order, int desired)
    {
        int available = plannedRooms;
        float roomsPerChange = available / (float)(desired - available); // 3 in the example; below 0 if rooms have to go
        float change = 0; // how many rooms the layer should gain or lose: not a whole number
        foreach (int layer in order)
        {
            int before = plannedRoomCount[layer];
            change += before / roomsPerChange;
            int after = Math.Max(1, (int)MathF.Round(before + change));
            if (after != before) change = 0; // else it was too little for a whole room, and is added to the next layer's
            plannedRoomCount[layer] = Math.Max(after, obligRoomCount[layer]);
            bool isEnough = desired > available ? plannedRooms >= desired : plannedRooms <= desired;
            if (isEnough) return;
        }
    }
}
