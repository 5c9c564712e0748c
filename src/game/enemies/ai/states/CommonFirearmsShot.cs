namespace LanternsBelow;

/// <summary>One shot from a gun, aimed or straight to the side. The enemy does not turn again if the hero runs past it meanwhile.</summary>
public class CommonFirearmsShot(UnitEnemy enemy, bool isPrecise, int shootingChance)
    : EnemyAct(enemy, "RangedAttack", endAt: "OnRangedAttackEnd", actAt: "AttackTrigger")
{
    bool isLeft; // whether it shoots to its left

    public override bool isCanTransition => MayShoot && RandomHelper.Dice(shootingChance);

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfShot);
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        isLeft = enemy.FlipToAttackDirection();
    }

    protected override void Act() => enemy.Shoot(isLeft, isPrecise);
}
