namespace LanternsBelow;

/// <summary>What stands or lies in one room alone. Another room gets a large thing of its own.</summary>
public static partial class Props
{
    const string centrepieces = "centrepieces";

    static Colour surgeryLight => new(0.45f, 1.15f, 1);

    public static readonly Template
        OpenMouth = Flat(centrepieces, "open_mouth"),
        Drill = Solid(centrepieces, "drill", 0.9f, 0.7f),
        GreatDial = Flat(centrepieces, "great_dial"),
        ClockGate = Standing(centrepieces, "clock_gate").Lit(new(0, 2.2f), new(1.2f, 1, 0.7f), 4.5f),
        TicketColumn = Solid(centrepieces, "ticket_column", 0.9f, 0.7f),
        GlobeLamp = Solid(centrepieces, "globe_lamp", 0.5f).Lit(new(0, 1.3f), surgeryLight),
        PumpShaft = Flat(centrepieces, "pump_shaft", FloorType.Metal).With(it => it.AddChild("Water").Add(new Lamp { Colour = new(0.2f, 0.85f, 0.8f), Radius = 6, Height = 0.6f, HasShadows = false })),
        GreatKeys = Flat(centrepieces, "great_keys"), Labyrinth = Flat(centrepieces, "labyrinth"), VaultKey = Flat(centrepieces, "vault_key"),
        HeartAndFeather = Flat(centrepieces, "heart_and_feather"), GreatEar = Flat(centrepieces, "great_ear"), RingOfNotes = Flat(centrepieces, "ring_of_notes"),
        Leviathan = Flat(centrepieces, "leviathan"), GreatCoin = Flat(centrepieces, "great_coin"),
        AbsentSitter = Hung(centrepieces, "absent_sitter").Lit(new(0, -0.9f), new(0.5f, 0.75f, 1), 5);
}
