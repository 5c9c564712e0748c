using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of the Ice City, and the enemies that live there.</summary>
public static class IceCityZones
{
    static readonly Landscape Land = new("IceCity", commonChestPercent: 50, rareChestPercent: 34,
    [
        ("Old Tenants", [.. Twice("ElderThing", "FlyingPolyp", "MidMiniShoggoth", "MidMiniShoggoth", "MiGo"), "ShoggothGenerator"]),
        ("The Expedition That Stayed", ["StayedCook", "StayedCarpenter", "StayedCarpenter", "StayedWatch", "StayedWatch", "ConstructMiddle"]),
        ("Cold Sleepers", [.. Twice("GoogNormal", "Skeleton", "Skeleton"), "Ghast", "Wyvern", "MiGo"]),
    ])
    { altarGifts = [(GlobalEffectName.AzathothCurse, "MovementSpeed+0.6"), (GlobalEffectName.CthulhuCurse, "EnergyRegeneration+0.6")] };

    public static readonly Asset<ZoneConfig>
        Professor = Land.Zone(HeroType.Professor, chapter: 3, text: Texts.LastCamp, pathRooms: (6, 7), sideRooms: (3, 4), secretRooms: (1, 1)),
        Ghoul = Land.Zone(HeroType.Ghoul, chapter: 2, text: Texts.ToadsBackStairs, pathRooms: (6, 7), sideRooms: (2, 3), secretRooms: (1, 1));
}
