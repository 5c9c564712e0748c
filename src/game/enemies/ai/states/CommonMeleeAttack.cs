namespace LanternsBelow;

/// <summary>A blow. Whoever has stepped out of reach when it falls is not hit; but a master may step after him, to where he is going.</summary>
public class CommonMeleeAttack(UnitEnemy enemy, int chanceToAttack, string animName) : EnemyAct(enemy, animName, "OnAttackEnd", "AttackTrigger")
{
    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.IsPlayerWithinBlow() && !isActive && Time.Now >= enemy.restsUntil && enemy.room.AskForTurn(enemy, enemy.TimeOfBlow)
            && RandomHelper.Dice(chanceToAttack);
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfBlow);
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.FlipToAttackDirection();
        if (enemy.foresight != null && RandomHelper.Coin()) StepTowards(enemy.Foresee(enemy.anim.TimeToStrike));
    }

    /// <summary>Steps after the hero; a master only as near as the blow needs, since from on top of him nobody would see it.</summary>
    void StepTowards(Vector2 hero)
    {
        const float PartOfReach = 0.8f;
        var way = hero - enemy.Position;
        float rest = enemy.monsterRole == EnemyRole.Common ? 0 : PartOfReach * enemy.meleeParams.AtkRange;
        if (way.Length() > rest) enemy.agent?.SetDestination(hero - rest * way.Normalized());
    }

    protected override void Act()
    {
        enemy.PlayAttackSound();
        if (enemy.foresight != null) enemy.agent?.Stop();
        enemy.RestFromBlow(); // also if a hit cuts this short, or who strikes back would be struck sooner
        if (!enemy.IsPlayerSeen() || !enemy.IsPlayerInMeleeRange()) return;
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        enemy.FlipToAttackDirection();
    }

    protected override void End()
    {
        base.End();
        enemy.RestFromBlow();
        Update();
    }
}

/// <summary>Strikes one of several blows. Whoever has lain in wait sees no further than others from then on.</summary>
public sealed class MeleeAttackMultiAnim(UnitEnemy enemy, int animationsNumber) : CommonMeleeAttack(enemy, 100, "Melee")
{
    protected override int Variant => Rng.Int(0, animationsNumber);

    public override void Start()
    {
        enemy.unitStatsManager.sightIncrWhenHidden = 0;
        base.Start();
    }
}
