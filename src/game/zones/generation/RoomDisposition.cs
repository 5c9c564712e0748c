namespace LanternsBelow.ZoneGeneration;

/// <summary>The reason for which a room was planned.</summary>
public enum RoomAssignment { MainPath, Extra, Secret, Special }

/// <summary>A planned room.</summary>
public sealed class RoomDisposition(RoomCoord pos, RoomConfig config, RoomAssignment assignment)
{
    /// <summary>Where the room's own (0, 0) lies.</summary>
    public readonly RoomCoord pos = pos;
    public readonly RoomConfig config = config;
    public readonly RoomAssignment assignment = assignment;

    /// <summary>The layer of the main path that it was planned for; 0 when none.</summary>
    public int assignedLayer;

    /// <summary>The doors through which the main path has gone on. When a step is taken back they stay here, so that no door is tried twice.</summary>
    readonly List<DoorArea> usedDoors = [];

    public void MarkDoorAsUsed(DoorArea area) => usedDoors.Add(area);
    public bool IsDoorUsed(DoorArea area) => usedDoors.Contains(area);

    /// <summary>The room that was built from this plan; null before.</summary>
    public Room room = null!;

    public MinMaxCoord rect => new(pos.x, pos.x + config.area.width, pos.y, pos.y + config.area.height);
}
