using LanternsBelow.Localization;
using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>All that outlives the program: three records, each in a file of its own.</summary>
public sealed class UserProfileData
{
    public SettingData setting = new();
    public GlobalPlayerProgress? globalHeroProgress;

    /// <summary>The running story, if there is one.</summary>
    public StoryData? story;
}

public sealed class SettingData
{
    public GameLanguage language;
    public string keyBindings = "";
    public SoundSettingData soundSettingdata = SoundSettingData.GetDeffultSetting();
    public GraphicSettingData graphicSettingData = GraphicSettingData.GetDeffultSetting();
}

/// <summary>What was reached over all stories.</summary>
public sealed class GlobalPlayerProgress
{
    public HeroProgress[] heroesProgress = [];
    public GameAchievements.GameAchievementsData gameAchievements = new();
    public InventoryData storage = new();

    /// <summary>Seconds of game time.</summary>
    public long timePlayed;
    public int spentMoney, spentInfo, chocolateEating;
    public bool isShowedIntro;

    public HeroProgress? GetHeroesProgress(HeroType hero)
    {
        if (Array.Find(heroesProgress, it => it.hero == hero) is { } found) return found;
        Log.Error($"Not found hero type: {hero}");
        return null;
    }

    public bool IsUnlocked(HeroType hero) => Array.Exists(heroesProgress, it => it.hero == hero && it.isUnlock);

    public void Unlock(HeroType hero)
    {
        foreach (var it in heroesProgress) it.isUnlock |= it.hero == hero;
    }

    public void UnlockAll()
    {
        foreach (var it in heroesProgress) it.isUnlock = true;
    }
}

public sealed class HeroProgress
{
    public HeroType hero;
    public bool isUnlock, isPrologComplete;

    /// <summary>The chapter a new story starts at; -1 is the prologue.</summary>
    public int firstChapterZone = -1;
    public bool isDeadOfMind, isCompleteStoryHardMode;
    public int killingLegenderyBossesAmount;
    public List<MiniQuestProgressOfLevel> miniQuestOfLevel = [];

    public bool isComplited75 => miniQuestOfLevel.Count > 0 && miniQuestOfLevel.TrueForAll(it => it.is75Complete);
    public bool isComplited100 => miniQuestOfLevel.Count > 0 && miniQuestOfLevel.TrueForAll(it => it.is100Complete);
}

/// <summary>How many of a zone's small quests a hero has done.</summary>
public sealed class MiniQuestProgressOfLevel
{
    public string nameLevel = "";
    public bool is75Complete, is100Complete;
}
