namespace LanternsBelow;

/// <summary>A state of an enemy. It belongs to one unit for its whole life.</summary>
public abstract class EnemyState : UnitState
{
    protected readonly UnitEnemy enemy;

    protected EnemyState(UnitEnemy enemy)
    {
        changerState = this.enemy = enemy;
        enemy.states.Add(this);
    }

    /// <summary>
    /// The clips that the state waits for: without their events it would never end, or never strike. A test finds the creatures that lack them.
    /// </summary>
    public virtual (string Parameter, string[] Events)[] WaitsFor => [];

    /// <summary>Whether the unit lies under the floor: whoever does stays there when the hero dies.</summary>
    public virtual bool isBelow => false;

    /// <summary>Seconds until it strikes, casts or shoots; infinity if that is over, never comes, or does not show yet.</summary>
    public virtual float TimeToStrike => enemy.anim.Progress > 0.1f ? enemy.anim.TimeToStrike : float.PositiveInfinity;

    protected static UnitPlayer? Player => PlayerManager.instancePlayer;

    protected void StartLoop(SoundClipType kind) => StartLoop(enemy.sfx?.GetSounds(kind));
    protected void StartLoop(AudioClip[]? clips) => enemy.sfx?.SetLastingSound(clips);
    protected void StopLoop() => enemy.sfx?.SetLastingSound(null);

    /// <summary>Makes it seen and heard to run; where to is up to the state.</summary>
    protected void BeginRun()
    {
        enemy.anim.SetBool("Move", true);
        StartLoop(SoundClipType.Chase);
    }

    protected void EndRun()
    {
        enemy.anim.SetBool("Move", false);
        enemy.agent!.Stop();
        StopLoop();
    }
}
