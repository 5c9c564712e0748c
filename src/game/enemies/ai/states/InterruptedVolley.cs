namespace LanternsBelow;

/// <summary>Aimed shots that also end by chance, or when the hero comes within reach of a blow.</summary>
public sealed class InterruptedVolley(UnitEnemy enemy, int attackChance, RangedFloat shootTime, int interruptChance)
    : CommonPreciseRangedAttack(enemy, attackChance)
{
    readonly Interruption interruption = new(shootTime, interruptChance);

    protected override bool IsOver => base.IsOver || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        interruption.Begin();
    }

    public override void Update()
    {
        bool isInterrupted = isActive && interruption.Tick();
        if (isInterrupted || IsOver) ChangeStateIfPossible();
    }
}
