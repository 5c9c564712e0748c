namespace LanternsBelow;

/// <summary>A boss who comes near, strikes, spits and rages. Kinds differ in their rage and their death.</summary>
public abstract class SpittingBoss : UnitEnemy
{
    public int meleeChance = 80; // percent

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var rage = MakeRage();
        var melee = new CommonMeleeAttack(this, meleeChance);
        var ranged = new CommonPreciseRangedAttack(this);
        AddCommonStates(death: MakeDeath());
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, melee, ranged, chase, idle);
        chase.AddLinks(melee, ranged, rage, chase, idle);
        rage.AddLinks(chase, ranged, melee, idle);
        melee.AddLinks(rage, melee, chase, idle);
        ranged.AddLinks(rage, melee, ranged, chase, idle);
        hit.AddLinks(chase, idle, melee, ranged);
        endGame.AddLinks(idle);
        Begin(idle);
    }

    protected virtual UnitState MakeRage() => new CommonMeleeSpecialAnimation(this);
    protected virtual UnitState MakeDeath() => new CommonDeath(this);
}
