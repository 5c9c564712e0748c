namespace LanternsBelow;

/// <summary>
/// The dead who lie under the floor until somebody comes near, and then go for him. They differ in how they strike.
/// </summary>
public abstract class BuriedUndead : UnitEnemy
{
    /// <summary>The clip between two acts: it stands, and does not go back into the ground.</summary>
    public override string? restClip => "Idle";

    /// <summary>How many ways it has to strike and to fall.</summary>
    public int attackAnimCount = 2, deathAnimCount = 2;

    /// <summary>Whether it lies there still when the hero comes back to a room that he left before it rose.</summary>
    protected virtual bool StaysBuried => false;

    UnitState? idle;
    bool isUp;

    protected override void InitStates()
    {
        var hidden = new SkeletonZombieHidden(this);
        var idle = this.idle = new CommonIdleState(this, -1);
        var chasePlayer = new CommonMeleeChase(this);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        hit = new CommonHit(this);
        death = new CommonDeathMultiAnim(this, deathAnimCount);
        endGame = new CommonIdleState(this, -1);
        var attack = MakeAttack(specialAnimation, chasePlayer, idle);

        hidden.AddLinks(idle, chasePlayer, attack);
        idle.AddLinks(idle, chasePlayer, attack);
        chasePlayer.AddLinks(attack, specialAnimation, chasePlayer, idle);
        attack.AddLinks(specialAnimation, attack, chasePlayer, idle);
        specialAnimation.AddLinks(attack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, attack, specialAnimation, idle);
        endGame.AddLinks(idle, specialAnimation);
        restState = StaysBuried ? hidden : idle;
        Begin(isUp ? idle : hidden);
        if (StaysBuried) OnfirstSeenPlayer += () => restState = idle;
    }

    /// <summary>Makes it stand from the beginning, for one that has come out of the ground before.</summary>
    public void Rise()
    {
        isUp = true;
        if (idle != null) ChangeState(idle); // else the hero has left the room meanwhile, and it wakes when he is back
    }

    /// <summary>Makes the state that the others lead to when he is near. Those given are for states of its own that lead back.</summary>
    protected virtual UnitState MakeAttack(UnitState specialAnimation, UnitState chasePlayer, UnitState idle) =>
        new MeleeAttackMultiAnim(this, attackAnimCount);
}
