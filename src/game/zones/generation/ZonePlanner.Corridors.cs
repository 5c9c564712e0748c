namespace LanternsBelow.ZoneGeneration;

/// <summary>Corridors between rooms that are joined already, so that a zone has loops: first straight ones, then some with a bend.</summary>
public sealed partial class ZonePlanner
{
    const int MinGap2Corridor = 1;

    void ConnectExtraRooms()
    {
        Connect((room, area) => GetConnectingDoors(room, area)
            .SelectMany(target => GetDoorDispositionSet(area, room.config, room.pos, room).Select(from => CorridorDisposition.GetStraightCorridor(from, target.Area, target.Room))));
        Report("Connected extra rooms with straight corridors");
        Connect((room, area) => GetIntersectingDoors(room, area)
            .SelectMany(target => GetDoorDispositionSet(area, room.config, room.pos, room).SelectMany(from =>
                GetDoorDispositionSet(target.Area, target.Room.config, target.Room.pos, target.Room).Select(to => CorridorDisposition.Bent(from, to))))
            .Where(it => it.IsBentValid(MinGap2Corridor)));
        Report("Connected extra rooms with bent corridors");
    }

    /// <summary>Each free door of a side room gets the first corridor that fits.</summary>
    void Connect(Func<RoomDisposition, DoorArea, IEnumerable<CorridorDisposition?>> candidates)
    {
        foreach (var room in state.GetRooms(ExcludeRooms.MainPath))
        {
            if (room.config.dontAttachExtraCorridors) continue;
            foreach (var area in SelectUnusedDoorsSortedByPriority(room))
            {
                if (candidates(room, area).FirstOrDefault(it => it != null && state.IsCorridorFree(it)) is not { } corridor) continue;
                corridor.isAdditional = true;
                state.AddCorridor(corridor);
            }
        }
    }

    /// <summary>The free doors of all other rooms but secret and final ones.</summary>
    IEnumerable<(RoomDisposition Room, DoorArea Area)> GetOtherDoors(RoomDisposition room) =>
        from other in state.GetRooms(ExcludeRooms.Final)
        where other != room && !other.config.dontAttachExtraCorridors
        from area in SelectUnusedDoorsSortedByPriority(other)
        select (other, area);

    /// <summary>Doors straight in front of this one, the nearest first.</summary>
    IEnumerable<(RoomDisposition Room, DoorArea Area)> GetConnectingDoors(RoomDisposition room, DoorArea area)
    {
        var from = DoorDisposition.Of(area, room.pos);
        int size = room.config.GetDoorPassageSize(area.orientation);
        return GetOtherDoors(room)
            .Select(it => (it.Room, it.Area, To: DoorDisposition.Of(it.Area, it.Room.pos)))
            .Where(it => it.Area.IsPair(area) && Distance(from, it.To) > 0 && (area.lineDir == LineDir.Horizontal
                ? it.To.point2.x >= from.point1.x + size && it.To.point1.x <= from.point2.x - size
                : it.To.point2.y >= from.point1.y + size && it.To.point1.y <= from.point2.y - size))
            .OrderBy(it => Distance(from, it.To)).Select(it => (it.Room, it.Area));
    }

    /// <summary>Doors that a corridor with one bend could enter: they lie ahead, and look back at its line.</summary>
    IEnumerable<(RoomDisposition Room, DoorArea Area)> GetIntersectingDoors(RoomDisposition room, DoorArea area)
    {
        var from = DoorDisposition.Of(area, room.pos);
        return GetOtherDoors(room)
            .Select(it => (it.Room, it.Area, To: DoorDisposition.Of(it.Area, it.Room.pos)))
            .Where(it => it.Area.group != area.group && Distance(from, it.To) > 0 && Distance(it.To, from) > 0)
            .OrderBy(it => Distance(from, it.To)).Select(it => (it.Room, it.Area));
    }

    /// <summary>How far the other opening reaches ahead of this one.</summary>
    static int Distance(DoorDisposition from, DoorDisposition to) => from.orientation switch
    {
        DoorOrientation.Top => to.point2.y - from.point1.y,
        DoorOrientation.Bottom => from.point1.y - to.point1.y,
        DoorOrientation.Left => from.point1.x - to.point1.x,
        _ => to.point2.x - from.point1.x,
    };
}
