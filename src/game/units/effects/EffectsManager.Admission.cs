using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>Applies new effects, unless the unit is immune, and decides what happens to an active effect of the same kind.</summary>
public sealed partial class EffectsManager
{
    /// <summary>Applies an effect to the unit. All effects come this way.</summary>
    public void SetEffect(ISpecialEffect? effect)
    {
        if (!unit.Exists()) return;
        if (effect == null)
        {
            // an empty effect, which somebody in this room has forgotten to set up
            Log.Error($"Прошёл пустой специальный эффект. На ком то из {ZoneManager.instance?.actualRoom?.Object.Name} комнаты забыли настроить.");
            return;
        }
        if (!AddEffect(effect)) return;
        effect.OnEffectStop += RemoveEffectFromActiveList;
        if (vfxSystem is { } vfx) effect.OnEffectStop += vfx.RemoveEffect;
        effect.Begin(unit, isPartOfGlobal: false);
        CallAddSpecialEffect(effect);
        bool goesOn = allEffects.Contains(effect); // some effects end as soon as they begin
        if (goesOn) Show(effect);
    }

    /// <summary>Adds an effect if it is allowed, and tells whether it was. It does not begin yet.</summary>
    public bool AddEffect(ISpecialEffect newEffect)
    {
        if (unit.isDead || IsImmune(newEffect) || IsProtectedByItems(newEffect)) return false;
        if (newEffect is Damage damage) return AddDamage(damage);
        var kind = newEffect.GetEffectVisualType();
        bool isStatChanged = allEffects.Exists(it => it is ModifyStat { isInstant: false });
        if (kind == EffectVisualType.Improvement && isStatChanged) return AddImprovement(newEffect);

        var old = FindSameKind(newEffect, kind);
        bool mustReplace = old is not (null or ModifyStat { isInstant: true }); // an instant change is over already
        if (mustReplace)
        {
            if (!TryEnd(old!)) return false;
        }
        else
        {
            bool isLastingState = IsLasting(newEffect) && newEffect is not GlobalEffectsContainer; // a bundle shows its text when it begins
            if (newEffect is ModifyStat || isLastingState) ShowUITextOnNewEffect(newEffect);
        }
        allEffects.Add(newEffect);
        if (newEffect is GlobalEffectsContainer { isCurse: true }) CountCurses();
        return true;
    }

    /// <summary>Tells whether the unit itself is immune, and shows that.</summary>
    bool IsImmune(ISpecialEffect effect)
    {
        var immunity = ImmunityTo(effect);
        bool isImmune = immunity != EffectImmunity.None && unit.effectImmunity.HasFlag(immunity);
        bool isResisted = effect is Damage { type: not DamageType.Physical } damage && unitStatsManager.GetCharacterResistValue(damage.type) == 100;
        if (!isImmune && !isResisted) return false;
        ShowImmunityMessage(effect, immunity);
        return true;
    }

    /// <summary>Returns the immunity that protects from an effect, or None.</summary>
    static EffectImmunity ImmunityTo(ISpecialEffect effect)
    {
        var kind = effect.GetEffectVisualType();
        bool isHindrance = kind is EffectVisualType.Bleeding or EffectVisualType.Debuff or EffectVisualType.Stun or EffectVisualType.Freeze;
        return effect is Damage || isHindrance ? (EffectImmunity)kind : EffectImmunity.None; // an immunity has the same value as the kind of effect
    }

    /// <summary>Whether an effect is a state of the unit, and not over at once.</summary>
    static bool IsLasting(ISpecialEffect effect) => effect is IDurationEffect { durationTime: > 1 };

    /// <summary>Adds damage. Single hits are always added; lasting damage replaces lasting damage of the same kind.</summary>
    bool AddDamage(Damage damage)
    {
        if (unitStatsManager.GetTotalResistValue(damage.type) == 100) return false;
        bool isSingleHit = damage.duration < 1;
        if (!isSingleHit && !EndLastingEffect(damage.GetEffectVisualType())) return false;
        allEffects.Add(damage);
        return true;
    }

