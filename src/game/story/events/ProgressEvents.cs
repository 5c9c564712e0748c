using LanternsBelow.GameAchievements;
using LanternsBelow.StorePlatfroms;

namespace LanternsBelow.GamePlayEvents;

/// <summary>Saves a flag that holds in all stories.</summary>
public sealed class ChangeGameplayAchievementEvent : GamePlayEvent
{
    public GameAchievementsItem achivement = new();

    public override bool IsLasting => true;
    public override void Run(object? sender) => GameAchievemntsController.data.SetStringValue(achivement.Key, achivement.Value);
}

/// <summary>Gives the player an achievement, then does something else.</summary>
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

/// <summary>Counts a hero's story as complete, for the achievements.</summary>
public sealed class StoryComplete : GamePlayEvent
{
    public override void Run(object? sender)
    {
        if (StoryController.currentStory is { } story && PlayerManager.instancePlayer is { } player)
            StorePlatformManager.achievementResolver.StoryComplete(story.gameDifficultyType, player.heroType);
    }
}
