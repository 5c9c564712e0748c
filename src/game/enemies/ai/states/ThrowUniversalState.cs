namespace LanternsBelow;

/// <summary>Throws something that breaks or explodes to where the hero was when the enemy raised its arm.</summary>
public sealed class ThrowUniversalState(UnitEnemy enemy, ThrowUniversalState.ThrowProps props)
    : EnemyAct(enemy, "Grenade", endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    public sealed class ThrowProps
    {
        public required Template[] grenades; // each time it throws one of these
        public int grenadeChance; // percent, in each frame in which the enemy could throw
        public float grenadeMinRange = 3, grenadeMaxRange = 8; // tiles from the hero between which it throws
        public float grenadeDispersion; // degrees by which it may miss to either side
        public float grenadeThrowSpeed = 0.7f; // times as fast as usual the clip plays

        public bool CanThrow(UnitEnemy enemy) => IsPlayerInGrenadeRange(enemy) && enemy.CanHitPlayer();

        public bool IsPlayerInGrenadeRange(UnitEnemy enemy) =>
            Player != null && enemy.GetDistanceToPlayer() >= grenadeMinRange && enemy.GetDistanceToPlayer() <= grenadeMaxRange;
    }

    Vector2 playerPos; // where it throws to

    public override bool isCanTransition => props.CanThrow(enemy) && enemy.IsPlayerSeen() && RandomHelper.Dice(props.grenadeChance);

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        playerPos = Player!.Position;
        enemy.anim.Speed = props.grenadeThrowSpeed;
    }

    protected override void Act()
    {
        if (props.grenades.Length > 0) enemy.Throw(props.grenades[Rng.Int(0, props.grenades.Length)], playerPos, props.grenadeDispersion);
    }
}

/// <summary>Runs at the hero until it can shoot, throw or cast.</summary>
public sealed class ThrowerChase(UnitEnemy enemy, ThrowUniversalState.ThrowProps throwProps, PatientCast cast) : CommonInterruptedChase(enemy)
{
    protected override bool IsInterrupted() => CanAttack() || base.IsInterrupted();
    bool CanAttack() => enemy.IsPlayerInShootArea() || throwProps.CanThrow(enemy) || cast.isCanTransition;
}
