namespace LanternsBelow;

/// <summary>The members of the named bundles of effects: wounds, curses and blessings, most of which stay with a hero from zone to zone.</summary>
public static class GlobalBundles
{
    /// <summary>Makes a bundle with its usual members.</summary>
    /// <param name="gifts">further members, such as what a god gives together with a curse</param>
    public static GlobalEffectsContainer Get(GlobalEffectName name, params string[] gifts)
    {
        string[] members = name switch
        {
            GlobalEffectName.BrokenLeg => ["MovementSpeed-1.2"],
            GlobalEffectName.BrokenArm => ["RangedReloadSpeed-0.5", "MeleeAtkSpeed-0.25"],
            GlobalEffectName.InnerBleeding => ["HealthLimit-5", "EnergyRegeneration-0.5"],
            GlobalEffectName.CthulhuCurse => ["MindRegeneration-0.02"],
            GlobalEffectName.DagonCurse => ["EnergyRegeneration-0.5"],
            GlobalEffectName.NyarlathotepCurse => ["RangedReloadSpeed-0.3", "MeleeAtkSpeed-0.2"],
            GlobalEffectName.ShubNiggurathCurse => ["MovementSpeed-0.5"],
            GlobalEffectName.AzathothCurse => ["HealthLimit-3"],
            GlobalEffectName.OldOnesBlessing => ["HealthLimit+2", "MentalResist+20"],
            GlobalEffectName.AnotherGodsBlessing => ["EnergyLimit+3"],
            GlobalEffectName.Madness => ["Sight-2"],
            GlobalEffectName.TenYearsOff => ["MovementSpeed+0.4"],
            GlobalEffectName.Smoke => ["EnergyRegeneration-3.5"], // more than any clothes give back, or the hero could stay invisible for ever
            _ => [],
        };
        int seconds = name switch
        {
            GlobalEffectName.Madness => 30,
            GlobalEffectName.Smoke => 10,
            _ => 0, // stays until it is removed
        };
        return new()
        {
            name = name, effects = [.. members.Concat(gifts).Select(EffectWords.ReadLasting)],
            duration = seconds, isPassive = seconds == 0,
            isCanBeCancelled = name is >= GlobalEffectName.CthulhuCurse and <= GlobalEffectName.AnotherGodsBlessing,
        };
    }
}
