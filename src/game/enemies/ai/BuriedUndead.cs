namespace LanternsBelow;

/// <summary>An undead that lies under the floor until it sees the hero.</summary>
public abstract class BuriedUndead : MeleeFighter
{
    /// <summary>Not the first clip of its sheet, which shows it in the ground.</summary>
    public override string? restClip => "Idle";

    /// <summary>How many clips its sheet has for a blow, and for its death. One of them is chosen each time.</summary>
    public int attackAnimCount = 2, deathAnimCount = 2;

    /// <summary>Whether it still lies there when the hero comes back to a room that he left before it had seen him.</summary>
    protected virtual bool StaysBuried => false;

    bool isUp;

    protected override UnitState MakeBlow() => new MeleeAttackMultiAnim(this, attackAnimCount);
    protected override UnitState MakeDeath() => new CommonDeathMultiAnim(this, deathAnimCount);

    protected override UnitState MakeFirst()
    {
        var hidden = new SkeletonZombieHidden(this);
        hidden.AddLinks(idle, chase, melee);
        restState = StaysBuried ? hidden : idle;
        if (StaysBuried) OnfirstSeenPlayer += () => restState = idle;
        return isUp ? idle : hidden;
    }

    /// <summary>Lets it begin above the ground, since it replaces an NPC who stood there.</summary>
    public void SkipRising()
    {
        isUp = true;
        if (currentState != null) ChangeState(idle); // if it has not woken yet, it begins with this state
    }
}
