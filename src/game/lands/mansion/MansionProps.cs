using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>
/// The furniture of the mansion, Pellam House, room by room; some of it stands in others too. <c>front</c>: how many tiles a thing reaches down the screen.
/// </summary>
public static class MansionProps
{
    const string pellam = "pellam";

    static readonly Colour lampGreen = new(0.75f, 1.2f, 0.6f);

    public static readonly Template
        // the Porch Hall
        FrontDoor = Hung(pellam, "front_door").Lit(flame: new(0, -0.6f), new(0.5f, 0.72f, 1.15f), radius: 4.2f),
        CoatHooks = Hung(pellam, "coat_hooks"),
        Fanlight = Flat("centrepieces", "fanlight").Glowing(new(0.42f, 0.6f, 0.95f)),
        Doormat = Flat(pellam, "doormat", FloorType.Carpet),
        Staircase = Solid(pellam, "staircase", width: 3.5f, depth: 0.9f, front: 0.45f).Lit(new(0.9f, 0.4f), candleLight, 3.6f),
        HallTable = Solid(pellam, "hall_table", 1.3f),
        UmbrellaStand = Solid(pellam, "umbrella_stand", 0.4f).Breakable(2),
        Palm = Solid(pellam, "palm", 0.5f).Breakable(3), HallLamp = Solid(pellam, "hall_lamp", 0.4f).Lit(new(0, 1.3f), candleLight, 6),
        // the Long Gallery
        FamilyPortrait = Hung(pellam, "family_portrait"),
        HolePortrait = Hung(pellam, "hole_portrait"), HolePortrait2 = Hung(pellam, "hole_portrait2"),
        HolePortrait3 = Hung(pellam, "hole_portrait3"), Seascape = Hung(pellam, "seascape"),
        GroupPortrait = Solid(pellam, "group_portrait", 3.8f).Lit(new(0, 0.8f), candleLight, 4.5f),
        Curtain = Hung(pellam, "curtain"), Runner = Flat(pellam, "runner", FloorType.Carpet),
        Bust = Solid(pellam, "bust", 0.5f).Breakable(3, of: "stone"), Armour = Solid(pellam, "armour", 0.7f).Breakable(8, of: "metal"),
        // the Kitchen
        Range = Solid(pellam, "range", 2.7f, 0.6f).Lit(new(0, 0.2f), new(1.4f, 0.7f, 0.3f), 5.5f).Sparking(new(0, 0.3f), ember),
        Pans = Hung(pellam, "pans"), Slate = Hung(pellam, "slate"),
        Sink = Solid(pellam, "sink", 1.4f), SoupPots = Solid(pellam, "soup_pots", 1.9f), Dresser = Solid(pellam, "dresser", 1.8f),
        KitchenTable = Solid(pellam, "kitchen_table", 4.8f, 0.9f, front: 0.4f),
        BlackbirdPie = Solid(pellam, "blackbird_pie", 3.2f, 1.2f, front: 0.6f).Lit(new(0, 1.2f), candleLight, 4),
        // the Dining Room
        GreatCarpet = Flat(pellam, "great_carpet", FloorType.Carpet),
        Hearthrug = Flat(pellam, "hearthrug", FloorType.Carpet),
        Sideboard = Solid(pellam, "sideboard", 2.5f), Candelabra = Solid(pellam, "candelabra", 0.4f).Lit(new(0, 1.4f), candleLight, 6),
        // the Gun Room
        GunRack = Solid(pellam, "gun_rack", 2), TrophyPlates = Hung(pellam, "trophy_plates"),
        TallTrophy = Solid("centrepieces", "tall_trophy", 2.7f, 0.8f, front: 0.4f).ShotOver().Lit(new(0.4f, 1.6f), candleLight, 5),
        GreenLamp = Hung(pellam, "green_lamp").Lit(new(0, 0), lampGreen, 5.5f),
        GameBook = Solid(pellam, "game_book", 0.5f), LowWall = Solid(pellam, "low_wall", 2.9f),
        // the Nursery
        ChildsBed = Solid(pellam, "childs_bed", 1.9f, 0.5f, front: 0.25f),
        RockingHorse = Solid(pellam, "rocking_horse", 1.2f).Rocking(),
        DollsHouse = Solid(pellam, "dolls_house", 1.1f).Lit(new(0, 0.5f), candleLight, 1.8f),
        PellamModel = Solid(pellam, "pellam_model", 3.1f, 0.7f, front: 0.3f).Lit(new(-0.9f, 0.5f), candleLight, 4),
        ToyBlocks = Standing(pellam, "toy_blocks"), SmallChair = Solid(pellam, "small_chair", 0.4f),
        // the Wine Cellar
        WineRack = Solid(pellam, "wine_rack", 3).Breakable(8, of: "glass"),
        GreatTun = Solid("centrepieces", "great_tun", 3, 1).Lit(new(0, 0.6f), candleLight, 5),
        Tun = Solid(pellam, "tun", 1.2f),
        CellarLamp = Hung(pellam, "cellar_lamp").Lit(new(0, 1), new(1.6f, 1.05f, 0.6f), 9),
        CorkBottle = Flat("centrepieces", "cork_bottle"), UphillClaret = Flat("centrepieces", "uphill_claret"),
        // the Billiard Room
        BilliardTable = Solid(pellam, "billiard_table", 4.3f, 1.1f, front: 0.5f), BallRack = Hung(pellam, "ball_rack"),
        GlobeBar = Solid(pellam, "globe_bar", 2.6f, 1.2f, front: 0.6f).Covering().Lit(new(0, 1), candleLight, 4.5f),
        // the Linen Room
        LinenPress = Solid(pellam, "linen_press", 1.9f),
        WashingLine = Solid(pellam, "washing_line", 3), CountedSheet = Flat("centrepieces", "counted_sheet", FloorType.Carpet),
        LaundryBasket = Solid(pellam, "laundry_basket", 0.7f).Breakable(2, of: "cloth").Holding("Bandage", "Chocolate"),
        Footprint = Altars.Greedy("House/FootprintAltar", "footprint", GlobalEffectName.DagonCurse, name: Texts.WetFootprint),
        Napkin = Altars.Kind("House/NapkinAltar", "napkin", GlobalEffectName.OldOnesBlessing, name: Texts.FoldedNapkin),
        // the Tradesmen's Entrance
        HandCart = Solid(pellam, "hand_cart", 2.2f, 0.5f, front: 0.25f), MilkChurn = Solid(pellam, "milk_churn", 0.4f),
        LiveDelivery = Solid("centrepieces", "live_delivery", 2.3f, 1, front: 0.5f).Covering().Lit(new(0.2f, 0.9f), new(1.3f, 0.95f, 0.3f), 2.6f),
        // the Priest's Hole
        Confessional = Solid("centrepieces", "confessional", 3, 0.9f, front: 0.3f).Lit(new(0, 1), candleLight, 4),
        PalletBed = Solid(pellam, "pallet_bed", 1.8f), Stub = Standing(pellam, "stub").Lit(new(0, 0.25f), candleLight, 4),
        // the Cistern
        Drain = Flat(pellam, "drain", FloorType.Metal),
        Pier = Solid(pellam, "pier", 1.5f, 0.8f, front: 0.4f), DeadLamp = Solid(pellam, "dead_lamp", 0.8f);

    static Template Rocking(this Template still) => still.With(it => it.Add<RocksByItself>());
}

/// <summary>Makes a thing rock by itself.</summary>
public sealed class RocksByItself : Component
{
    const float Angle = 5; // degrees
    const float SwingsPerSecond = 0.45f;

    protected override void Frame() => Object.LocalRotation = Angle * MathF.Sin((float)Time.Now * SwingsPerSecond * MathF.Tau);
}
