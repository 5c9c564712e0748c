namespace LanternsBelow.ZoneGeneration;

/// <summary>The reason for which a room was planned. A special one is named by a door.</summary>
public enum RoomAssignment { MainPath, Extra, Secret, Special }

/// <summary>A planned room.</summary>
public sealed class RoomDisposition(RoomCoord pos, RoomConfig config, RoomAssignment assignment)
{
    public readonly RoomCoord pos = pos; // where the room's own (0, 0) lies
    public readonly RoomConfig config = config;
    public readonly RoomAssignment assignment = assignment;
    public int assignedLayer; // the layer of the main path that it was planned for; 0 when none
    public Room room = null!; // the room that was built from this plan; null before

    /// <summary>The doors through which the main path has gone on, even if the room behind was taken back: so that it tries none twice.</summary>
    readonly List<DoorArea> usedDoors = [];

    public void MarkDoorAsUsed(DoorArea area) => usedDoors.Add(area);
    public bool IsDoorUsed(DoorArea area) => usedDoors.Contains(area);

    /// <summary>Whether other rooms may be joined to it. A door names a special room, and may have a lock that nobody should get around.</summary>
    public bool isOpenToOthers => config.type != RoomType.Secret && assignment != RoomAssignment.Special;

    public MinMaxCoord rect => new(pos.x, pos.x + config.area.width, pos.y, pos.y + config.area.height);
}
