namespace LanternsBelow;

/// <summary>What stands or lies in one room alone. Another room gets a large thing of its own.</summary>
public static partial class Props
{
    const string centrepieces = "centrepieces", carpets = "carpets";

    static Colour surgeryLight => new(0.45f, 1.15f, 1);

    public static readonly Template
        OpenMouth = Flat(centrepieces, "open_mouth"),
        Drill = Solid(centrepieces, "drill", 0.9f, 0.7f),
        GreatDial = Flat(centrepieces, "great_dial"),
        ClockGate = Standing(centrepieces, "clock_gate").Lit(new(0, 2.2f), new(1.2f, 1, 0.7f), 4.5f),
        TicketColumn = Solid(centrepieces, "ticket_column", 0.9f, 0.7f),
        GlobeLamp = Solid(centrepieces, "globe_lamp", 0.5f).Lit(new(0, 1.3f), surgeryLight),
        PumpShaft = Flat(centrepieces, "pump_shaft", FloorType.Metal).Glowing(new(0.2f, 0.85f, 0.8f)),
        GreatKeys = Flat(centrepieces, "great_keys"), Labyrinth = Flat(centrepieces, "labyrinth"), VaultKey = Flat(centrepieces, "vault_key"),
        HeartAndFeather = Flat(centrepieces, "heart_and_feather"), GreatEar = Flat(centrepieces, "great_ear"), RingOfNotes = Flat(centrepieces, "ring_of_notes"),
        Leviathan = Flat(centrepieces, "leviathan"), GreatCoin = Flat(centrepieces, "great_coin"),
        MeasuredMan = Flat(centrepieces, "measured_man"), OpenedMan = Flat(centrepieces, "opened_man"), NumberNine = Flat(centrepieces, "number_nine"),
        LongSpine = Flat(centrepieces, "long_spine"), RatKing = Flat(centrepieces, "rat_king"), EatenFloor = Flat(centrepieces, "eaten_floor"),
        HummingPlate = Flat(centrepieces, "humming_plate", FloorType.Metal), GreatGauge = Flat(centrepieces, "great_gauge"), Revolve = Flat(centrepieces, "revolve", FloorType.Wood),
        BoysChalk = Flat(centrepieces, "boys_chalk"), StarMap = Flat(centrepieces, "star_map"), GloveSpiral = Flat(centrepieces, "glove_spiral"), RoseLight = Flat(centrepieces, "rose_light"), MoonRoad = Flat(centrepieces, "moon_road"),
        SpilledHand = Flat(centrepieces, "spilled_hand", FloorType.Water).Glowing(new(0.2f, 0.85f, 0.8f)), LitChest = Flat(centrepieces, "lit_chest").Glowing(new(0.4f, 0.7f, 1.1f)),

        LampCarpet = Carpeted("lamp_carpet"), GlovesCarpet = Carpeted("gloves_carpet"), TwinSuns = Carpeted("twin_suns"), FishCarpet = Carpeted("fish_carpet"),
        TentacleCarpet = Carpeted("tentacle_carpet"), FacelessCarpet = Carpeted("faceless_carpet"), HandshakeRunner = Carpeted("handshake_runner"), GrinningRug = Carpeted("grinning_rug"),
        MolarRug = Carpeted("molar_rug"), PacedRug = Carpeted("paced_rug"), ScoreCarpet = Carpeted("score_carpet"), TicketFourteen = Carpeted("ticket_fourteen"), CutPattern = Carpeted("cut_pattern"),

        AbsentSitter = Hung(centrepieces, "absent_sitter").Lit(new(0, -0.9f), new(0.5f, 0.75f, 1), 5);

    static Template Carpeted(string picture) => Flat(carpets, picture, FloorType.Carpet);

    /// <summary>The light comes out of the floor.</summary>
    static Template Glowing(this Template floor, Colour colour) =>
        floor.With(it => it.AddChild("Glow").Add(new Lamp { Colour = colour, Radius = 6, Height = 0.6f, HasShadows = false }));
}
