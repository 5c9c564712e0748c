namespace LanternsBelow;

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
        enemy.anim.Speed = enemy.usualPace;
    }

    protected virtual void Act() { }

    protected virtual void End()
    {
        isActive = false;
        enemy.anim.SetBool(animName, false);
    }
}
