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

/// <summary>Plays one clip and lasts until the clip says that it is over.</summary>
/// <param name="animName">the parameter of the animator</param>
/// <param name="end">the event at the end of the clip</param>
/// <param name="trigger">the event at which something happens, if anything does</param>
public abstract class EnemyAct(UnitEnemy enemy, string animName, string end, string? trigger = null) : EnemyState(enemy)
{
    protected bool isActive;

    public override (string Parameter, string[] Events)[] WaitsFor => [(animName, trigger == null ? [end] : [trigger, end])];

    /// <summary>The number of the clip, for those with several.</summary>
    protected virtual int Variant => 1;
    protected virtual bool IsOver => !isActive;

    public override void Start()
    {
        isActive = true;
        enemy.anim.SetInt(animName, Variant);
    }

    public override void Update()
    {
        if (IsOver) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == trigger) Act();
        if (eventName == end) End();
    }

    public override void Finish()
    {
        isActive = false;
        enemy.anim.SetBool(animName, false);
        enemy.anim.Speed = 1;
    }

    protected virtual void Act() { }

    protected virtual void End()
    {
        isActive = false;
        enemy.anim.SetBool(animName, false);
    }
}
