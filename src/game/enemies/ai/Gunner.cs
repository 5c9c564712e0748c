namespace LanternsBelow;

/// <summary>An enemy that shoots from afar, and strikes a hero who comes near. Kinds differ in how they shoot.</summary>
public abstract class Gunner : UnitEnemy
{
    protected override void InitStates() => Begin(MakeStates());

    /// <returns>the state that it rests in</returns>
    protected UnitState MakeStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CultistGunnerChase(this);
        var meleeAttack = new CommonMeleeAttack(this);
        var rangedAttack = MakeShot();
        var specialAnimation = new CultistSpecialAnimation(this);
        AddCommonStates();

        // which states may follow each state: the first of them that may begin now does
        idle.AddLinks(idle, rangedAttack, meleeAttack, chasePlayer);
        chasePlayer.AddLinks(rangedAttack, meleeAttack, chasePlayer, idle);
        meleeAttack.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        rangedAttack.AddLinks(specialAnimation, meleeAttack, rangedAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer, rangedAttack);
        hit.AddLinks(chasePlayer, rangedAttack, meleeAttack, idle);
        endGame.AddLinks(idle);
        return idle;
    }

    protected abstract UnitState MakeShot();
}
