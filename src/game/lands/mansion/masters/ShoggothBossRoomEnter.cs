namespace LanternsBelow;

/// <summary>The water rises. Nobody is hurt before the hero can see by whom.</summary>
public sealed class ShoggothBossRoomEnter : BossEntrance
{
    public static readonly Template Template = On<ShoggothBossRoomEnter>("ShoggothBossRoomEnter");

    BossShoggoth? boss;

    protected override UnitEnemy? FindBoss()
    {
        boss = room.enemiesContainer.GetBelow<BossShoggoth>();
        if (boss is { isDead: false }) PlayerManager.instancePlayer!.hiddenBy.Set(this, true);
        return boss;
    }

    protected override void Enter() => boss!.Spawn();
    protected override void Attack() => boss!.Chase();
}
