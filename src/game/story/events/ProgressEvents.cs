using LanternsBelow.GameAchievements;
using LanternsBelow.StorePlatfroms;

namespace LanternsBelow.GamePlayEvents;

/// <summary>Remembers something over all stories.</summary>
public sealed class ChangeGameplayAchievementEvent : GamePlayEvent
{
    public GameAchievementsItem achivement = new();

    public override bool IsKept => true;
    public override void Run(object? sender) => GameAchievemntsController.data.SetStringValue(achivement.Key, achivement.Value);
}

/// <summary>Lets a hero join, and a window says so.</summary>
public sealed class UnlockHeroEvent : GamePlayEvent
{
    public Sprite? heroPortret;
    public int text;
    public HeroType hero;
    public AudioClip? sound;
    public GamePlayEvent? OnUnlocked;

    /// <summary>The portrait of whoever joined last, for the window.</summary>
    public static Sprite? HeroPortret { get; private set; }
    public static int messageUnlock { get; private set; }
    public static HeroType heroType { get; private set; }

    public override bool IsKept => true;

    public override void Run(object? sender)
    {
        (HeroPortret, messageUnlock, heroType) = (heroPortret, text, hero);
        UserProfileController.profile?.globalHeroProgress?.Unlock(hero);
        StorePlatformManager.achievementResolver.CheckUnlockHeroes();
        OnUnlocked?.Run();
        GamePlayStateManager.Keep();
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.UnlockHero);
        if (sound != null) SoundManager.PlayAt(sound, default);
    }
}

/// <summary>Tells what has been found out about an old one, once; what follows happens each time.</summary>
public sealed class UnlockInfoEvent : GamePlayEvent
{
    public sealed class UnlockInfo
    {
        public ItemData? item;
        public int messageUnlock;
        public GamePlayEvent? nextEvent;
    }

    public UnlockInfo info = new();

    /// <summary>Seconds until the window tells of it, if somebody is still speaking. It is found out at once.</summary>
    public float delay;

    /// <summary>What was found out last, for the window. It runs what follows when it closes.</summary>
    public static UnlockInfo? currentInfo { get; private set; }

    public override bool IsKept => true;

    public override void Run(object? sender)
    {
        var item = info.item!;
        if (item.isFound)
        {
            info.nextEvent?.Run();
            return;
        }
        item.isFound = true;
        GameAchievemntsController.data.SetIntValue("NewLegenderyInfo", 1);
        GamePlayStateManager.Keep();
        if (delay > 0) Tale.Later(delay, Tale.Do(Tell)).Run();
        else Tell();
    }

    void Tell()
    {
        currentInfo = info;
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.UnlockInfo);
    }
}

public sealed class UnlockStoreAchievement : GamePlayEvent
{
    public AchivementsId achievementId;
    public GamePlayEvent? nextEvent;

    public override void Run(object? sender)
    {
        StorePlatformManager.UnlockAchievement(achievementId);
        nextEvent?.Run();
    }
}

/// <summary>Ends a hero's story, which he has told.</summary>
public sealed class StoryComplete : GamePlayEvent
{
    public override void Run(object? sender)
    {
        if (StoryController.currentStory is { } story && PlayerManager.instancePlayer is { } player)
            StorePlatformManager.achievementResolver.StoryComplete(story.gameDifficultyType, player.heroType);
    }
}
