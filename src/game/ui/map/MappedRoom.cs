namespace LanternsBelow;

/// <summary>The kinds of things that have a sign on the map until they are used up.</summary>
public enum MapObjType { None, Shop, InfoShop, Chest, Pickable, Quest, Checkpoint, Altar, WayOut }

/// <summary>The sign of a thing in a room. It is removed when the thing is used up.</summary>
public sealed record MappedRemovableObj(MapObjType type, SceneObject sceneObject, SceneObject icon);

/// <summary>A room on the map: its lines, its floor, its signs, and the rooms that can be selected next.</summary>
public sealed class MappedRoom(Room room, SceneObject container)
{
    public readonly Room room = room;
    public readonly SceneObject container = container;
    public readonly List<Image> walls = []; // the lines around it
    public readonly List<Image> floor = [];
    public readonly List<MappedRemovableObj> mappedObjs = [];
    public readonly Dictionary<Direction4, RoomConnections> connections = [];

    /// <summary>Signs that a room has only once, if at all: for its enemies, for the way by which the hero came into the zone, and for the way out.</summary>
    public SceneObject? enemy, zoneEnter, portal;
    public MapLook? color; // of its lines and its floor

    Room[]? roomsByDistance; // all others of the zone, the nearest first

    public bool ContainsObj(SceneObject it) => mappedObjs.Exists(mark => mark.sceneObject == it);

    public void RemoveObject(SceneObject it)
    {
        if (mappedObjs.Find(mark => mark.sceneObject == it) is not { } mark) return;
        mark.icon.Destroy();
        mappedObjs.Remove(mark);
    }

    public void ChangeColor(MapLook look)
    {
        if (color == look) return;
        color = look;
        foreach (var line in walls) line.Colour = look.line;
        foreach (var tiles in floor) tiles.Colour = look.fill;
    }

    /// <summary>Finds the rooms to which the selection can move on each side: those behind doors or, without any, the nearest one there.</summary>
    public void GetConnections(ZoneGeneration.ZoneGenerationState zone)
    {
        foreach (var direction in (Direction4[])[Direction4.Down, Direction4.Up, Direction4.Left, Direction4.Right])
        {
            var behind = GetConnectedRooms(direction);
            if (behind.Length == 0 && GetClosestRoomByDirection(zone, direction) is { } far) behind = [far];
            connections[direction] = new(behind);
        }
    }

    public Room? GetConnection(Direction4 direction) => connections.GetValueOrDefault(direction)?.GetNext();

    Room[] GetConnectedRooms(Direction4 direction) =>
        [.. from door in room.GetDoorsByDirection(direction)
            where !door.props.area.isDecorative && door.connectedDoor is { props.room.IsAvailForJoystSelect: true }
            select door.connectedDoor!.props.room];

    Room? GetClosestRoomByDirection(ZoneGeneration.ZoneGenerationState zone, Direction4 direction)
    {
        roomsByDistance ??= [.. from it in zone.rooms where it.room != room orderby Vector2.DistanceSquared(it.room.center, room.center) select it.room];
        return Array.Find(roomsByDistance, it => it.IsAvailForJoystSelect && AngleHelper.Vector2Direction4(it.center - room.center) == direction);
    }
}

/// <summary>The rooms on one side of a room.</summary>
public sealed class RoomConnections(Room[] rooms)
{
    int usedRoomIdx; // the one that was returned last

    /// <summary>Returns the rooms in turn, beginning with the second one.</summary>
    public Room? GetNext()
    {
        if (rooms.Length < 2) return rooms.FirstOrDefault();
        usedRoomIdx = (usedRoomIdx + 1) % rooms.Length;
        return rooms[usedRoomIdx];
    }
}
