namespace LanternsBelow;

/// <summary>The zone of the Lower Light, the hub to which the heroes return between other zones.</summary>
public static class LowerLightZone
{
    public static readonly Asset<ZoneConfig> LowerLight = new("Zones/Save_LowerLight", () => new()
    {
        localizationZoneName = Texts.LowerLight, isSaveZone = true, rooms = [RoomConfig.Load("lowerlight/lower_light")],
        songs = [AudioClip.Load("music/explore_light")],
    });
}
