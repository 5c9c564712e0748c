namespace LanternsBelow;

/// <summary>Runs at the hero, and stops for whatever else may be done to him on the way.</summary>
public sealed class AlchemistChase(Alchemist alchemist) : MeleeChase(alchemist)
{
    const float DetourTime = 3;
    float timePassed, nextInterruptTime;

    public override void Start()
    {
        base.Start();
        (timePassed, nextInterruptTime) = (0, alchemist.chaseTime.random);
    }

    public override void Update()
    {
        if (isMoving && !Run()) return;
        if (!isMoving || IsThere || !enemy.IsPlayerSeen()) Halt();
        if (!isMoving || enemy.IsPlayerInShootArea() || alchemist.IsPlayerInGrenadeRange() && enemy.CanHitPlayer() || alchemist.CanCast() || IsInterrupted()) ChangeStateIfPossible();
        if (isMoving || enemy.currentState != this) return;
        Follow(); // nobody took over
        isMoving = true;
    }

    protected override void Follow()
    {
        base.Follow();
        if (enemy.agent!.RemainingDistance == 0 && !enemy.IsPlayerInMeleeRange()) TurnBack();
    }

    protected override void TurnBack()
    {
        base.TurnBack();
        (timePassed, nextInterruptTime) = (0, DetourTime);
    }

    bool IsInterrupted()
    {
        if ((timePassed += Time.Delta) < nextInterruptTime) return false;
        (timePassed, nextInterruptTime) = (0, alchemist.chaseTime.random);
        return RandomHelper.Dice(alchemist.chaseInterruptChance);
    }
}

/// <summary>Throws a bottle to where the hero was when the arm went up.</summary>
public sealed class AlchemistThrow(Alchemist alchemist) : EnemyAct(alchemist, "Grenade", "OnAttackEnd", "AttackTrigger")
{
    Vector2 playerPos;
    double nextThrow;

    public override bool isCanTransition => Time.Now >= nextThrow && alchemist.IsPlayerInGrenadeRange() && enemy.CanHitPlayer() && enemy.IsPlayerSeen() && RandomHelper.Dice(alchemist.grenadeChance);

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        playerPos = Player!.Position;
        nextThrow = Time.Now + alchemist.minTimeBetweenThrows;
        enemy.anim.Speed = alchemist.grenadeThrowSpeed;
    }

    protected override void Act()
    {
        if (alchemist.grenades is { Length: > 0 } bottles) enemy.Throw(bottles[Rng.Int(0, bottles.Length)], playerPos, alchemist.grenadeDispersion);
    }
}

/// <summary>The spells of one who takes his time between them.</summary>
public sealed class AlchemistCast(Alchemist alchemist, SceneObject glow) : CommonMageCast(alchemist, 100, glow)
{
    public override bool isCanTransition => alchemist.CanCast();

    public override void Start()
    {
        alchemist.lastCastTime = Time.Now;
        base.Start();
    }
}
