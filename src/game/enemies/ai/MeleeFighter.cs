namespace LanternsBelow;

/// <summary>An enemy that runs at the hero and strikes, with a fit of rage now and then. Kinds differ in their blow, rage and death.</summary>
public abstract class MeleeFighter : UnitEnemy
{
    protected UnitState idle = null!, chasePlayer = null!, meleeAttack = null!;

    protected override void InitStates()
    {
        idle = new CommonIdleState(this);
        chasePlayer = new CommonMeleeChase(this);
        meleeAttack = MakeBlow();
        var specialAnimation = MakeRage();
        AddCommonStates(MakeDeath());
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(specialAnimation, meleeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, specialAnimation, idle);
        endGame.AddLinks(idle, specialAnimation);
        Begin(MakeFirst());
    }

    protected virtual UnitState MakeFirst() => idle;
    protected virtual UnitState MakeBlow() => new CommonMeleeAttack(this);
    protected virtual UnitState MakeRage() => new CommonMeleeSpecialAnimation(this);
    protected virtual UnitState MakeDeath() => new CommonDeath(this);
}
