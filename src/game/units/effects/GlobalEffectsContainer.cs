namespace LanternsBelow;

/// <summary>
/// A named bundle of effects that acts on the hero as one: a curse, a blessing, a trauma. A bundle that belongs to an item or an event never begins itself:
/// what begins is a copy. The public fields are also its saved form.
/// </summary>
public class GlobalEffectsContainer(EffectContainer[] effects, GlobalEffectName name, float duration, bool isCanBeCancelled, bool isPassive) : ISpecialEffect
{
    public GlobalEffectName name = name;
    public float duration = duration; // seconds
    public bool isCanBeCancelled = isCanBeCancelled; // by a cure, or by a newer bundle of the same name
    public bool isPassive = isPassive; // whether it has no end
    public EffectAnimType effectAnimType;
    public EffectContainer[] effects = effects;

    readonly List<ISpecialEffect> myEffects = []; // its members, made when it begins
    readonly List<SimpleEffectContainer> simpleEffects = []; // the last answer of GetAllEffects
    double startTime;
    protected bool isActive;

    public GlobalEffectsContainer() : this([], GlobalEffectName.Common, duration: 0, isCanBeCancelled: false, isPassive: false) { }

    public bool isCurse => name is >= GlobalEffectName.CthulhuCurse and <= GlobalEffectName.AzathothCurse;

    public Action<ISpecialEffect>? OnEffectStop { get; set; }
    public bool IsActive() => isActive;
    public bool CanBeCancelled() => isCanBeCancelled;
    public GlobalEffectName GetGlobalEffectName() => name;
    public virtual EffectVisualType GetEffectVisualType() => EffectVisualType.Global;
    public EffectAnimType GetEffectAnimType() => effectAnimType;
    public SimpleEffectContainer? GetSimpleEffectContainer() => null;

    /// <summary>Seconds until it kills the hero; -1 for bundles that do not.</summary>
    public virtual int GetRemainingTime() => -1;

    public GlobalEffectsContainer GetCopy() => GlobalEffectsFactory.GetGlobalEffect(this);

    /// <summary>How the members change the unit's stats in this frame. The list is reused.</summary>
    public List<SimpleEffectContainer> GetAllEffects()
    {
        simpleEffects.Clear();
        foreach (var effect in myEffects)
            if (effect.GetSimpleEffectContainer() is { } change) simpleEffects.Add(change);
        return simpleEffects;
    }

    public virtual void Begin(Unit unit, bool isGlobal)
    {
        isActive = true;
        startTime = Time.Now;
        GlobalTime.onLateUpdate += Tick;
        foreach (var container in effects)
        {
            if (container?.effectFactory.GetEffect() is not { } member) continue; // a damaged save may lack one
            myEffects.Add(member);
            member.Begin(unit, isPartOfGlobal: true);
        }
    }

    public virtual void Tick()
    {
        if (!isActive) return;
        foreach (var effect in myEffects) effect.Tick();
        if (!isPassive && Time.Now >= startTime + duration) Stop();
    }

    public virtual void Stop()
    {
        if (!isActive) return;
        isActive = false;
        foreach (var effect in myEffects) effect.Stop();
        GlobalTime.onLateUpdate -= Tick;
        OnEffectStop?.Invoke(this);
    }
}
