namespace LanternsBelow;

/// <summary>One aimed shot, which the enemy breaks off if the hero vanishes. It does not turn again if he runs past it.</summary>
public class AimedShot(UnitEnemy enemy, string animName, float chance = 100) : EnemyAct(enemy, animName, endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    bool isLeft; // whether it shoots to its left

    public override bool isCanTransition => !isActive && MayShoot && RandomHelper.Dice(chance);
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfShot);
        enemy.agent?.Stop();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        isLeft = enemy.FlipToAttackDirection();
    }

    protected override void Act() => enemy.Shoot(isLeft);
}
