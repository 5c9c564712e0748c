namespace LanternsBelow;

/// <summary>Aimed shots for as long as the hero stays in the line of fire.</summary>
public class CommonPreciseRangedAttack(UnitEnemy enemy, int attackChance, string animName) : EnemyAct(enemy, animName, "OnAttackEnd", "AttackTrigger")
{
    /// <summary>How uneven the rhythm of its shots is, or somebody could dance to it for ever.</summary>
    const float RhythmJitter = 0.12f;

    public override bool isCanTransition => RandomHelper.Dice(attackChance) && HasTarget;

    protected bool HasTarget => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        enemy.rangedWeapon.PreciseShot(enemy.GetPoint("muzzle", enemy.FlipToAttackDirection()));
        enemy.PlayShootSound();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed * Rng.Real(1 - RhythmJitter, 1 + RhythmJitter);
    }

    protected override void End()
    {
        if (!HasTarget) base.End();
    }
}
