namespace LanternsBelow;

/// <summary>Queries about active effects, and their removal.</summary>
public sealed partial class EffectsManager
{
    /// <summary>Copies of the named bundles, to be saved.</summary>
    public List<GlobalEffectsContainer> GetGlobalEffects() =>
        [.. allEffects.OfType<GlobalEffectsContainer>().Where(it => it.name != GlobalEffectName.Common).Select(it => it.GetCopy())];

    public bool IsGlobalEffect(GlobalEffectName gen) => allEffects.Exists(it => it is GlobalEffectsContainer bundle && bundle.name == gen);

    public bool isWounded => allEffects.Exists(static it =>
        it is GlobalEffectsContainer { name: GlobalEffectName.BrokenLeg or GlobalEffectName.BrokenArm or GlobalEffectName.InnerBleeding });

    /// <summary>Seconds until a parasite kills the hero; -1 without one.</summary>
    public int GetRemainingParasiteTime() =>
        allEffects.Find(static it => it.GetGlobalEffectName() == GlobalEffectName.Parasite) is GlobalEffectsContainer parasite
            ? parasite.GetRemainingTime() : -1;

    public void RemoveEffectFromActiveList(ISpecialEffect effect)
    {
        allEffects.Remove(effect);
        CallRemoveSpecialEffect(effect);
        effect.OnEffectStop = null;
    }

    public void RemoveCommonEffect(EffectVisualType type, bool removeAll)
    {
        if (type <= EffectVisualType.None) return;
        foreach (var effect in allEffects.FindAll(it => it.GetEffectVisualType() == type))
        {
            effect.Stop();
            if (!removeAll) return;
        }
    }

    /// <summary>Removes one harmful effect of each kind.</summary>
    public void RemoveNegativeEffects()
    {
        foreach (var type in damagingEffects) RemoveCommonEffect(type, removeAll: false);
        RemoveCommonEffect(EffectVisualType.Debuff, removeAll: false);
    }

    public void RemoveGlobalEffect(GlobalEffectName name)
    {
        if (name != GlobalEffectName.Common) allEffects.Find(it => it.GetGlobalEffectName() == name)?.Stop();
    }

    public void RemoveGlobalEffectsExceptListed(GlobalEffectName[] exceptions) =>
        Remove(it => it is GlobalEffectsContainer bundle && !exceptions.Contains(bundle.name));

    /// <summary>Removes all effects that can be cancelled, at once.</summary>
    public void HardRemoveAllEffects(bool exceptGlobal) => Remove(it => it.CanBeCancelled() && !(exceptGlobal && it is GlobalEffectsContainer));

    public void RemoveAll() => RemoveSoon(exceptGlobal: false);
    public void RemoveAllExceptGlobal() => RemoveSoon(exceptGlobal: true);

    void Remove(Predicate<ISpecialEffect> isMeant)
    {
        foreach (var effect in allEffects.FindAll(isMeant))
        {
            effect.Stop();
            allEffects.Remove(effect);
        }
    }

    /// <summary>Removes them in the next frame, since it is often an effect that has just killed the unit.</summary>
    void RemoveSoon(bool exceptGlobal)
    {
        if (!unit.Exists()) return;
        if (unit.Object.IsActiveInScene) unit.StartRoutine(Wait.Frame, () => HardRemoveAllEffects(exceptGlobal));
        else HardRemoveAllEffects(exceptGlobal);
    }
}
