namespace LanternsBelow;

/// <summary>How the landscapes look.</summary>
public static class Styles
{
    internal static readonly DoorLooks WoodenDoors = new("mansion"), StoneDoors = new("crypt");

    /// <summary>The doors, so that they are found by their paths.</summary>
    public static readonly Template[] Doors = [.. WoodenDoors.All, .. StoneDoors.All];

    public static readonly Asset<RoomStyle>
        Mansion = new("Styles/Mansion", () => new()
        {
            floor = [new(Picture("mansion", "floor"), FloorType.Wood)], walls = [Picture("mansion", "wall")], rim = "boards",
            doors = WoodenDoors,
            strewn = new()
            {
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"),
                [Strewn.Paintings] = [.. Pictures("mansion", "painting"),
                    .. Pictures("hangings", "mirror", "seapiece", "lady", "moths", "barometer", "claws", "torn_paper", "antlers", "pale_patch")],
                [Strewn.Soot] = Pictures("catacombs", "soot"),
                [Strewn.Small] = [.. Pictures("catacombs", "papers", "bottle"), .. Pictures("inlays", "broken_glass", "books", "leaves")],
                [Strewn.Large] = Pictures("inlays", "plaster", "leaves"),
                [Strewn.BloodWall] = OnWalls.Blood, [Strewn.SootWall] = OnWalls.Soot, [Strewn.GraffityWall] = OnWalls.Chalk,
            },
        }),
        GuestRoom = InHouse("GuestRoom", it => it.floor = [new(Picture("mansion", "floor_parquet"), FloorType.Wood, 0.12f)]),
        // by a lamp of Mr. Tillinghast's
        Illuminated = InHouse("Illuminated", it => (it.floor, it.walls, it.ambientLight) = (GuestRoom.Value.floor, [Picture("mansion", "wall_blue")], new(0.56f, 0.44f, 0.74f))),
        DiningRoom = InHouse("DiningRoom", it => (it.floor, it.walls) = (GuestRoom.Value.floor, [Picture("mansion", "wall_blue")])),
        LinenRoom = InHouse("LinenRoom", it => it.walls = [Picture("mansion", "wall_cream")]),
        Kitchen = InHouse("Kitchen", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("pellam", "floor_kitchen"), FloorType.Stone, 0.1f)],
                [Picture("pellam", "wall_kitchen")], new(0.38f, 0.35f, 0.41f));
            (it.rim, it.cupboards, it.strewn) = (null, ["cupboard"], Hung(it, "handbill", "stopped_clock", "crack", "candle_shelf"));
        }),
        Nursery = InHouse("Nursery", it => (it.walls, it.ambientLight) = ([Picture("pellam", "wall_nursery")], new(0.33f, 0.31f, 0.49f))),
        SmokingRoom = InHouse("SmokingRoom", it => (it.walls, it.ambientLight) = ([Picture("pellam", "wall_green")], new(0.28f, 0.31f, 0.36f))),
        WineCellar = InHouse("WineCellar", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("crypt", "floor"), FloorType.Stone, 0.2f)], [Picture("catacombs", "wall_brick")], new(0.33f, 0.31f, 0.38f));
            (it.edges, it.rim, it.cupboards, it.strewn) = ("crypt", "kerb", ["wardrobe_trunk", "cupboard"], Hung(it, "tallies", "roots", "crack", "ring_iron", "candle_shelf"));
        }),
        Cistern = InHouse("Cistern", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("pellam", "floor_cistern"), FloorType.Water, 0.45f)],
                [Picture("pellam", "wall_cistern")], new(0.43f, 0.51f, 0.59f));
            (it.doors, it.edges, it.rim) = (StoneDoors, "crypt", null);
            it.strewn = new(it.strewn) { [Strewn.Large] = Pictures("inlays", "weed", "moss", "coins") };
        }),
        LowerLight = InHouse("LowerLight", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("lowerlight", "floor"), FloorType.Stone, 0.25f)], [Picture("lowerlight", "wall")], new(0.25f, 0.3f, 0.38f));
            (it.doors, it.edges, it.rim) = (StoneDoors, "crypt", "kerb");
        }),
        Catacombs = new("Styles/Catacombs", () => new()
        {
            floor = [new(Picture("crypt", "floor"), FloorType.Stone), new(Picture("crypt", "floor_brick"), FloorType.Stone),
                new(Picture("crypt", "floor_cobbles"), FloorType.Stone)],
            walls = Pictures("crypt", "wall", "wall_ashlar"),
            doors = StoneDoors, edges = "crypt", rim = "kerb", cupboards = ["wardrobe_trunk", "locker"], ambientLight = new(0.3f, 0.39f, 0.44f),
            strewn = new()
            {
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"), [Strewn.Soot] = Pictures("catacombs", "soot"),
                [Strewn.Paintings] = [.. Pictures("catacombs", "niche", "plaque", "chains", "cobweb"),
                    .. Pictures("hangings", "banner", "tallies", "roots", "grille", "crack", "ring_iron", "candle_shelf", "roots")],
                [Strewn.Large] = [.. Pictures("catacombs", "puddle", "rubble", "grate"), .. Pictures("inlays", "lost_slabs", "moss", "ledger_stone", "moss")],
                [Strewn.Small] = Pictures("catacombs", "bone", "skull", "label", "rubble", "bone", "shoe", "bottle"),
                [Strewn.BloodWall] = OnWalls.Blood, [Strewn.SootWall] = OnWalls.Soot, [Strewn.GraffityWall] = OnWalls.Chalk,
                [Strewn.GraffityFloor] = Pictures("landmarks", "chalk_eye", "chalk_light"),
            },
        }),

        // the own styles of single rooms: only what differs there
        Lodgings = new("Styles/Lodgings",
            () => new()
            {
                walls = [Picture("mansion", "wall_cream")],
                strewn = new() { [Strewn.Paintings] = Pictures("hangings", "seapiece", "lady", "barometer", "mirror", "stopped_clock") }
            }),
        Clocks = new("Styles/Clocks", () => new() { strewn = new() { [Strewn.Paintings] = Pictures("hangings", "stopped_clock") } }),
        Morgue = new("Styles/Morgue", () => Catacombs.Value.With(it =>
        {
            (it.ambientLight, it.cupboards) = (new(0.31f, 0.38f, 0.51f), ["medicine", "locker"]);
            it.floor = [new(Picture("catacombs", "floor_tiles"), FloorType.Stone, 0.3f)];
            it.walls = [Picture("catacombs", "wall_tiles")];
            it.strewn = new(it.strewn)
            {
                [Strewn.Paintings] = [.. Pictures("catacombs", "plaque", "pipe", "board"), .. Pictures("hangings", "chart", "stopped_clock", "fuse_box", "crack", "grille")],
                [Strewn.Small] = Pictures("catacombs", "papers", "label", "bottle", "shoe", "label"),
                [Strewn.Large] = Pictures("catacombs", "puddle", "grate", "puddle2"),
            };
        })),
        Ossuary = new("Styles/Ossuary", () => Catacombs.Value.With(it => (it.walls, it.ambientLight) = ([Picture("catacombs", "wall_bones")], new(0.43f, 0.37f, 0.38f)))),
        Surgery = InHouse("Surgery", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("surgery", "floor_lino"), FloorType.Stone, 0.25f)],
                [Picture("surgery", "wall_surgery")], new(0.38f, 0.45f, 0.48f));
            (it.rim, it.cupboards) = (null, ["medicine", "washstand", "bureau"]);
            it.strewn = new(it.strewn)
            {
                [Strewn.Paintings] = Pictures("hangings", "chart", "stopped_clock", "mirror", "moths", "barometer"),
                [Strewn.Small] = Pictures("catacombs", "papers", "label")
            };
        }),
        Tunnel = new("Styles/Tunnel", () => Catacombs.Value.With(it =>
        {
            (it.rim, it.ambientLight) = (null, new(0.41f, 0.35f, 0.34f));
            it.floor = [new(Picture("catacombs", "floor_gravel"), FloorType.Earth)];
            it.walls = [Picture("catacombs", "wall_brick")];
            it.replaceTopWith = [Props.BrickedDoor];
            it.strewn = new(it.strewn)
            {
                [Strewn.Paintings] = [.. Pictures("catacombs", "pipe", "board", "cobweb"),
                .. Pictures("hangings", "fuse_box", "enamel_sign", "handbill", "crack", "roots")]
            };
        }));

    /// <summary>What people have left on walls everywhere.</summary>
    internal static (Sprite[] Blood, Sprite[] Soot, Sprite[] Chalk) OnWalls =>
        (Pictures("landmarks", "wall_blood", "wall_blood2"), Pictures("landmarks", "wall_soot"), Pictures("landmarks", "chalk_eye", "chalk_names", "chalk_light"));

    /// <summary>A room of a mansion that was papered or paved another way.</summary>
    internal static Asset<RoomStyle> InHouse(string name, Action<RoomStyle> change) => new("Styles/" + name, () => Mansion.Value.With(change));

    /// <summary>What is strewn there, but other things on the walls.</summary>
    internal static Dictionary<Strewn, Sprite[]> Hung(RoomStyle style, params string[] names) => new(style.strewn) { [Strewn.Paintings] = Pictures("hangings", names) };

    /// <summary>It mirrors what stands beside it.</summary>
    public static bool IsWet(Sprite strewn) => Array.Exists(Puddles, it => it with { Pivot = strewn.Pivot } == strewn);

    internal static Sprite[] Puddles => field ??= Pictures("catacombs", "puddle", "puddle2");

    internal static Sprite Picture(string sheet, string name) => Sheet.Load("world/" + sheet).Sprites[name];
    internal static Sprite[] Pictures(string sheet, params string[] names) => [.. names.Select(name => Picture(sheet, name))];
}
