namespace LanternsBelow;

/// <summary>The base of states that play one clip, and last until the event at its end.</summary>
/// <param name="animName">the parameter of the animator</param>
/// <param name="endAt">the event at the end of the clip</param>
/// <param name="actAt">the event at which <see cref="Act"/> is called, if there is one</param>
public abstract class EnemyAct(UnitEnemy enemy, string animName, string endAt, string? actAt = null) : EnemyState(enemy)
{
    protected bool isActive; // until the event at the end of the clip

    public override ClipEvents[] WaitsFor => [(animName, actAt == null ? [endAt] : [actAt, endAt])];

    /// <summary>Which clip plays, if there are several of the same name.</summary>
    protected virtual int Variant => 1;
    protected virtual bool IsOver => !isActive;

    /// <summary>Whether the next state begins at the end of the clip, and not only in the next frame.</summary>
    protected virtual bool IsFollowedAtOnce => false;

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
        if (eventName == actAt) Act();
        if (eventName == endAt) End();
    }

    public override void Finish()
    {
        isActive = false;
        enemy.anim.SetBool(animName, false);
        enemy.anim.Speed = enemy.usualPace;
    }

    protected virtual void Act() { }

    protected virtual void End()
    {
        isActive = false;
        enemy.anim.SetBool(animName, false);
        if (IsFollowedAtOnce) Update();
    }
}
