using System.Globalization;
using System.Text.RegularExpressions;

namespace LanternsBelow;

/// <summary>
/// Reads effects as they are written in tables: "Health+24" once, "Health+2*3" every second, three times, "Sight+2~8" for eight seconds, "Fire 0.6*3"
/// burning, "Stun 60~1" 60 percent slower for a second, "Freeze 30~3" frozen for three seconds with resistances 30 lower, "Push 400", "Invisibility~8".
/// </summary>
public static partial class EffectWords
{
    /// <summary>Reads an effect of anything but what is worn.</summary>
    public static EffectContainer Read(string words, EffectActivationType activation = EffectActivationType.OnUse, EnemyRace race = EnemyRace.AnyRace)
    {
        var parts = Words().Match(words).Groups;
        if (!parts[0].Success) throw new FormatException($"No effect is called {words}");
        string name = parts["name"].Value;
        int times = WholeNumber("times"); // 0 if it does not hurt or heal again and again
        int seconds = WholeNumber("seconds");
        EffectFactory recipe = new()
        {
            value = parts["value"].Success ? float.Parse(parts["value"].Value, CultureInfo.InvariantCulture) : 0,
            duration = seconds, enemyRace = race, isPeriodic = times > 0,
            effectAnimType = times > 0 || seconds > 0 ? EffectAnimType.InitAndLoop : EffectAnimType.InitOnly,
        };
        if (Enum.TryParse(name, out DamageType damage))
        {
            recipe.effectType = SpecialEffectType.Damage;
            recipe.damageType = damage;
        }
        else if (Enum.TryParse(name, out SpecialEffectType special)) recipe.effectType = special;
        else
        {
            recipe.effectType = SpecialEffectType.ModifyStat;
            recipe.stat = Enum.Parse<UnitStat>(name);
            recipe.isInstant = seconds == 0;
        }
        if (recipe.effectType == SpecialEffectType.Freeze) recipe.percent = (int)recipe.value;
        // damage and bleeding last a second longer than they hurt: to hurt three times, they need a duration of 4
        if (times > 0) recipe.duration = recipe.effectType == SpecialEffectType.ModifyStat ? times : times + 1;
        return new() { activationType = activation, type = recipe.effectType, effectFactory = recipe };

        int WholeNumber(string part) => parts[part].Success ? int.Parse(parts[part].Value, CultureInfo.InvariantCulture) : 0;
    }

    /// <summary>Reads an effect of a worn item: "HealthLimit+2", "StunImmune", "ShopDiscount 15/0/0/0".</summary>
    public static EffectContainer ReadWorn(string words)
    {
        PassiveEffectFactory recipe = new();
        if (Enum.TryParse(words, out PassiveEffectType immunity)) recipe.effectType = immunity;
        else if (words.StartsWith("ShopDiscount ", StringComparison.Ordinal))
        {
            int[] percents = [.. words["ShopDiscount ".Length..].Split('/').Select(it => int.Parse(it, CultureInfo.InvariantCulture))];
            recipe.effectType = PassiveEffectType.ShopDiscount;
            recipe.shopDiscount = new()
            {
                moneyDiscountAmount = percents[0], moneyOverchargeAmount = percents[1], intelligenceDiscountAmount = percents[2],
                intelligenceOverchargeAmount = percents[3]
            };
        }
        else
        {
            var stat = Read(words).effectFactory;
            recipe.effectType = PassiveEffectType.ModifyStat;
            recipe.modifyStat = new() { stat = stat.stat, value = stat.value };
        }
        return new() { activationType = EffectActivationType.Passive, passiveEffectType = recipe.effectType, passiveEffectFactory = recipe };
    }

    /// <summary>Reads a member of a bundle: a change that lasts as long as the bundle.</summary>
    public static EffectContainer ReadLasting(string words)
    {
        var container = Read(words);
        if (container.type == SpecialEffectType.ModifyStat)
        {
            container.effectFactory.isInstant = false;
            container.effectFactory.duration = -1; // no end of its own
        }
        return container;
    }

    [GeneratedRegex(@"^(?<name>[A-Za-z]+) ?(?<value>[-+]?[\d.]+)?(\*(?<times>\d+)|~(?<seconds>\d+))?$")]
    private static partial Regex Words();
}
