namespace LanternsBelow;

/// <summary>How the landscapes look.</summary>
public static class Styles
{
    static readonly DoorLooks WoodenDoors = new("mansion"), StoneDoors = new("crypt");

    /// <summary>The doors, so that they are found by their paths.</summary>
    public static readonly Template[] Doors = [WoodenDoors.Top, WoodenDoors.Bottom, WoodenDoors.LeftRight, StoneDoors.Top, StoneDoors.Bottom, StoneDoors.LeftRight];

    public static readonly Asset<RoomStyle>
        Mansion = new("Styles/Mansion", () => new()
        {
            floor = [new(Picture("mansion", "floor"), FloorType.Wood)], walls = [Picture("mansion", "wall")],
            topDoor = WoodenDoors.Top, bottomDoor = WoodenDoors.Bottom, leftRightDoor = WoodenDoors.LeftRight,
            strewn = new()
            {
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"), [Strewn.Paintings] = Pictures("mansion", "painting"), [Strewn.Soot] = Pictures("catacombs", "soot"),
                [Strewn.Small] = Pictures("catacombs", "papers", "bottle"), [Strewn.Large] = [],
            },
        }),
        Catacombs = new("Styles/Catacombs", () => new()
        {
            floor = [new(Picture("crypt", "floor"), FloorType.Stone)], walls = [Picture("crypt", "wall")],
            topDoor = StoneDoors.Top, bottomDoor = StoneDoors.Bottom, leftRightDoor = StoneDoors.LeftRight, ambientLight = new(0.4f, 0.44f, 0.54f),
            strewn = new()
            {
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"), [Strewn.Soot] = Pictures("catacombs", "soot"),
                [Strewn.Paintings] = Pictures("catacombs", "niche", "plaque", "chains", "cobweb", "niche"), [Strewn.Large] = Pictures("catacombs", "puddle", "puddle2", "rubble", "grate"),
                [Strewn.Small] = Pictures("catacombs", "bone", "skull", "label", "rubble", "bone", "shoe", "bottle"),
            },
        }),
        Morgue = new("Styles/Morgue", () => Catacombs.Value.With(it =>
        {
            it.floor = [new(Picture("catacombs", "floor_tiles"), FloorType.Stone, 0.3f)];
            it.walls = [Picture("catacombs", "wall_tiles")];
            it.strewn = new(it.strewn)
            {
                [Strewn.Paintings] = Pictures("catacombs", "plaque", "pipe", "board", "chains"), [Strewn.Small] = Pictures("catacombs", "papers", "label", "bottle", "shoe", "label"),
                [Strewn.Large] = Pictures("catacombs", "puddle", "grate", "puddle2"),
            };
        })),
        Ossuary = new("Styles/Ossuary", () => Catacombs.Value.With(it => it.walls = [Picture("catacombs", "wall_bones")])),
        Tunnel = new("Styles/Tunnel", () => Catacombs.Value.With(it =>
        {
            it.floor = [new(Picture("catacombs", "floor_gravel"), FloorType.Earth)];
            it.walls = [Picture("catacombs", "wall_brick")];
            it.strewn = new(it.strewn) { [Strewn.Paintings] = Pictures("catacombs", "pipe", "board", "cobweb", "pipe") };
        }));

    static Sprite Picture(string sheet, string name) => Sheet.Load("world/" + sheet).Sprites[name];
    static Sprite[] Pictures(string sheet, params string[] names) => [.. names.Select(name => Picture(sheet, name))];
}
