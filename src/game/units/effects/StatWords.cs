namespace LanternsBelow;

/// <summary>Says what a curse, a blessing or a wound does, in the words and numbers in which things say it.</summary>
public static class StatWords
{
    const int First = 1340;
    const float EdgeOfPicture = 7;

    static readonly UnitStat[] order =
    [
        UnitStat.HealthLimit, UnitStat.EnergyLimit, UnitStat.EnergyRegeneration, UnitStat.MindRegeneration, UnitStat.MovementSpeed, UnitStat.Sight,
        UnitStat.MeleeAtkSpeed, UnitStat.RangedReloadSpeed, UnitStat.RangedAtkDamage, UnitStat.MentalResist, UnitStat.AcidResist,
    ];

    /// <summary>What a bundle does; empty for what only lies in wait.</summary>
    public static string Of(GlobalEffectsContainer bundle) => LocalizationManager.List(bundle.effects.Select(it => it.effectFactory)
        .Where(it => it.effectType == SpecialEffectType.ModifyStat && order.Contains(it.stat)).GroupBy(it => it.stat, it => it.value)
        .Select(it => Of(it.Key, it.Sum())));

    /// <summary>What a bundle does, and what becomes of it, for whoever has it.</summary>
    public static string Explain(GlobalEffectsContainer bundle) => bundle.name switch
    {
        GlobalEffectName.Parasite => LocalizationManager.GetText(Texts.ItSitsUnderTheRibs),
        GlobalEffectName.BrokenLeg or GlobalEffectName.BrokenArm or GlobalEffectName.InnerBleeding =>
            $"{Of(bundle)}\n{LocalizationManager.GetText(Texts.ItStaysUntilCured)}",
        _ when bundle.isCurse => $"{Of(bundle)}\n{LocalizationManager.GetText(Texts.AltarThatAsksForNothingWashesItOff)}",
        _ => Of(bundle),
    };

    /// <summary>How often a weapon strikes or shoots, how long it takes to load, and how far it reaches, unless that is out of the picture.</summary>
    public static string Of(WeaponParams weapon) => LocalizationManager.List(weapon switch
    {
        PlayerMeleeParams blade => [TextOf(UnitStat.MeleeAtkSpeed).Fill(Number(blade.atkSpeed)), Write(Texts.Reaches, blade.atkRange + blade.hitRadius)],
        RangedWeaponParams { shotRange: < EdgeOfPicture } gun => [.. Rhythm(gun), Write(Texts.Reaches, gun.shotRange)],
        _ => Rhythm((RangedWeaponParams)weapon),
    });

    static string[] Rhythm(RangedWeaponParams gun) => [Write(Texts.ShotsASecond, gun.atkSpeed), Write(Texts.LoadsIn, gun.reloadTime)];

    static string Write(int text, float number) => LocalizationManager.GetText(text).Fill(Number(MathF.Round(number, 1)));

    static string Of(UnitStat stat, float value)
    {
        if (stat == UnitStat.RangedReloadSpeed) value = -value; // seconds that it takes longer
        string sign = UnitStatsManager.IsResist(stat) ? "" : value < 0 ? "−" : "+";
        return TextOf(stat).Fill(sign + Number(MathF.Abs(value)));
    }

    static string TextOf(UnitStat stat) => LocalizationManager.GetText(First + Array.IndexOf(order, stat));

    static string Number(float value)
    {
        string number = string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{value:0.##}");
        return LocalizationManager.currentLanguage is GameLanguage.English or GameLanguage.Chinese ? number : number.Replace('.', ',');
    }
}
