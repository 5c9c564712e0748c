namespace LanternsBelow.ZoneGeneration;

/// <summary>Plans the secret rooms: most of them before the extra rooms take the places, and those that are still missing after them.</summary>
public sealed partial class ZonePlanner
{
    const int MaxRounds = 20; // how often the second pass tries again

    /// <summary>How many secret rooms are still missing, counted either way: in number, or of those that must be in the zone.</summary>
    int CountSecretRoomsToBuild()
    {
        int missingObligRooms = FindMissingRooms(it => it.type == RoomType.Secret).Length;
        return Math.Max(secretRoomsCount - state.plannedSecretRoomsCounter, missingObligRooms);
    }

    void PlanSecretRoomsPass0()
    {
        int wanted = CountSecretRoomsToBuild();
        if (wanted == 0) return;
        Tell(Log.Message, $"Need to plan {wanted} secret rooms of total {secretRoomsCount}.");
        int planned = TryPlanSecretRooms();
        Tell(Log.Message, $"Planning secret rooms. Pass 0. Planned {planned} rooms.");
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

    /// <summary>Plans an extra room anywhere. False if none fits any more.</summary>
    bool PlanHelperExtraRoom() => PlanExtraRoomsAt(state.GetRooms(ExcludeRooms.None), ExtraRoomAttachMode.AnyLayer, wanted: 1) > 0;

    /// <summary>Plans secret rooms: at most one beside each room, and none beside the first and the final one. Returns how many.</summary>
    int TryPlanSecretRooms()
    {
        int wanted = CountSecretRoomsToBuild();
        if (wanted == 0) return 0;
        int planned = 0;
        foreach (var parent in state.GetRooms(ExcludeRooms.SecretAttached | ExcludeRooms.Final))
        {
            if (parent.config.type == RoomType.First || !TryPlanSecretRoomBeside(parent)) continue;
            planned++;
            // This compares all secret rooms so far with those that were missing, so it may leave some to the next pass. Saved zones were planned so
            if (state.plannedSecretRoomsCounter >= wanted) break;
        }
        return planned;
    }

    bool TryPlanSecretRoomBeside(RoomDisposition parent)
    {
        foreach (var area in SelectUnusedDoorsSortedByPriority(parent))
        {
            if (AttachSecretRoom(parent, area) is not { } added) continue;
            FillObligatoryDoors(added);
            return true;
        }
        return false;
    }
}
