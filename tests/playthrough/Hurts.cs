using System.Diagnostics;
using LanternsBelow;

/// <summary>Counts how much damage the hero has taken from each class of enemies and things.</summary>
sealed class Hurts
{
    readonly Dictionary<string, float> all = [];
    UnitPlayer? hero;

    public event Action? OnHurt;

    public void Clear() => all.Clear();

    /// <summary>Counts what this hero suffers from now on.</summary>
    public void Watch(UnitPlayer present)
    {
        if (present == hero) return;
        hero = present;
        hero.effectsManager.OnAddSpecialEffect += Blame;
        hero.effectsManager.OnSimpleEffect += Blame;
    }

    public override string ToString() => string.Join(", ", all.OrderByDescending(it => it.Value).Take(6).Select(it => $"{it.Key} {100 * it.Value / all.Values.Sum():0}%"));

    /// <summary>Counts damage for the class that has caused it.</summary>
    void Blame(ISpecialEffect effect)
    {
        if (effect is not Damage damage) return;
        OnHurt?.Invoke();
        if (damage.type == DamageType.Mental) return;
        var culprit = new StackTrace().GetFrames().Select(it => it.GetMethod()?.DeclaringType)
            .FirstOrDefault(it => it?.Namespace == nameof(LanternsBelow) && it != typeof(EffectsManager) && !it.IsAssignableTo(typeof(Unit)));
        string name = $"{culprit?.Name ?? "a touch"} ({(damage.race == EnemyRace.AnyRace ? damage.type : damage.race)})";
        all[name] = all.GetValueOrDefault(name) + damage.value * (damage.isPeriodic ? damage.duration : 1);
    }
}
