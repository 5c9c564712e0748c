namespace LanternsBelow;

/// <summary>Queries about active effects, and their removal.</summary>
public sealed partial class EffectsManager
{
    /// <summary>Copies of the named bundles, to be saved.</summary>
    public List<GlobalEffectsContainer> GetGlobalEffects() =>
        [.. allEffects.OfType<GlobalEffectsContainer>().Where(it => it.name != GlobalEffectName.Common).Select(it => it.GetCopy())];

    public bool IsGlobalEffect(GlobalEffectName name) => allEffects.Exists(it => it is GlobalEffectsContainer bundle && bundle.name == name);

    /// <summary>Whether the hero has a lasting injury.</summary>
    public bool isWounded =>
        IsGlobalEffect(GlobalEffectName.BrokenLeg) || IsGlobalEffect(GlobalEffectName.BrokenArm) || IsGlobalEffect(GlobalEffectName.InnerBleeding);

    /// <summary>Seconds until a parasite kills the hero; -1 without one.</summary>
    public int GetRemainingParasiteTime() =>
        allEffects.Find(static it => it.GetGlobalEffectName() == GlobalEffectName.Parasite) is GlobalEffectsContainer parasite
            ? parasite.GetRemainingTime() : -1;

    /// <summary>Called by each effect when it stops.</summary>
    public void RemoveEffectFromActiveList(ISpecialEffect effect)
    {
        allEffects.Remove(effect);
        CallRemoveSpecialEffect(effect);
        effect.OnEffectStop = null;
    }

    /// <summary>Ends the first effect of a kind, or all of them.</summary>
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

    // Do the same in the next frame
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

    /// <summary>Waits for the next frame, since it is often an effect that has just killed the unit, and is still at work.</summary>
    void RemoveSoon(bool exceptGlobal)
    {
        if (!unit.Exists()) return;
        if (unit.Object.IsActiveInScene) unit.StartRoutine(Wait.Frame, () => HardRemoveAllEffects(exceptGlobal));
        else HardRemoveAllEffects(exceptGlobal);
    }
}
