using LanternsBelow;

/// <summary>Adds up how much damage each enemy and each thing has done to the hero.</summary>
sealed class Hurts
{
    const int Named = 6; // culprits that are named, the worst first

    readonly Dictionary<string, float> damageBy = [];
    UnitPlayer? hero;

    public event Action? OnHurt;

    /// <summary>Adds up what this hero suffers from now on.</summary>
    public void Watch(UnitPlayer present)
    {
        if (present == hero) return;
        hero = present;
        hero.effectsManager.OnAddSpecialEffect += Add;
        hero.effectsManager.OnSimpleEffect += Add;
    }

    void Add(ISpecialEffect effect)
    {
        if (effect is not Damage damage) return;
        OnHurt?.Invoke();
        if (damage.type == DamageType.Mental) return;
        string culprit = $"{damage.from?.Object.Name ?? "nobody"} ({damage.type})";
        damageBy[culprit] = damageBy.GetValueOrDefault(culprit) + damage.value * (damage.isPeriodic ? damage.duration : 1);
    }

    public void Clear() => damageBy.Clear();

    public override string ToString() =>
        string.Join(", ", damageBy.OrderByDescending(it => it.Value).Take(Named).Select(it => $"{it.Key} {100 * it.Value / damageBy.Values.Sum():0}%"));
}
