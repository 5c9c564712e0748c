using static LanternsBelow.ColorHelper;
using static LanternsBelow.GlobalEffectName;
using Kind = LanternsBelow.EffectVisualType;

namespace LanternsBelow;

/// <summary>The floating texts above a unit when an effect begins: colour, number of the text, and perhaps number of the name after "immune to".</summary>
public static class EffectTexts
{
    public static readonly Asset<VFXTextColorHelper<EffectVisualType>> Common = new("Data/Effects/VFXTextColorContainerCommon", () => new()
    {
        VXFTextColorSetting =
        [
            new(Kind.Acid, Lime, 1200, 1201), new(Kind.Fire, Orange, 1202, 1203), new(Kind.Poison, Green, 1204, 1205), new(Kind.Mental, Purple, 1206, 1207),
            new(Kind.Electrical, Yellow, 1208, 1209), new(Kind.Ice, Aqua, 1210, 1211), new(Kind.Bleeding, Red, 1212, 1213), new(Kind.Stun, Yellow, 1214, 1215),
            new(Kind.Freeze, Navy, 1216, 1217), new(Kind.Heal, Green, 1218), new(Kind.Invulnerability, Blue, 1220), new(Kind.Invisibility, Blue, 1222),
            new(Kind.Teleport, Blue, 1224), new(Kind.OpenMap, Blue, 1226),
        ],
    });

    public static readonly Asset<VFXTextColorHelper<GlobalEffectName>> Global = new("Data/Effects/VFXTextColorContainerGlobal", () => new()
    {
        VXFTextColorSetting =
        [
            new(CthulhuCurse, Purple, 1230), new(DagonCurse, Purple, 1232), new(NyarlathotepCurse, Purple, 1234), new(ShubNiggurathCurse, Purple, 1236),
            new(AzathothCurse, Purple, 1238), new(OldOnesBlessing, Yellow, 1240), new(AnotherGodsBlessing, Yellow, 1242), new(BrokenLeg, Red, 1244, 1245),
            new(BrokenArm, Red, 1246, 1247), new(InnerBleeding, Red, 1248, 1249), new(GlobalEffectName.Parasite, Red, 1250), new(Madness, Purple, 1252),
            new(Smoke, Blue, 1254), new(TenYearsOff, Lime, 1270),
        ],
    });

    public static readonly Asset<VFXTextColorHelper<UnitStat>> StatImprove = Stats("Improve", Lime, 1260,
        UnitStat.HealthLimit, UnitStat.HealthRegeneration, UnitStat.EnergyLimit, UnitStat.EnergyRegeneration, UnitStat.MindRegeneration,
        UnitStat.MovementSpeed, UnitStat.Sight,
        UnitStat.MeleeAtkDamage, UnitStat.MeleeAtkSpeed, UnitStat.RangedAtkDamage, UnitStat.RangedAtkSpeed, UnitStat.RangedAtkRange, UnitStat.RangedReloadSpeed,
        UnitStat.PhysicalResist, UnitStat.AcidResist, UnitStat.FireResist, UnitStat.PoisonResist, UnitStat.MentalResist,
        UnitStat.ElectricalResist, UnitStat.FrostResist);

    public static readonly Asset<VFXTextColorHelper<UnitStat>> StatDecr = Stats("Decr", Orange, 1310,
        UnitStat.HealthLimit, UnitStat.EnergyLimit, UnitStat.EnergyRegeneration, UnitStat.MindRegeneration, UnitStat.MovementSpeed, UnitStat.Sight,
        UnitStat.MeleeAtkDamage, UnitStat.MeleeAtkSpeed, UnitStat.RangedAtkDamage, UnitStat.RangedAtkSpeed, UnitStat.RangedReloadSpeed,
        UnitStat.PhysicalResist, UnitStat.MovementSpeedCoefficient);

    /// <summary>Makes the entries for some stats, whose texts have every other number, in this order.</summary>
    static Asset<VFXTextColorHelper<UnitStat>> Stats(string kind, Colour colour, int firstText, params UnitStat[] stats) =>
        new("Data/Effects/VFXTextColorContainerStat" + kind,
            () => new() { VXFTextColorSetting = [.. stats.Select((stat, i) => new VFXTextColor<UnitStat>(stat, colour, firstText + 2 * i))] });
}
