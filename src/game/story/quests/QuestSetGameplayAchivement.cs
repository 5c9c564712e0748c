using LanternsBelow.GameAchievements;

namespace LanternsBelow;

/// <summary>Saves a flag for all stories, when it is called.</summary>
public sealed class QuestSetGameplayAchivement : Component
{
    public GameAchievementsItem achivement = new();

    public void OnSet() => GameAchievemntsController.data.SetStringValue(achivement.Key, achivement.Value);
}
