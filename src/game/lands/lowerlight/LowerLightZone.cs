namespace LanternsBelow;

/// <summary>The zone of the Lower Light, to which every hero comes home.</summary>
public static class LowerLightZone
{
    public static readonly Asset<ZoneConfig> LowerLight = new("Zones/Save_LowerLight", () => new()
    {
        localizationZoneName = Texts.LowerLight, isSaveZone = true, rooms = [RoomConfig.Load("lowerlight/lower_light")],
        songs = [AudioClip.Load("music/explore_light")],
    });
}
