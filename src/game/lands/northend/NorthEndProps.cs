using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of the tunnels of the North End, room by room. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class NorthEndProps
{
    const string northend = "northend";

    public static readonly Template
        // in many rooms
        LarderShelf = Solid(northend, "larder_shelf", width: 2.4f), LarderShelf2 = Solid(northend, "larder_shelf2", 2.4f),
        GasLamp = Hung(northend, "gas_lamp").Lit(new(0, 0.5f), new(1.1f, 0.8f, 0.48f), 5),
        Hams = Hung(northend, "hams"), Napkins = Hung(northend, "napkins"),
        HatStand = Solid(northend, "hat_stand", 0.5f), StopSign = Solid(northend, "stop_sign", 0.4f),
        HatHeap = Solid(northend, "hat_heap", 1.9f, 0.8f, front: 0.4f),
        GreetingArch = Solid(northend, "greeting_arch", 2.3f, 0.4f).Lit(new(0, 1.2f), new(1.1f, 0.8f, 0.48f), 4.5f),
        SupperTable = Solid(northend, "supper_table", 5.7f, 0.8f, front: 0.4f).Lit(new(0, 0.9f), candleLight, 5.5f),
        Grease = Flat(northend, "grease", FloorType.Water), TrolleyTrack = Flat(northend, "trolley_track", FloorType.Metal),
        // the Larder
        TrolleyLine = Hung(northend, "trolley_line").Lit(flame: new(1.4f, 1.2f), new(1, 0.7f, 0.38f), radius: 6.5f),
        ShelfEightyEight = Solid(northend, "shelf_eighty_eight", 2.4f).Lit(new(0, 0.9f), new(0.6f, 0.5f, 1.1f), 2.6f),
        BarredDoor = Standing(northend, "barred_door").Barring(new(2, 0.6f)),
        ReadingChair = Solid(northend, "reading_chair", 1.1f, depth: 0.6f, front: 0.3f), TeaForOne = Solid(northend, "tea_for_one", 0.9f),
        CoveredDish = Solid(northend, "covered_dish", 0.7f),
        // the Trolley Crossing
        CrossingBell = Solid(northend, "crossing_bell", 0.5f).Lit(new(0, 1.6f), new(1.4f, 0.25f, 0.2f), 2.6f),
        SupperClock = Solid("centrepieces", "supper_clock", 1.2f, 0.7f, front: 0.35f).Lit(new(0, 2.2f), new(1.2f, 1.05f, 0.72f), 7),
        Headlamp = Flat("centrepieces", "headlamp").Glowing(new(0.8f, 0.58f, 0.3f)),
        // the Rendering Room
        RenderingVat = Solid(northend, "rendering_vat", 2, 0.9f, front: 0.5f).Lit(new(0, 0.1f), new(1.15f, 0.62f, 0.28f), 5).Sparking(new(0, -0.2f), ember),
        Mincer = Solid("centrepieces", "mincer", 1.9f, 1.1f, front: 0.65f).Covering(),
        // the Napkin Drawer
        NapkinDresser = Solid(northend, "napkin_dresser", 2.5f),
        NapkinSwan = Solid("centrepieces", "napkin_swan", 2.4f, 0.9f, front: 0.45f),
        CreasedNapkin = Flat("centrepieces", "creased_napkin", FloorType.Carpet),
        // the Second Sitting
        FishCarpet = Flat("carpets", "fish_carpet", FloorType.Carpet), PlaceCards = Flat(northend, "place_cards"),
        // the Receiving Line
        HandshakeRunner = Flat("carpets", "handshake_runner", FloorType.Carpet),
        // Hymn Eighty-Eight
        KettleOrgan = Solid("centrepieces", "kettle_organ", 3.1f, 0.7f, front: 0.35f).Lit(new(0, 1.3f), new(0.55f, 0.85f, 1.4f), 5),
        OrganHorn = Solid(northend, "organ_horn", 0.8f, 0.5f, front: 0.25f).Lit(new(0, 0.9f), new(0.6f, 0.4f, 1), 3.4f),
        RingOfNotes = Flat("centrepieces", "ring_of_notes"),
        Gloves = Standing(northend, "frosts_gloves").Lit(new(0, 0.4f), new(0.9f, 0.6f, 1.3f), 2),
        // the Shaft of Hats, and Tull's Parlour
        HatHouse = Solid("centrepieces", "hat_house", 2.7f, 1.1f, front: 0.6f).Covering().Lit(new(-0.1f, -0.5f), new(1.3f, 0.95f, 0.5f), 5),
        TagTree = Solid(northend, "tag_tree", 1.5f, 0.9f, front: 0.5f).Covering().Lit(new(0, 1.4f), new(1.5f, 1, 0.5f), 6.5f),
        // the Dumb Waiter, and the Night Stop
        DumbWaiter = Hung(northend, "dumb_waiter").Lit(new(0, 0.2f), new(1.3f, 0.6f, 0.3f), 4.5f),
        OldSoup = Solid(northend, "old_soup", 2.8f, 1.2f, front: 0.6f).Covering().Lit(new(0, 1.2f), new(0.8f, 0.55f, 0.28f), 3.4f),
        GreatUmbrella = Solid("centrepieces", "great_umbrella", 2.8f, 0.9f, front: 0.3f).Covering().Lit(new(0, 0.3f), candleLight, 4.5f),
        // Rind's Kitchen
        RindsStove = Solid(northend, "rinds_stove", 4.3f, 1, front: 0.5f).Lit(new(0, 0.3f), new(1.5f, 0.7f, 0.3f), 9).Sparking(new(0, 0.4f), ember, 2.4f),
        StockPot = Solid(northend, "stock_pot", 1.3f, 0.8f, front: 0.4f).Lit(new(0, 0.1f), new(1.15f, 0.62f, 0.28f), 2.4f).Sparking(new(0, -0.2f), ember),
        GreatPlate = Flat(northend, "great_plate");
}
