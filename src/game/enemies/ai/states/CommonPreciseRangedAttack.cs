namespace LanternsBelow;

/// <summary>Aimed shots for as long as the hero stays in the line of fire, or so many.</summary>
public class CommonPreciseRangedAttack(UnitEnemy enemy, int attackChance, string animName, int mostShots = int.MaxValue)
    : EnemyAct(enemy, animName, "OnAttackEnd", "AttackTrigger")
{
    public int mostShots = mostShots;

    int shots;

    public override bool isCanTransition => RandomHelper.Dice(attackChance) && HasTarget;

    protected bool HasTarget => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    public override void Start()
    {
        base.Start();
        shots = 0;
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        enemy.rangedWeapon.PreciseShot(enemy.GetPoint("muzzle", enemy.FlipToAttackDirection()));
        enemy.PlayShootSound();
    }

    protected override void End()
    {
        if (++shots >= mostShots || !HasTarget) base.End();
    }
}
