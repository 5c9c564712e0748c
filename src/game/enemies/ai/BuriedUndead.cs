namespace LanternsBelow;

/// <summary>An undead that lies under the floor until it sees the hero. Kinds differ in how they strike.</summary>
public abstract class BuriedUndead : UnitEnemy
{
    /// <summary>Not the first clip of its sheet, which shows it in the ground.</summary>
    public override string? restClip => "Idle";

    /// <summary>How many clips its sheet has for a blow, and for its death. One of them is chosen each time.</summary>
    public int attackAnimCount = 2, deathAnimCount = 2;

    /// <summary>Whether it still lies there when the hero comes back to a room that he left before it had seen him.</summary>
    protected virtual bool StaysBuried => false;

    UnitState? idle;
    bool isUp;

    protected override void InitStates()
    {
        var hidden = new SkeletonZombieHidden(this);
        idle = new CommonIdleState(this);
        var chasePlayer = new CommonMeleeChase(this);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        AddCommonStates(new CommonDeathMultiAnim(this, deathAnimCount));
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

    /// <summary>Lets it begin above the ground, since it replaces an NPC who stood there.</summary>
    public void Rise()
    {
        isUp = true;
        if (idle != null) ChangeState(idle); // if it has not woken yet, InitStates begins with this state
    }

    /// <summary>Makes the state in which it strikes. A kind may link further states to the given ones.</summary>
    protected virtual UnitState MakeAttack(UnitState specialAnimation, UnitState chasePlayer, UnitState idle) =>
        new MeleeAttackMultiAnim(this, attackAnimCount);
}
