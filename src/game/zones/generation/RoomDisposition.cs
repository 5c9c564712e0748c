namespace LanternsBelow.ZoneGeneration;

/// <summary>The reason for which a room was planned. A Special one is there because a door names it.</summary>
public enum RoomAssignment { MainPath, Extra, Secret, Special }

/// <summary>A planned room.</summary>
public sealed class RoomDisposition(RoomCoord pos, RoomConfig config, RoomAssignment assignment)
{
    public readonly RoomCoord pos = pos; // its lower left corner, in tiles of the zone
    public readonly RoomConfig config = config;
    public readonly RoomAssignment assignment = assignment;
    public int assignedLayer; // the layer of the main path that it was planned for; 0 when none
    public Room room = null!; // the room that was built from this plan; null before

    /// <summary>The doors through which the main path has gone on. They stay here if the room behind is taken back, so that none is tried twice.</summary>
    readonly List<DoorArea> usedDoors = [];

    public void MarkDoorAsUsed(DoorArea area) => usedDoors.Add(area);
    public bool IsDoorUsed(DoorArea area) => usedDoors.Contains(area);

    /// <summary>
    /// Whether other rooms may be joined to it. None to a secret one, nor to one that a door names: that door may have a lock, and there must be no way
    /// round it.
    /// </summary>
    public bool isOpenToOthers => config.type != RoomType.Secret && assignment != RoomAssignment.Special;

    public MinMaxCoord rect => new(pos.x, pos.x + config.area.width, pos.y, pos.y + config.area.height);
}
