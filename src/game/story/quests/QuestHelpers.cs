using LanternsBelow.GameAchievements;

namespace LanternsBelow;

/// <summary>Calls back when an enemy dies.</summary>
public sealed class ObserverEnemyDie : Component
{
    public UnitEnemy enemy = null!;
    public Action OnDie = () => { };

    protected override void FirstFrame() => enemy.OnDie += () => OnDie();
}

/// <summary>Saves a flag for all stories, when it is called.</summary>
public sealed class QuestSetGameplayAchivement : Component
{
    public GameAchievementsItem achivement = new();

    public void OnSet() => GameAchievemntsController.data.SetStringValue(achivement.Key, achivement.Value);
}
