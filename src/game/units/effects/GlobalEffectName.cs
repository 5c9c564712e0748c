namespace LanternsBelow;

/// <summary>The names of the bundles that <see cref="GlobalBundles"/> makes. All other effects are Common.</summary>
public enum GlobalEffectName
{
    Common, CthulhuCurse, DagonCurse, NyarlathotepCurse, ShubNiggurathCurse, AzathothCurse, OldOnesBlessing, AnotherGodsBlessing,
    BrokenLeg, BrokenArm, InnerBleeding, Parasite, Madness, Smoke, TenYearsOff,
}
