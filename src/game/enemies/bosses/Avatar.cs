namespace LanternsBelow;

/// <summary>A boss that is the body of a god. It strikes, and has a second attack. Kinds differ in that attack and in their rage.</summary>
public abstract class Avatar : UnitEnemy
{
    const float SpeedPerPhase = 0.2f; // tiles a second

    protected UnitState idle = null!, chasePlayer = null!, rage = null!;
    protected UnitState attack1 = null!, attack2 = null!; // its blow, and its second attack

    /// <summary>The clips of an avatar. States start the death by "Die", but its sheet calls that clip "Death".</summary>
    protected static AnimationSet Clips(string name) => new("creatures/" + name) { { "Die", "Death" } };

    protected override void InitStates()
    {
        idle = new CommonIdleState(this);
        chasePlayer = new AvatarPlayerChase(this);
        attack1 = MakeBlow();
        attack2 = MakeSecondAttack();
        rage = MakeRage();
        AddCommonStates();
        Link();
        Begin(idle);
        Get<BossPhases>()!.speedPerPhase = SpeedPerPhase;
    }

    protected virtual UnitState MakeBlow() => new CommonMeleeAttack(this);
    protected abstract UnitState MakeSecondAttack();
    protected virtual UnitState MakeRage() => new CommonMeleeSpecialAnimation(this);

    /// <summary>Links the states that may follow each state, in the order in which they are tried.</summary>
    protected virtual void Link()
    {
        idle.AddLinks(rage, chasePlayer, attack1, attack2, idle);
        chasePlayer.AddLinks(attack1, attack2, rage, chasePlayer, idle);
        attack1.AddLinks(rage, attack1, attack2, chasePlayer, idle);
        attack2.AddLinks(attack1, chasePlayer, rage, idle);
        rage.AddLinks(attack1, attack2, idle, chasePlayer);
        hit!.AddLinks(chasePlayer, attack1, rage, idle);
    }
}

/// <summary>Goes to where the hero stood, and only there looks for him again.</summary>
public sealed class AvatarPlayerChase(UnitEnemy enemy) : CommonMeleeChase(enemy)
{
    protected override bool IsTimeToFollow() => false;
}
