namespace LanternsBelow;

/// <summary>
/// A named bundle of effects that acts on the hero as one: a curse, a blessing, a trauma. What is written down is never begun; each
/// application is a copy. The public fields are also its saved form.
/// </summary>
public class GlobalEffectsContainer : ISpecialEffect
{
    public GlobalEffectName name;
    public float duration;
    public bool isCanBeCancelled;

    /// <summary>Whether it has no end.</summary>
    public bool isPassive;
    public EffectAnimType effectAnimType;
    public EffectContainer[] effects = [];

    readonly List<ISpecialEffect> myEffects = [];
    readonly List<SimpleEffectContainer> simpleEffects = [];
    double startTime;
    protected bool isActive;

    public GlobalEffectsContainer() { }

    public GlobalEffectsContainer(EffectContainer[] effects, GlobalEffectName name, float duration, bool isCanBeCancelled, bool isPassive)
    {
        this.effects = effects;
        this.name = name;
        this.duration = duration;
        this.isCanBeCancelled = isCanBeCancelled;
        this.isPassive = isPassive;
    }

    public bool isCurse => name is >= GlobalEffectName.CthulhuCurse and <= GlobalEffectName.AzathothCurse;

    public Action<ISpecialEffect>? OnEffectStop { get; set; }
    public bool IsActive() => isActive;
    public bool CanBeCancelled() => isCanBeCancelled;
    public GlobalEffectName GetGlobalEffectName() => name;
    public virtual EffectVisualType GetEffectVisualType() => EffectVisualType.Global;
    public EffectAnimType GetEffectAnimType() => effectAnimType;
    public SimpleEffectContainer? GetSimpleEffectContainer() => null;

    public GlobalEffectsContainer GetCopy() => GlobalEffectsFactory.GetGlobalEffect(this);

    /// <summary>What the members do to the unit in this frame. The list is reused.</summary>
    public List<SimpleEffectContainer> GetAllEffects()
    {
        simpleEffects.Clear();
        foreach (var effect in myEffects)
            if (effect.GetSimpleEffectContainer() is { } change) simpleEffects.Add(change);
        return simpleEffects;
    }

    public virtual void Begin(Unit unit, bool isGlobal)
    {
        (isActive, startTime) = (true, Time.Now);
        GlobalTime.onLateUpdate += Tick;
        myEffects.Clear();
        foreach (var slot in effects)
            if (slot?.effectFactory.GetEffect(1) is { } member)
            {
                myEffects.Add(member);
                member.Begin(unit, true);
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

/// <summary>A parasite that grows. Some minutes later it kills the hero, if nobody drives it out.</summary>
public sealed class ParasiteEffect : GlobalEffectsContainer
{
    float playerDiesTime, timePassed;

    public int GetRemainingTime() => (int)(playerDiesTime - timePassed);

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        timePassed = 0;
        var tuning = PlayerManager.Inst;
        playerDiesTime = Rng.Real(tuning?.parasiteMinDeathTime ?? 8, tuning?.parasiteMaxDeathTime ?? 15) * 60;
        GameUIMessages.DisplayText(Texts.ItSitsUnderTheRibs, ColorHelper.Red);
    }

    public override void Tick()
    {
        if (!isActive) return;
        timePassed += Time.Delta;
        if (timePassed < playerDiesTime)
        {
            base.Tick();
            return;
        }
        Stop();
        if (PlayerManager.instancePlayer is not { } player) return;
        player.playerStatsManager.reasonDeath.reason = DeathReasons.Parasite;
        player.Die();
    }
}

/// <summary>The smoke in which the hero stands, so that nobody sees him.</summary>
public sealed class SmokeEffect : GlobalEffectsContainer, IDurationEffect
{
    Unit? hidden;

    public float durationTime => duration;

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        hidden = unit;
        Hide(true);
    }

    public override void Stop()
    {
        Hide(false);
        base.Stop();
    }

    void Hide(bool isHidden) => (hidden as UnitPlayer)?.hiddenBy.Set(this, isHidden);
}

public static class GlobalEffectsFactory
{
    public static GlobalEffectsContainer GetGlobalEffect(GlobalEffectsContainer template)
    {
        var copy = template.name switch
        {
            GlobalEffectName.Smoke => new SmokeEffect(),
            GlobalEffectName.Parasite => new ParasiteEffect(),
            _ => new GlobalEffectsContainer(),
        };
        (copy.effects, copy.name, copy.duration) = (template.effects, template.name, template.duration);
        (copy.isCanBeCancelled, copy.isPassive) = (template.isCanBeCancelled, template.isPassive);
        return copy;
    }
}
