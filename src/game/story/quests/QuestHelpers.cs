using LanternsBelow.GameAchievements;

namespace LanternsBelow;

/// <summary>Tells of one enemy's death.</summary>
public sealed class ObserverEnemyDie : Component
{
    public UnitEnemy enemy = null!;
    public Action OnDie = () => { };

    protected override void FirstFrame() => enemy.OnDie += () => OnDie();
}

/// <summary>Remembers a flag for good, when its story says so.</summary>
public sealed class QuestSetGameplayAchivement : Component
{
    public GameAchievementsItem achivement = new();

    public void OnSet() => GameAchievemntsController.data.SetStringValue(achivement.Key, achivement.Value);
}
