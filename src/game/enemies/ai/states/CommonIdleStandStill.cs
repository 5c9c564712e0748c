namespace LanternsBelow;

/// <summary>Stands until the clip ends or the hero comes within reach.</summary>
public sealed class CommonIdleStandStill(UnitEnemy enemy) : EnemyAct(enemy, "Idle", "OnIdleEnd")
{
    /// <summary>It does not follow itself before its clip has ended, or the clip would begin anew in each frame in which the hero is near.</summary>
    public override bool isCanTransition => !isActive;
    protected override bool IsOver => !isActive || enemy.IsPlayerInMeleeRange();
    protected override bool IsFollowedAtOnce => true;

    public override void Start()
    {
        base.Start();
        StartLoop(SoundClipType.Idle);
    }

    public override void Finish()
    {
        base.Finish();
        StopLoop();
    }
}