    /// <summary>Ends the first lasting effect of a kind, if there is one. Returns false after an error.</summary>
    bool EndLastingEffect(EffectVisualType kind)
    {
        foreach (var effect in allEffects)
        {
            if (effect.GetEffectVisualType() != kind) continue;
            if (effect is not IDurationEffect)
            {
                Log.Error("Effect with duration >= 1 is not an IDurationEffect");
                return false;
            }
            if (!IsLasting(effect) || !effect.CanBeCancelled()) continue;
            effect.Stop();
            break;
        }
        return true;
    }

    /// <summary>Adds an improvement beside other lasting changes. It replaces one of the same stat, so that two equal potions do not add up.</summary>
    bool AddImprovement(ISpecialEffect newEffect)
    {
        if (newEffect is not ModifyStat change)
        {
            Log.Error("Improvement effect is not ModifyStat");
            return false;
        }
        allEffects.OfType<ModifyStat>().FirstOrDefault(it => !it.isInstant && it.stat == change.stat)?.Stop();
        allEffects.Add(change);
        return true;
    }

    /// <summary>Finds an active bundle of the same name, or for other effects one of the same kind.</summary>
    ISpecialEffect? FindSameKind(ISpecialEffect newEffect, EffectVisualType kind) => newEffect is GlobalEffectsContainer bundle
        ? allEffects.Find(it => it is GlobalEffectsContainer other && other.name == bundle.name)
        : allEffects.Find(it => it.GetEffectVisualType() == kind);

    /// <summary>Ends an effect in favour of a new one. Returns false if it cannot be ended, or if the unit has died of it.</summary>
    bool TryEnd(ISpecialEffect old)
    {
        if (!old.CanBeCancelled()) return false;
        if (old is Damage damage) TakePendingDamage(damage); // else a hit of this frame would be lost
        old.Stop();
        return !unit.isDead;
    }

    /// <summary>Notes for the achievements that the hero is cursed, and whether he has all five curses.</summary>
    void CountCurses()
    {
        StoryController.currentStory?.achivementData.isGetCurse = true;
        for (var curse = GlobalEffectName.CthulhuCurse; curse <= GlobalEffectName.AzathothCurse; curse++)
            if (!IsGlobalEffect(curse)) return;
        StorePlatformManager.UnlockAchievement(AchivementsId.CURSED_PRO);
    }

    /// <summary>Tells the listeners that an effect has begun: a lasting one, or one that is over at once.</summary>
    public void CallAddSpecialEffect(ISpecialEffect effect)
    {
        bool isNamedBundle = effect is GlobalEffectsContainer { name: not GlobalEffectName.Common }; // a curse, a blessing, an injury
        if (isNamedBundle || IsLasting(effect)) OnAddSpecialEffect?.Invoke(effect);
        else OnSimpleEffect?.Invoke(effect);
        if (isNamedBundle) ShowUITextOnNewEffect(effect);
    }

    public void CallRemoveSpecialEffect(ISpecialEffect effect) => OnRemoveSpecialEffect?.Invoke(effect);

    /// <summary>Plays the clips and the sound of an effect that has begun, and tints the unit, until it stops.</summary>
    void Show(ISpecialEffect effect)
    {
        vfxSystem?.AddEffect(effect);
        if (EffectSpawner.Instance is not { } spawner) return;
        var anim = spawner.SpawnEffect(unit, effect);
        if (anim != null && effect.GetEffectAnimType() != EffectAnimType.InitOnly) effect.OnEffectStop += anim.RemoveAnim;
        var sound = spawner.PlayEffectSound(unit, effect);
        if (IsLasting(effect)) effect.OnEffectStop += _ => sound?.Stop(); // others end in the next frame, and would not be heard
    }
}
