namespace LanternsBelow;

/// <summary>Runs at the hero, and stops for whatever else may be done to him on the way.</summary>
public sealed class AlchemistChase(Alchemist alchemist) : CommonInterruptedChase(alchemist)
{
    protected override bool IsInterrupted() => alchemist.IsPlayerInGrenadeRange() && enemy.CanHitPlayer() || alchemist.CanCast() || base.IsInterrupted();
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
