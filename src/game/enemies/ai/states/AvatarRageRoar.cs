namespace LanternsBelow;

/// <summary>Roars when the hero is near. The template of the roar decides whether it dazes him.</summary>
public sealed class AvatarRageRoar(UnitEnemy enemy, Template roarTemplate, AudioClip[] roarSounds, float roarChance, bool needShake)
    : EnemyAct(enemy, "Roar", "OnRoarEnd")
{
    SceneObject? roarInstance;

    public override bool isCanTransition => !isActive && IsInReach && RandomHelper.Dice(roarChance);
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();
    protected override bool IsFollowedAtOnce => true;

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.agent?.Stop();
        roarInstance = ZoneManager.instance!.pool.GetObject(roarTemplate);
        roarInstance.Position = enemy.GetPoint("head", enemy.FlipToAttackDirection());
        enemy.sfx?.PlaySound(roarSounds);
        if (needShake) CameraManager.Instance?.Shake(1, time: 2);
    }

    public override void Finish()
    {
        base.Finish();
        ZoneManager.instance?.pool.ReturnObject(roarInstance);
        roarInstance = null;
        if (needShake) CameraManager.Instance?.StopShake();
    }
}
