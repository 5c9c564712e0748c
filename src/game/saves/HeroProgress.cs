namespace LanternsBelow;

/// <summary>What one hero has reached.</summary>
public sealed class HeroProgress
{
    public HeroType hero;
    public bool isUnlock;
    [UnusedButFixed] public bool isPrologComplete;
    public int firstChapterZone = -1; // the chapter a new story starts at; -1 is the prologue
    public bool isDeadOfMind, isCompleteStoryHardMode;
    public int killingLegenderyBossesAmount;
    public List<MiniQuestProgressOfLevel> miniQuestOfLevel = [];

    public bool isComplited75 => miniQuestOfLevel.Count > 0 && miniQuestOfLevel.TrueForAll(it => it.is75Complete);
    public bool isComplited100 => miniQuestOfLevel.Count > 0 && miniQuestOfLevel.TrueForAll(it => it.is100Complete);

    /// <summary>Notes whether 75 or 100 percent of a zone's side stories were heard. That is never taken back.</summary>
    public void SaveMiniQuestData(string nameLevel, bool is75Complete, bool is100Complete)
    {
        if (miniQuestOfLevel.Count == 0) RegenerationMiniQuestOfLevelData();
        if (miniQuestOfLevel.Find(it => it.nameLevel == nameLevel) is { } level)
        {
            level.is75Complete |= is75Complete;
            level.is100Complete |= is100Complete;
        }
        else Log.Warning($"Not Find Level {nameLevel}");
    }

    public void RegenerationMiniQuestOfLevelData() =>
        miniQuestOfLevel = [.. ZonesManager.GetBaseZonesOfHero(hero).Select(it => new MiniQuestProgressOfLevel { nameLevel = it })];
}

/// <summary>How many of a zone's side stories a hero has heard.</summary>
public sealed class MiniQuestProgressOfLevel
{
    public string nameLevel = "";
    public bool is75Complete, is100Complete;
}
