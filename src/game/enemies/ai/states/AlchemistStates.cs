namespace LanternsBelow;

/// <summary>Runs at the hero, and stops for whatever else may be done to him on the way.</summary>
public sealed class AlchemistChase(Alchemist alchemist) : CommonInterruptedChase(alchemist)
{
    protected override bool IsInterrupted() => alchemist.throwProps.IsInRange(alchemist) && enemy.CanHitPlayer() || alchemist.CanCast() || base.IsInterrupted();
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
