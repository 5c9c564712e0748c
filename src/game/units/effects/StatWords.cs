namespace LanternsBelow;

/// <summary>Writes how a bundle of effects changes the stats, and the numbers of a weapon.</summary>
public static class StatWords
{
    const int FirstText = 1340; // the number of the text about the first of these stats
    const float EdgeOfPicture = 7; // tiles from the hero

    /// <summary>The stats that have a text, in the order of the texts.</summary>
    static readonly UnitStat[] order =
    [
        UnitStat.HealthLimit, UnitStat.EnergyLimit, UnitStat.EnergyRegeneration, UnitStat.MindRegeneration, UnitStat.MovementSpeed, UnitStat.Sight,
        UnitStat.MeleeAtkSpeed, UnitStat.RangedReloadSpeed, UnitStat.RangedAtkDamage, UnitStat.MentalResist, UnitStat.AcidResist,
    ];

    /// <summary>The changes of stats by a bundle; empty if it has none.</summary>
    public static string Of(GlobalEffectsContainer bundle)
    {
        var changes = bundle.effects.Select(it => it.effectFactory).Where(it => it.effectType == SpecialEffectType.ModifyStat && order.Contains(it.stat));
        var changesByStat = changes.GroupBy(it => it.stat, it => it.value); // several members may change the same stat
        return LocalizationManager.List(changesByStat.Select(values => DescribeChange(values.Key, values.Sum())));
    }

    /// <summary>The changes of stats by a bundle, and how it ends.</summary>
    public static string Explain(GlobalEffectsContainer bundle) => bundle.name switch
    {
        GlobalEffectName.Parasite => LocalizationManager.GetText(Texts.ItSitsUnderTheRibs),
        GlobalEffectName.BrokenLeg or GlobalEffectName.BrokenArm or GlobalEffectName.InnerBleeding =>
            $"{Of(bundle)}\n{LocalizationManager.GetText(Texts.ItStaysUntilCured)}",
        _ when bundle.isCurse => $"{Of(bundle)}\n{LocalizationManager.GetText(Texts.AltarThatAsksForNothingWashesItOff)}",
        _ => Of(bundle),
    };

    /// <summary>The speed of a weapon, the time it takes to load, and its reach, unless that is beyond the edge of the screen.</summary>
    public static string Of(WeaponParams weapon) => LocalizationManager.List(weapon switch
    {
        PlayerMeleeParams blade => [TextOf(UnitStat.MeleeAtkSpeed).Fill(Number(blade.atkSpeed)), Write(Texts.Reaches, blade.atkRange + blade.hitRadius)],
        RangedWeaponParams { shotRange: < EdgeOfPicture } gun => [.. TimesOf(gun), Write(Texts.Reaches, gun.shotRange)],
        _ => TimesOf((RangedWeaponParams)weapon),
    });

    static string[] TimesOf(RangedWeaponParams gun) => [Write(Texts.ShotsASecond, gun.atkSpeed), Write(Texts.LoadsIn, gun.reloadTime)];

    static string Write(int text, float number) => LocalizationManager.GetText(text).Fill(Number(MathF.Round(number, 1)));

    static string DescribeChange(UnitStat stat, float value)
    {
        if (stat == UnitStat.RangedReloadSpeed) value = -value; // the stat counts seconds saved, its text seconds lost
        string sign = value < 0 ? "−" : "+";
        if (UnitStatsManager.IsResist(stat)) sign = ""; // "{0}% less damage"
        return TextOf(stat).Fill(sign + Number(MathF.Abs(value)));
    }

    static string TextOf(UnitStat stat) => LocalizationManager.GetText(FirstText + Array.IndexOf(order, stat));

    static string Number(float value)
    {
        string number = string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{value:0.##}");
        return LocalizationManager.currentLanguage is GameLanguage.English or GameLanguage.Chinese ? number : number.Replace('.', ',');
    }
}
