namespace LanternsBelow;

/// <summary>In the Ice City: what was always there, and what an expedition has brought. Only what is theirs is warm.</summary>
public static partial class Props
{
    const string icecity = "icecity", expedition = "expedition";

    static Colour paraffin => new(1.32f, 0.92f, 0.58f);
    public static Colour starlight => new(0.55f, 0.98f, 0.9f);

    public static readonly Template
        StarColumn = Solid(icecity, "star_column", 0.9f, 0.7f, front: 0.35f), GlowStone = Hung(icecity, "glow_stone").Lit(new(0, -0.2f), starlight, 5), StarMosaic = Flat(icecity, "star_mosaic"),
        FiveDoorOne = Hung(icecity, "five_door_one"), FiveDoorTwo = Hung(icecity, "five_door_two"), FiveDoorThree = Hung(icecity, "five_door_three"), FiveDoorFour = Hung(icecity, "five_door_four"), FiveDoorFive = Hung(icecity, "five_door_five"),
        FrostFlowers = Flat(icecity, "frost_flowers"), SnowBank = Solid(icecity, "snow_bank", 3, 0.4f, front: 0.2f), GlacierBlock = Solid(icecity, "glacier_block", 1.6f, 0.6f, front: 0.3f), PressureRidge = Solid(icecity, "pressure_ridge", 4, 0.6f, front: 0.3f).OneOf("pressure_ridge", "pressure_ridge2"),
        DanceFloorIce = Flat(icecity, "dance_floor_ice").Mirroring(), TroddenSnow = Flat(icecity, "trodden_snow"),

        RidgeTent = Solid(expedition, "ridge_tent", 3, 1.2f, front: 0.8f).Lit(new(-0.9f, -0.3f), paraffin, 6.5f), StormTent = Solid(expedition, "storm_tent", 2.4f, 1, front: 0.6f).Lit(new(-0.4f, -0.5f), paraffin, 4),
        LitStove = OnBareFloor(Solid(expedition, "lit_stove", 0.7f, front: 0.2f)).Lit(new(0, 0.3f), new(1.45f, 0.86f, 0.46f), 5.5f).Sparking(new(0, 0.5f), ember), DeadStove = Solid(expedition, "dead_stove", 0.7f, front: 0.2f), OilDrum = Solid(expedition, "oil_drum", 0.7f, front: 0.2f),
        Sledge = Solid(expedition, "sledge", 2, 0.6f, front: 0.3f), SledgeDogs = Solid(expedition, "sledge_dogs", 1.8f, 0.6f, front: 0.3f), Bedrolls = Flat(expedition, "bedrolls"), CampTable = Solid(expedition, "camp_table", 1.6f, 0.5f, front: 0.25f).Lit(new(0.6f, 0.8f), paraffin, 3.5f),
        TibbetLantern = Standing(expedition, "tibbet_lantern").Lit(new(0, 0.2f), new(1.5f, 1, 0.5f), 4.5f), FrozenCouple = Solid(expedition, "frozen_couple", 0.9f, 0.5f, front: 0.25f).OneOf("frozen_couple", "frozen_couple2", "frozen_couple3"), SpecimenIce = Solid(expedition, "specimen_ice", 1.6f, 0.6f, front: 0.3f), Bandstand = Solid(expedition, "bandstand", 3.9f, 1, front: 0.5f).Lit(new(0, 1.2f), paraffin, 5.5f),
        PaperChains = Hung(expedition, "paper_chains"), ColdPunch = Solid(expedition, "cold_punch", 1.3f, 0.5f, front: 0.25f), FlagPole = Solid(expedition, "flag_pole", 0.4f, 0.3f), Cairn = Solid(expedition, "cairn", 1.2f, 0.6f, front: 0.3f), FlowerBoot = Standing(expedition, "flower_boot");

    /// <summary>No snow stays near it.</summary>
    static Template OnBareFloor(Template fire) => new(fire.Path, it =>
    {
        fire.Extend(it);
        it.AddChild("Thaw", at: new(0, -0.1f)).Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + expedition).Sprites["thaw"], SortingLayer = Sorting.Floor, Order = 7 });
    });
}
