namespace LanternsBelow;

/// <summary>The names of the lasting bundles. Everything else is common.</summary>
public enum GlobalEffectName
{
    Common, CthulhuCurse, DagonCurse, NyarlathotepCurse, ShubNiggurathCurse, AzathothCurse, OldOnesBlessing, AnotherGodsBlessing,
    BrokenLeg, BrokenArm, InnerBleeding, Parasite, Madness, Smoke, TenYearsOff,
}
