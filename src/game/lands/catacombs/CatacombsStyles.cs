using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in the catacombs: brick, tiles and bones.</summary>
public static class CatacombsStyles
{
    public static readonly Asset<RoomStyle>
        Catacombs = new("Styles/Catacombs", () => new()
        {
            floor = [new(Picture("crypt", "floor"), FloorType.Stone), new(Picture("crypt", "floor_brick"), FloorType.Stone),
                new(Picture("crypt", "floor_cobbles"), FloorType.Stone)],
            walls = Pictures("crypt", "wall", "wall_ashlar"),
            doors = StoneDoors, edges = "crypt", rim = "kerb", cupboards = ["locker"], ambientLight = new(0.3f, 0.39f, 0.44f),
            turnable = [.. Pictures("catacombs", "grate"), .. Pictures("inlays", "moss"), .. Pictures("landmarks", "chalk_eye", "chalk_light")],
            strewn = new() // a picture that is named twice comes twice as often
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
        Morgue = new("Styles/Morgue", () => Catacombs.Value.With(it =>
        {
            it.ambientLight = new(0.31f, 0.38f, 0.51f);
            it.cupboards = ["medicine", "locker"];
            it.floor = [new(Picture("catacombs", "floor_tiles"), FloorType.Stone, shininiss: 0.3f)];
            it.walls = [Picture("catacombs", "wall_tiles")];
            it.strewn = new(it.strewn)
            {
                [Strewn.Paintings] = [.. Pictures("catacombs", "plaque", "pipe", "board"),
                    .. Pictures("hangings", "chart", "stopped_clock", "fuse_box", "crack", "grille")],
                [Strewn.Small] = Pictures("catacombs", "papers", "label", "bottle", "shoe", "label"),
                [Strewn.Large] = Pictures("catacombs", "puddle", "grate", "puddle2"),
            };
        })),
        Ossuary = new("Styles/Ossuary", () => Catacombs.Value.With(it =>
        {
            it.walls = [Picture("catacombs", "wall_bones")];
            it.ambientLight = new(0.32f, 0.38f, 0.5f);
        })),
        Tunnel = new("Styles/Tunnel", () => Catacombs.Value.With(it =>
        {
            it.rim = null;
            it.ambientLight = new(0.29f, 0.37f, 0.48f);
            it.floor = [new(Picture("catacombs", "floor_gravel"), FloorType.Earth)];
            it.walls = [Picture("catacombs", "wall_brick")];
            it.replaceTopWith = [CatacombsProps.BrickedDoor]; // in the upper wall, where no door leads on
            it.strewn = new(it.strewn)
            {
                [Strewn.Paintings] = [.. Pictures("catacombs", "pipe", "board", "cobweb"),
                    .. Pictures("hangings", "fuse_box", "enamel_sign", "handbill", "crack", "roots")]
            };
        }));
}
