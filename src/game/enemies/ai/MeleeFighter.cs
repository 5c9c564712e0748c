namespace LanternsBelow;

/// <summary>An enemy that runs at the hero and strikes, with a fit of rage now and then. Kinds differ in their blow, rage and death.</summary>
public abstract class MeleeFighter : UnitEnemy
{
    protected UnitState idle = null!, chase = null!, melee = null!;

    protected override void InitStates()
    {
        idle = new CommonIdleState(this);
        chase = new CommonMeleeChase(this);
        melee = MakeBlow();
        var rage = MakeRage();
        AddCommonStates(MakeDeath());
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase, melee);
        chase.AddLinks(melee, rage, chase, idle);
        melee.AddLinks(rage, melee, chase, idle);
        rage.AddLinks(melee, idle, chase);
        hit.AddLinks(chase, melee, rage, idle);
        endGame.AddLinks(idle, rage);
        Begin(MakeFirst());
    }

    protected virtual UnitState MakeFirst() => idle;
    protected virtual UnitState MakeBlow() => new CommonMeleeAttack(this);
    protected virtual UnitState MakeRage() => new CommonMeleeSpecialAnimation(this);
    protected virtual UnitState MakeDeath() => new CommonDeath(this);
}
