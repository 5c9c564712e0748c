namespace LanternsBelow;

/// <summary>Makes a new story for a hero, from the progress of earlier ones.</summary>
public static class StoryBuilder
{
    public static StoryData GetNewStory(HeroProgress heroProgress) => new() { heroType = heroProgress.hero, caseData = CaseBuilder.GetNewCase(heroProgress) };
}

/// <summary>Lays out the chapters of a new story.</summary>
public static class CaseBuilder
{
    public static Case GetNewCase(HeroProgress heroProgress) => new() { zoneList = GetZonesList(heroProgress) };

    public static ZonesList GetZonesList(HeroProgress heroProgress) =>
        new(ZonesManager.GetPrologZone()?.name ?? "", ZonesManager.database.amountZonesInMission,
            Math.Min(heroProgress.firstChapterZone, ZonesManager.database.amountZonesInMission - 1));
}
