using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture, floor pieces and wall hangings of the catacombs. Solid things: width, depth, and how far they reach down the screen, in tiles.</summary>
public static class CatacombsProps
{
    const string catacombs = "catacombs", landmarks = "landmarks", centrepieces = "centrepieces";

    public static readonly Template
        Drawers = Solid(catacombs, "drawers", 1.9f),
        DrawersOpen = Solid(catacombs, "drawers_open", 1.9f),
        Gurney = Solid(catacombs, "gurney", 1.8f),
        Slab = Solid(catacombs, "slab", 1.9f, 0.6f),
        SlabCovered = Solid(catacombs, "slab_covered", 1.9f, 0.6f),
        AnyGurney = new("Props/AnyGurney", Gurney.OneOf("gurney", "gurney_covered").Extend),
        AnySlab = new("Props/AnySlab", Slab.OneOf("slab", "slab_covered").Extend),
        Trolley = Solid(catacombs, "trolley", 3.7f, 0.8f).Lit(new(0.5f, 0.2f), new(1.2f, 0.8f, 0.4f), 4.2f),
        Buffer = Solid(catacombs, "buffer", 0.7f, 0.7f),
        Rail = Flat(catacombs, "rail", FloorType.Metal), PlatformEdge = Flat(catacombs, "platform_edge", FloorType.Stone),
        Pilaster = Hung(catacombs, "pilaster"), Still = Solid(catacombs, "still", 1.8f).Lit(new(-0.6f, 0.6f), new(1.2f, 0.6f, 0.25f), 3),
        Arch = Standing(catacombs, "arch"),
        Angel = Solid(catacombs, "angel", 0.8f, 0.6f),
        Rubble = Flat(catacombs, "rubble", FloorType.Earth),
        Grate = Flat(catacombs, "grate", FloorType.Metal);

