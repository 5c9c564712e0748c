namespace LanternsBelow;

/// <summary>A small, quick slime.</summary>
public sealed class NewMiniSlime : Slime
{
    public static readonly Template Template = new("Enemies/NewMiniSlime", it => it.AddEnemy(new NewMiniSlime
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Slime,
        enemyBaseStats = new(health: 6, movementSpeed: 4.1f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Acid, 0.8f)], atkSpeed = 1, atkRange = 0.9f },
        hitAnimationChance = 50, maxHideTime = 4,
    }, size: 0.6f));

    protected override UnitState MakeAttack() => new MiniSlimeAttack(this);
}

/// <summary>A blow that is over as soon as it has struck, so the next comes twice as soon.</summary>
public sealed class MiniSlimeAttack(UnitEnemy enemy) : EnemyAct(enemy, "Attack", endAt: "AttackTrigger")
{
    public override bool isCanTransition => !isActive && IsInReach;
    protected override bool IsOver => !isActive || !IsInReach;

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
    }

    protected override void End()
    {
        base.End();
        if (IsInReach) enemy.StrikePlayer();
    }
}
