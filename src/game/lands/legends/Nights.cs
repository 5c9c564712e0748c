namespace LanternsBelow;

/// <summary>The doors of the four sleepers beside Dagon. Each leads into one room.</summary>
public static class Nights
{
    public static readonly Asset<ZoneConfig>
        Cthulhu = Night("Legend_Cthulhu", 2052, "sleepers_hall", "night_hall", damage: 1.6f),
        ShubNiggurath = Night("Legend_ShubNiggurath", 2054, "oldest_wood", "night_wood", damage: 1.4f),
        Nyarlathotep = Night("Legend_Nyarlathotep", 2056, "understudy", "night_stage", damage: 1.15f),
        Azathoth = Night("Legend_Azathoth", 2058, "last_bars", "night_bars", damage: 0.8f);

    static Asset<ZoneConfig> Night(string name, int text, string room, string song, float damage) => new("Zones/" + name, () => new()
    {
        localizationZoneName = text, chapter = 4, landscape = "Legend", rooms = [RoomConfig.Load("legends/" + room)], songs = AudioClip.LoadTakes("music/" + song)[..1],
        enemyHealth = 1.15f, enemyDamage = damage, isNight = true,
    });
}
