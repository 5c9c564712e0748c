namespace LanternsBelow;

/// <summary>An effect that ends after its duration, unless it is part of a bundle, which then ends it.</summary>
public abstract class TimedEffect : SpecialEffect, IDurationEffect
{
    protected Unit? target;
    protected double startTime;
    protected bool isActive = true, isPartOfGlobal;

    public abstract float durationTime { get; }
    public override bool IsActive() => isActive;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        target = unit;
        this.isPartOfGlobal = isPartOfGlobal;
        startTime = Time.Now;
        isActive = true;
        if (!isPartOfGlobal) GlobalTime.onUpdate += Tick;
    }

    public override void Tick()
    {
        if (isActive && !isPartOfGlobal && Time.Now > startTime + durationTime) Stop();
    }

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
