namespace LanternsBelow;

/// <summary>An effect that ends after its duration, unless it is part of a bundle, which then ends it.</summary>
public abstract class TimedEffect : SpecialEffect, IDurationEffect
{
    protected Unit? target; // the unit on which it acts
    protected bool isActive = true; // until it stops

    double startTime;
    double tickStartTime; // when its present second began
    bool isPartOfGlobal; // whether it is part of a bundle

    public abstract float durationTime { get; } // seconds
    protected virtual bool IsOver => Time.Now > startTime + durationTime;
    public override bool IsActive() => isActive;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        target = unit;
        this.isPartOfGlobal = isPartOfGlobal;
        startTime = Time.Now;
        tickStartTime = Time.Now;
        if (!isPartOfGlobal) GlobalTime.onUpdate += Tick;
    }

    public override void Tick()
    {
        if (!isActive) return;
        if (Time.Now > tickStartTime + 1)
        {
            tickStartTime += 1;
            EachSecond();
        }
        if (!isPartOfGlobal && IsOver) Stop();
    }

    /// <summary>Called once a second, but not at the beginning.</summary>
    protected virtual void EachSecond() { }

    public override void Stop()
    {
        if (!isActive) return;
        isActive = false;
        if (!isPartOfGlobal) GlobalTime.onUpdate -= Tick;
        Undo();
        OnEffectStop?.Invoke(this);
    }

    /// <summary>Undoes what the effect has changed on the unit.</summary>
    protected virtual void Undo() { }
}
