namespace LanternsBelow;

/// <summary>
/// The body that a sleeper has in a room. He walks to where the hero stood, strikes, and has a second way of reaching people. Kinds differ in that,
/// and in their temper.
/// </summary>
public abstract class Avatar : UnitEnemy
{
    protected UnitState idle = null!, chasePlayer = null!, attack1 = null!, attack2 = null!, rage = null!;

    /// <summary>The clips of an avatar, whose last one has a name of its own.</summary>
    protected static AnimationSet Clips(string name) => new("creatures/" + name) { { "Die", "Death" } };

    protected override void InitStates()
    {
        idle = new CommonIdleState(this, -1);
        chasePlayer = new AvatarPlayerChase(this);
        attack1 = MakeBlow();
        attack2 = MakeSecond();
        rage = MakeRage();
        AddCommonStates();
        Link();
        endGame.AddLinks(idle);
        Begin(idle);
        Get<MasterPhases>()!.OnPhase += BeginPhase;
    }

    protected virtual UnitState MakeBlow() => new CommonMeleeAttack(this, 100, "Melee");
    protected abstract UnitState MakeSecond();
    protected virtual UnitState MakeRage() => new CommonMeleeSpecialAnimation(this);

    protected virtual void Link()
    {
        idle.AddLinks(rage, chasePlayer, attack1, attack2, idle);
        chasePlayer.AddLinks(attack1, attack2, rage, chasePlayer, idle);
        attack1.AddLinks(rage, attack1, attack2, chasePlayer, idle);
        attack2.AddLinks(attack1, chasePlayer, rage, idle);
        rage.AddLinks(attack1, attack2, idle, chasePlayer);
        hit!.AddLinks(chasePlayer, attack1, rage, idle);
    }

    /// <summary>Begins the second part of his fight, or the third.</summary>
    protected virtual void BeginPhase(int phase) => unitStatsManager.AddStatValue(UnitStat.MovementSpeed, 0.2f);
}

/// <summary>Goes to where the hero stood, and only there looks up again.</summary>
public sealed class AvatarPlayerChase(UnitEnemy enemy) : CommonMeleeChase(enemy)
{
    protected override bool IsTimeToFollow() => false;
}
