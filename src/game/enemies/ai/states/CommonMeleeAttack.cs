namespace LanternsBelow;

/// <summary>One blow. It misses a hero who has stepped out of reach. The room gives turns, so that not all enemies strike at the same moment.</summary>
public class CommonMeleeAttack(UnitEnemy enemy, int chanceToAttack = 100, string animName = "Melee")
    : EnemyAct(enemy, animName, endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    public override bool isCanTransition => !isActive && MayStrike && RandomHelper.Dice(chanceToAttack);
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();
    protected override bool IsFollowedAtOnce => true;

    /// <summary>Whether a blow that misses makes its sound too.</summary>
    protected virtual bool IsMissHeard => true;

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfBlow);
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        bool isHit = IsInReach;
        if (isHit || IsMissHeard) enemy.PlayAttackSound();
        if (!isHit) return;
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        enemy.FlipToAttackDirection();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.room.GiveBackTurn(enemy);
    }
}

/// <summary>A blow with one of several clips. From then on an enemy that has lain hidden sees no further than usual.</summary>
public sealed class MeleeAttackMultiAnim(UnitEnemy enemy, int animationsNumber) : CommonMeleeAttack(enemy)
{
    protected override int Variant => Rng.Int(0, animationsNumber);

    public override void Start()
    {
        enemy.unitStatsManager.sightIncrWhenHidden = 0;
        base.Start();
    }
}
