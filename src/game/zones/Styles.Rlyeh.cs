namespace LanternsBelow;

/// <summary>R'lyeh: slabs that lean, and the decks of a voyage that never arrives.</summary>
public static partial class Styles
{
    static readonly DoorLooks WrongDoors = new("rlyeh/slabs"), CabinDoors = new("rlyeh/promenade");

    public static readonly Template[] RlyehDoors = [.. WrongDoors.All, .. CabinDoors.All];

    public static readonly Asset<RoomStyle>
        Rlyeh = new("Styles/Rlyeh", () => new()
        {
            floor = [new(Picture("rlyeh", "floor_slabs"), FloorType.Stone, 0.3f)], walls = [Picture("rlyeh", "wall_leaning")], ground = Picture("rlyeh", "floor_deep"),
            doors = WrongDoors, edges = "rlyeh/slabs", cupboards = ["wardrobe_trunk", "locker"], ambientLight = new(0.42f, 0.6f, 0.6f),
            strewn = new()
            {
                [Strewn.Small] = Pictures("rlyeh", "litter_cup", "litter_star", "litter_shell", "litter_fork", "litter_hat", "litter_menu"), [Strewn.Large] = Pictures("rlyeh", "weed_drift", "weed_drift2", "tide_pool"), [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"),
            },
        }),
        Promenade = new("Styles/Promenade", () => Rlyeh.Value.With(it =>
        {
            (it.floor, it.walls, it.ground) = ([new(Picture("rlyeh", "floor_deck"), FloorType.Wood, 0.22f)], [Picture("rlyeh", "wall_sea")], Picture("rlyeh", "floor_sea"));
            (it.doors, it.edges, it.ambientLight, it.isOpenAir) = (CabinDoors, "rlyeh/promenade", new(0.5f, 0.46f, 0.58f), true);
        })),
        SwimmingBath = new("Styles/SwimmingBath", () => Rlyeh.Value.With(it => it.floor = [new(Picture("rlyeh", "floor_bath"), FloorType.Stone, 0.4f)]));
}