    /// <summary>Landmarks: each stands in one room only, so that the room is remembered.</summary>
    public static readonly Template
        FatherBoiler = Solid(catacombs, "father_boiler", 3, 1.2f, front: 0.7f).Covering().Lit(new(0, 0.1f), new(1.5f, 0.72f, 0.28f), 6.5f)
            .Sparking(new(0, 0.2f), ember, 1),
        GreatCarboy = Solid(catacombs, "great_carboy", 2.3f, 1.1f, front: 0.55f).Lit(new(0, 0.8f), new(0.75f, 1.25f, 0.42f), 5.5f),
        LongestGuest = Solid(catacombs, "longest_guest", 2.7f, 1.6f, front: 0.35f).Covering(),
        PatientMan = Solid(catacombs, "patient_man", 2.6f, 0.8f, front: 0.45f).Covering().Lit(new(0, 0.8f), new(0.7f, 1.05f, 0.85f), 4),
        WaxProfessor = Solid(catacombs, "wax_professor", 1.9f, 0.9f, front: 0.45f).Covering().Lit(new(0, 0.7f), candleLight, 4),
        StandingTrolley = Solid(catacombs, "standing_trolley", 2.5f, 0.9f, front: 0.45f).Covering().Lit(new(0.34f, -0.3f), new(1.45f, 1, 0.5f), 6)
            .Sparking(new(0.3f, 0), ember),
        Belongings = Solid(catacombs, "belongings", 3.4f, 0.9f, front: 0.3f).Covering().Lit(new(-0.26f, 2.9f), candleLight, 5.5f),
        TrouserMangle = Solid(centrepieces, "trouser_mangle", 2.5f, 0.9f, front: 0.45f).Covering(),
        GloveHand = Solid(catacombs, "glove_hand", 1.5f, 0.7f, front: 0.35f).Covering(),
        FerryBoat = Solid(catacombs, "ferry_boat", 3.4f, 1, front: 0.5f).Covering().Lit(new(-2.2f, 1.7f), candleLight, 6.5f),
        LongSlide = Solid(catacombs, "long_slide", 3.4f, 1.2f, front: 0.6f).Lit(new(0, 1.6f), new(0.95f, 0.95f, 1), 7),
        SignalArms = Standing(catacombs, "signal_arms").Posts(2.1f, 0.4f).Lit(new(0, 2), new(1.2f, 0.62f, 0.5f), 5),
        BathCrane = Standing(catacombs, "bath_crane"),
        JawGate = Standing(catacombs, "jaw_gate").Posts(1.85f, 0.6f),
        PlateCamera = Solid(centrepieces, "plate_camera", 1.5f, 0.9f, front: 0.4f).Lit(new(0.6f, 2.4f), new(0.8f, 0.95f, 1.3f), 4.5f),
        DeadLetters = Solid(catacombs, "dead_letters", 3.1f, 1.1f, front: 0.5f),
        FamilyGroup = Solid(centrepieces, "family_group", 3.4f, 0.9f, front: 0.45f),
        BoneChandelier = Solid(catacombs, "bone_chandelier", 3.2f, 1.2f, front: 0.6f).ShotOver().Lit(new(0, 0.8f), new(1.8f, 1.15f, 0.6f), 8.5f),
        BoneOrgan = Solid(landmarks, "bone_organ", 2.9f, 0.7f, front: 0.35f),
        BedOfState = Solid(catacombs, "bed_of_state", 3.5f, 1.4f, front: 0.65f).Covering().Lit(new(0, 0.9f), new(1.4f, 0.95f, 0.7f), 5.5f),
        TicketRoll = Solid(catacombs, "ticket_roll", 2.2f, 0.9f, front: 0.45f),
        IronBanker = Solid(catacombs, "iron_banker", 2.6f, 1.4f, front: 0.65f).Covering().Lit(new(-1.3f, 1.2f), candleLight, 4.5f),
        DryCistern = Solid(landmarks, "dry_cistern", 2.4f, 1.7f, front: 0.9f).Lit(new(0, 0.3f), new(0.45f, 1.5f, 1.3f), 5.2f),
        DepositBoxes = Solid(landmarks, "deposit_boxes", 2.3f),
        SignalPost = Solid(landmarks, "signal_post", 0.5f).Lit(new(0, 1.6f), new(1.5f, 0.25f, 0.2f), 4),
        NumberMachine = Solid(landmarks, "number_machine", 0.6f).Lit(new(0, 1), candleLight, 2.5f),
        SupperCoffin = Solid(landmarks, "supper_coffin", 2.3f, 0.7f, front: 0.3f).Lit(new(0, 0.9f), candleLight, 4.5f),
        Pulpit = Solid(landmarks, "pulpit", 1.2f, 0.8f, front: 0.4f),
        BrickedDoor = new("Props/BrickedDoor", it =>
        {
            var picture = Sheet.Load("world/hangings").Sprites["bricked_door"];
            it.Add(new SpriteRenderer { Sprite = picture with { Pivot = new(picture.Width / 2, picture.Height) }, SortingLayer = Sorting.Walls, Order = 2 });
            it.Add<Furniture>();
        }),
        ClockGate = Standing(centrepieces, "clock_gate").Lit(new(0, 2.2f), new(1.2f, 1, 0.7f), 4.5f),
        TicketColumn = Solid(centrepieces, "ticket_column", 0.9f, 0.7f),
        GlobeLamp = Solid(centrepieces, "globe_lamp", 0.5f).Lit(new(0, 1.3f), new(0.45f, 1.15f, 1)),
        PumpShaft = Flat(centrepieces, "pump_shaft", FloorType.Metal).Glowing(new(0.2f, 0.85f, 0.8f)),
        TideRings = Flat(centrepieces, "tide_rings", FloorType.Stone),
        Whirl = Flat(centrepieces, "whirl", FloorType.Water),
        HummingPlate = Flat(centrepieces, "humming_plate", FloorType.Metal),
        SpilledHand = Flat(centrepieces, "spilled_hand", FloorType.Water).Glowing(new(0.2f, 0.85f, 0.8f)),
        MolarRug = Flat("carpets", "molar_rug", FloorType.Carpet),
        AbsentSitter = Hung(centrepieces, "absent_sitter").Lit(new(0, -0.9f), new(0.5f, 0.75f, 1), 5);

    /// <summary>People who sit on benches.</summary>
    public static readonly Template[] Waiting =
        [.. from picture in (string[])["waiting", "waiting2", "waiting3"] select Standing(catacombs, picture).With(it => it.Add<GoesWithFurniture>())];

    /// <summary>Pictures on the floor. Rooms call "great_dial" GreatDial.</summary>
    public static readonly Template[] FloorPictures = [.. from picture in (string[])
        ["great_dial", "great_keys", "bath_plug", "walked_frost", "labyrinth", "vault_key", "heart_and_feather", "great_coin", "queue_feet", "waiting_shadows",
            "measured_man", "opened_man", "number_nine", "long_spine", "rat_king", "eaten_floor", "great_gauge", "rose_light"]
        select Flat(centrepieces, picture)];
}
