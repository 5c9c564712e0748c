namespace LanternsBelow;

/// <summary>The default behaviour of a single effect.</summary>
public abstract class SpecialEffect : ISpecialEffect
{
    public virtual Action<ISpecialEffect>? OnEffectStop { get; set; }

    public virtual void Begin(Unit unit, bool isPartOfGlobal) { }
    public virtual void Tick() { }
    public virtual void Stop() => OnEffectStop?.Invoke(this);
    public virtual bool IsActive() => false;
    public virtual bool CanBeCancelled() => true;
    public virtual GlobalEffectName GetGlobalEffectName() => GlobalEffectName.Common;
    public virtual EffectVisualType GetEffectVisualType() => EffectVisualType.None;
    public virtual EffectAnimType GetEffectAnimType() => EffectAnimType.InitOnly;
    public virtual SimpleEffectContainer? GetSimpleEffectContainer() => null;
}
