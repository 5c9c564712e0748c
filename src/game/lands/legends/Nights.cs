namespace LanternsBelow;

/// <summary>The doors of the four sleepers beside Dagon. Each leads into one room.</summary>
public static class Nights
{
    public static readonly Asset<ZoneConfig>
        Cthulhu = Night("Legend_Cthulhu", 2052, "sleepers_hall"), ShubNiggurath = Night("Legend_ShubNiggurath", 2054, "oldest_wood"),
        Nyarlathotep = Night("Legend_Nyarlathotep", 2056, "understudy"), Azathoth = Night("Legend_Azathoth", 2058, "last_bars");

    static Asset<ZoneConfig> Night(string name, int text, string room) => new("Zones/" + name, () => new()
    {
        localizationZoneName = text, chapter = 4, landscape = "Legend", rooms = [RoomConfig.Load("legends/" + room)], songs = AudioClip.LoadTakes("music/explore_catacombs"),
    });
}
