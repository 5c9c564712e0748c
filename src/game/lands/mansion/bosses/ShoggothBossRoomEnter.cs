namespace LanternsBelow;

/// <summary>The entrance of the Shoggoth out of boiling water. No enemy sees the hero until it has <see cref="BossEntrance.Ended"/>.</summary>
public sealed class ShoggothBossRoomEnter : BossEntrance
{
    public static readonly Template Template = On<ShoggothBossRoomEnter>("ShoggothBossRoomEnter");

    const float BoilTime = 0.95f; // seconds
    const float BoilingSpeed = 0.6f; // times as fast as usual

    BossShoggoth? boss;

    public ShoggothBossRoomEnter() => bossCamSpeed = 1.8f;

    protected override bool IsThere => boss!.currentState is not ShoggothBossDisabled;

    protected override UnitEnemy? PrepareBoss()
    {
        boss = room.enemiesContainer.GetBelow<BossShoggoth>();
        if (boss is { isDead: false }) PlayerManager.instancePlayer!.hiddenBy.Set(this, true);
        return boss;
    }

    protected override void Enter()
    {
        boss!.Boil(BoilingSpeed);
        After(BoilTime, boss.Spawn);
    }

    protected override void Attack() => boss!.Chase();
}
