namespace LanternsBelow.ZoneGeneration;

/// <summary>Plans the secret rooms, in two passes: before the extra rooms take the space, and after them, where some are still missing.</summary>
public sealed partial class ZonePlanner
{
    const int MaxRounds = 20; // of the second pass

    int CountSecretRoomsToBuild() => Math.Max(secretRoomsCount - state.plannedSecretRoomsCounter, FindMissingRooms(it => it.type == RoomType.Secret).Length);

    void PlanSecretRoomsPass0()
    {
        int wanted = CountSecretRoomsToBuild();
        if (wanted == 0) return;
        Tell(Log.Message, $"Need to plan {wanted} secret rooms of total {secretRoomsCount}.");
        Tell(Log.Message, $"Planning secret rooms. Pass 0. Planned {TryPlanSecretRooms()} rooms.");
    }

    /// <summary>Plans secret rooms. Where no more fit, extra rooms make new walls to hide them behind.</summary>
    void PlanSecretRoomsPass1()
    {
        if (CountSecretRoomsToBuild() > 0)
        {
            int planned = 0;
            for (int round = 0; round < MaxRounds && CountSecretRoomsToBuild() > 0; round++)
            {
                if (round > 0 && !PlanHelperExtraRoom()) break;
                planned += TryPlanSecretRooms();
            }
            Tell(Log.Message, $"Planning secret rooms. Pass 1. Planned {planned} rooms.");
        }
        int missing = CountSecretRoomsToBuild();
        if (missing > 0) Tell(Log.Error, $"Not all secret rooms could be built. {missing} remaining.");
        else Tell(Log.Message, $"The desired number of secret rooms ({secretRoomsCount}) built.");
    }

    bool PlanHelperExtraRoom() => PlanExtraRoomsAt(state.GetRooms(ExcludeRooms.None), ExtraRoomAttachMode.AnyLayer, wanted: 1) > 0;

    /// <summary>Plans secret rooms: at most one beside each room, and none beside the first and the final one. Returns how many.</summary>
    int TryPlanSecretRooms()
    {
        int wanted = CountSecretRoomsToBuild(), planned = 0;
        if (wanted == 0) return 0;
        foreach (var parent in state.GetRooms(ExcludeRooms.SecretAttached | ExcludeRooms.Final).Where(it => it.config.type != RoomType.First))
            foreach (var area in SelectUnusedDoorsSortedByPriority(parent))
                if (AttachSecretRoom(parent, area) is { } added)
                {
                    planned++;
                    FillObligatoryDoors(added);
                    // compares all secret rooms so far with those that were missing, and may leave some to the next pass: saved zones were planned so
                    if (state.plannedSecretRoomsCounter >= wanted) return planned;
                    break;
                }
        return planned;
    }
}
