namespace LanternsBelow;

/// <summary>The zones where the hero fights the five sleeping gods, the last enemies of a story. Each has one room.</summary>
public static class LegendZones
{
    /// <summary>Factors on the damage of enemies for each hero, in the order of <see cref="HeroType"/>. They make each fight equally hard for all.</summary>
    static readonly float[]
        reef = [0.61f, 1.22f, 0.65f, 1.4f, 0.92f],
        hall = [0.7f, 1.2f, 0.88f, 1.3f, 1.1f],
        wood = [0.95f, 1.5f, 0.49f, 1.25f, 0.54f],
        stage = [1.2f, 1.18f, 1.1f, 1.05f, 1.2f],
        bars = [1.5f, 1.53f, 0.7f, 1.75f, 0.73f];

    public static readonly Asset<ZoneConfig>
        Dagon = Night("Legend_Dagon", Texts.LongCall, "long_call", "long_call", reef, "Innsmouth"),
        Cthulhu = Night("Legend_Cthulhu", Texts.SleepersHall, "sleepers_hall", "night_hall", hall),
        ShubNiggurath = Night("Legend_ShubNiggurath", Texts.OldestWood, "oldest_wood", "night_wood", wood, haste: 1.5f),
        Nyarlathotep = Night("Legend_Nyarlathotep", Texts.Understudy, "understudy", "night_stage", stage, haste: 0),
        Azathoth = Night("Legend_Azathoth", Texts.LastBars, "last_bars", "night_bars", bars, haste: 0);

    /// <param name="damage">the factors on the damage of enemies</param>
    /// <param name="haste">how many tiles a second enemies are faster than elsewhere</param>
    static Asset<ZoneConfig> Night(string name, int text, string room, string song, float[] damage, string landscape = "Legend", float haste = 1) =>
        new("Zones/" + name, () => new()
        {
            localizationZoneName = text, chapter = 4, landscape = landscape, rooms = [RoomConfig.Load("legends/" + room)],
            songs = AudioClip.LoadTakes("music/" + song)[..1], // only the first part of the song: during the fight, the night changes to the others
            enemyHealth = 1.15f, damageByHero = damage, enemyHaste = haste, isNight = true,
        });
}
