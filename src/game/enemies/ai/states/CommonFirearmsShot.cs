namespace LanternsBelow;

/// <summary>One shot. The enemy does not turn again if the hero runs past it meanwhile.</summary>
public class CommonFirearmsShot(UnitEnemy enemy, bool isPrecise, int shootingChance) : EnemyAct(enemy, "RangedAttack", "OnRangedAttackEnd", "AttackTrigger")
{
    Direction4 shotDirection;

    public override bool isCanTransition =>
        enemy.IsPlayerInShootArea() && enemy.IsPlayerSeen() && enemy.room.HasTurn(enemy, enemy.TimeOfShot) && RandomHelper.Dice(shootingChance);

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfShot);
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        shotDirection = enemy.FlipToAttackDirection() ? Direction4.Left : Direction4.Right;
    }

    protected override void Act()
    {
        var barrelEndPos = enemy.GetPoint("muzzle", shotDirection == Direction4.Left);
        if (isPrecise) enemy.rangedWeapon.PreciseShot(barrelEndPos);
        else enemy.rangedWeapon.DirectionShot(barrelEndPos, shotDirection);
        enemy.PlayShootSound();
    }
}
