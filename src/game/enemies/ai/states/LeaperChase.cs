namespace LanternsBelow;

/// <summary>Runs at the hero, and may leap as soon as he is near enough for that. A master may have something for those who are far, too.</summary>
public sealed class LeaperChase(UnitEnemy enemy, float jumpRange) : CommonInterruptedChase(enemy)
{
    protected override bool IsInterrupted() => (enemy.monsterRole == EnemyRole.BigBoss || enemy.GetDistanceToPlayer() <= jumpRange) && base.IsInterrupted();
}
