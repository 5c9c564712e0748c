namespace LanternsBelow;

/// <summary>What a single room is remembered by.</summary>
public static partial class Props
{
    const string landmarks = "landmarks";

    static readonly Colour daylight = new(0.75f, 0.9f, 1.15f);
    internal static Colour jar => new(0.3f, 1.1f, 0.9f);

    public static readonly Template
        BoneOrgan = Solid(landmarks, "bone_organ", 2.9f, 0.7f, front: 0.35f),
        DryCistern = Solid(landmarks, "dry_cistern", 2.4f, 1.7f, front: 0.9f),
        CoalHeap = Solid(landmarks, "coal_heap", 2.3f, 0.9f, front: 0.45f),
        CoalDoor = Hung(landmarks, "coal_door").Lit(new(0, 0.7f), daylight, 6),
        DepositBoxes = Solid(landmarks, "deposit_boxes", 2.3f),
        CoveredStatue = Solid(landmarks, "covered_statue", 0.9f, 0.6f, front: 0.3f),
        CoveredStatue2 = Solid(landmarks, "covered_statue2", 0.9f, 0.6f, front: 0.3f),
        SignalPost = Solid(landmarks, "signal_post", 0.5f).Lit(new(0, 1.6f), new(1.5f, 0.25f, 0.2f), 4),
        NumberMachine = Solid(landmarks, "number_machine", 0.6f).Lit(new(0, 1), candleLight, 2.5f),
        Votives = Standing(landmarks, "votives").Lit(new(0, 0.4f), candleLight, 4.5f),
        SupperCoffin = Solid(landmarks, "supper_coffin", 2.3f, 0.7f, front: 0.3f).Lit(new(0, 0.9f), candleLight, 4.5f),
        Pulpit = Solid(landmarks, "pulpit", 1.2f, 0.8f, front: 0.4f),

        Fireplace = Solid(landmarks, "fireplace", 2.6f, 0.7f, front: 0.4f).Lit(new(0, 0.4f), new(1.5f, 0.8f, 0.35f), 6.5f).Sparking(new(0, 0.5f), ember, 1),
        DustSheet = Solid(landmarks, "dust_sheet", 1.9f, 0.6f, front: 0.3f),
        DustSheetChair = Solid(landmarks, "dust_sheet_chair", 0.7f, 0.5f, front: 0.25f),
        DisplayCase = Solid(landmarks, "display_case", 1.7f, 0.5f, front: 0.25f).Breakable(5, of: "glass"), Gramophone = Solid(landmarks, "gramophone", 0.8f).Breakable(4),

        StreetLight = new("Props/StreetLight", it => // there is a grating in the pavement, and a lamp, and rain
        {
            Flat("effects", "street_light").Extend(it);
            it.AddChild("Light").Add(new Lamp { Colour = new(0.6f, 0.78f, 1.05f), Radius = 4.4f, Height = 2.6f, HasShadows = false });
        }),

        ChalkNames = Hung(landmarks, "chalk_names"),

        BrickedDoor = new("Props/BrickedDoor", it =>
        {
            var picture = Sheet.Load("world/hangings").Sprites["bricked_door"];
            it.Add(new SpriteRenderer { Sprite = picture with { Pivot = new(picture.Width / 2, picture.Height) }, SortingLayer = Sorting.Walls, Order = 2 });
            it.Add<Furniture>();
        }),
        Pump = new("Props/Pump", it =>
        {
            Solid(landmarks, "pump", 3, 1, front: 0.5f).Extend(it);
            it.AddChild("Wheel", at: new(1.1f, 0.95f)).Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + landmarks).Sprites["pump_wheel"], SortingLayer = Sorting.Player });
            it.Find("Wheel")!.Add(new SpriteOrder { sortingOrderTweak = 20 });
            it.Find("Wheel")!.Add(new Revolves { degreesPerSecond = -40 }); // nobody has wound it up since 1915
        });
}
