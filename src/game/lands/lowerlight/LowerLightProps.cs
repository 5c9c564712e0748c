using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of the Lower Light, the hub.</summary>
public static class LowerLightProps
{
    const string light = "lowerlight";

    public static readonly Template
        RingUpper = Flat(light, "ring_upper"), RingLower = Flat(light, "ring_lower"), Threshold = Flat(light, "threshold"),
        Lens = Solid(light, "lens", 1.5f, 0.6f, front: 0.3f).Lit(new(0, 0.9f), new(0.5f, 1, 0.95f), 3.5f),
        Umbrellas = Solid(light, "umbrellas", 1.2f, 0.5f, front: 0.25f),
        LostShelf = Solid(light, "lost_shelf", 2.4f), LostShelf2 = Solid(light, "lost_shelf2", 2.4f),
        RopeCoil = Solid(light, "rope_coil", 0.8f), Trunks = Solid(light, "trunks", 1.3f), LostToys = Solid(light, "lost_toys", 0.9f),
        TeaTable = Solid(light, "tea_table", 0.9f, 0.5f, front: 0.25f),
        Anchor = Solid(light, "anchor", 1.2f), Buoy = Solid(light, "buoy", 0.8f, 0.5f, front: 0.25f), KeepersChair = Solid(light, "keepers_chair", 0.7f),
        Porthole = Hung(light, "porthole").Lit(new(0, -0.6f), new(0.3f, 0.8f, 0.85f), 3.5f),
        LifeRing = Hung(light, "life_ring"), Oilskins = Hung(light, "oilskins"),
        TideBoard = Hung(light, "tide_board");
}
