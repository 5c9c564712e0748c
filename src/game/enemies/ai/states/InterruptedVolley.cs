namespace LanternsBelow;

/// <summary>Shoots like that, but thinks better of it now and then, and when the hero stands before it.</summary>
public sealed class InterruptedVolley(UnitEnemy enemy, int attackChance, RangedFloat shootTime, int interruptChance)
    : CommonPreciseRangedAttack(enemy, attackChance, "Ranged")
{
    readonly Interruption interruption = new(shootTime, interruptChance);

    protected override bool IsOver => base.IsOver || interruption.IsDue() || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        interruption.Begin();
    }
}
