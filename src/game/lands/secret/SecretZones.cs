namespace LanternsBelow;

/// <summary>The zone with the secret room below the dry well, see <see cref="TillysRoom"/>.</summary>
public static class SecretZones
{
    public static readonly Asset<ZoneConfig> SmallRoom = new("Zones/Secret_Nursery", () => new()
    {
        localizationZoneName = Texts.SmallRoom, landscape = "Mansion", rooms = [RoomConfig.Load("secret/small_room")],
        songs = [AudioClip.Load("music/explore_mansion_4")],
    });
}
