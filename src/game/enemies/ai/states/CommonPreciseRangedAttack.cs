namespace LanternsBelow;

/// <summary>Aimed shots for as long as the hero stays in the line of fire.</summary>
public class CommonPreciseRangedAttack(UnitEnemy enemy, int attackChance = 100, string animName = "Ranged")
    : EnemyAct(enemy, animName, endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    public override bool isCanTransition => RandomHelper.Dice(attackChance) && HasTarget;

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    protected override void Act() => enemy.Shoot(enemy.FlipToAttackDirection());

    protected override void End()
    {
        if (!HasTarget) base.End();
    }
}
