namespace LanternsBelow;

/// <summary>How an effect changes a stat of its unit in this frame.</summary>
public readonly record struct SimpleEffectContainer(UnitStat stat, float value, SpecialEffectActivationType activationType, int message = 0);

/// <summary>
/// An effect on a unit, such as a wound, a curse or a stun. Each application is an object of its own, begun once and never again. By itself it is ticked by
/// <see cref="GlobalTime"/>; as part of a bundle it is ticked and ended by that.
/// </summary>
public interface ISpecialEffect
{
    void Begin(Unit unit, bool isPartOfGlobal);
    void Tick();
    void Stop();
    bool IsActive();
    GlobalEffectName GetGlobalEffectName();
    EffectVisualType GetEffectVisualType();
    EffectAnimType GetEffectAnimType();
    SimpleEffectContainer? GetSimpleEffectContainer();

    /// <summary>Whether a newer effect of the same kind, or a cure, may end it.</summary>
    bool CanBeCancelled();

    Action<ISpecialEffect>? OnEffectStop { get; set; }
}

/// <summary>An effect that lasts. Above one second it counts as a state of the unit, with an icon.</summary>
public interface IDurationEffect
{
    float durationTime { get; }
}
