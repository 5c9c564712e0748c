namespace LanternsBelow;

/// <summary>Zones for developers.</summary>
public static class TestZones
{
    public static string room = "test/library";

    /// <summary>A zone of the one room in <see cref="room"/>.</summary>
    public static readonly Asset<ZoneConfig> RoomTest = new("Zones/_EditorRoomTest", () => new()
    {
        rooms = [RoomConfig.Load(room)], zonePossibleMonsters = [new("Test", NewCultistRifle.Template, NewCultistMelee.Template)], exit = PortalExit.Test,
        moneyAmount = (300, 400), intelligenceAmount = (60, 100),
        zoneChestProps = new()
        {
            itemsOfType = type => ItemTable.Found(type == ChestType.EpicChest ? "epic" : "common", "Catacombs", ZoneManager.instance!.Hero),
        },
    });
}
