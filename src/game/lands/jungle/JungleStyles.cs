using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in the jungle: its temple, its clearings, and where it stands in water.</summary>
public static class JungleStyles
{
    static readonly DoorLooks TempleMouths = new("jungle/temple"), Thickets = new("jungle/thicket"), Stakes = new("jungle/bayou");

    public static readonly Template[] JungleDoors = [.. TempleMouths.All, .. Thickets.All, .. Stakes.All];

    public static readonly Asset<RoomStyle>
        Jungle = new("Styles/Jungle", () => new()
        {
            floor = [new(Picture("jungle", "temple_floor"), FloorType.Stone)], walls = [Picture("jungle", "temple_wall")], ground = Picture("jungle", "crowns"),
            doors = TempleMouths, edges = "jungle/thicket", cupboards = ["hamper"], ambientLight = new(0.42f, 0.56f, 0.46f),
            turnable = Pictures("jungle", "leaf_drift", "duckweed"),
            strewn = new()
            {
                [Strewn.Small] = Pictures("jungle", "few_leaves", "spoon", "few_leaves", "buttons"),
                [Strewn.Large] = [.. Pictures("jungle", "leaf_drift", "roots"), .. Pictures("catacombs", "puddle")],
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"), [Strewn.GraffityWall] = OnWalls.Chalk,
            },
        }),
        Thicket = InJungle("Thicket", it =>
        {
            it.floor = [new(Picture("jungle", "floor_earth"), FloorType.Earth)];
            it.strewn = new(it.strewn) { [Strewn.Large] = Pictures("jungle", "roots", "leaf_drift", "moss_bank") };
        }),
        Bayou = InJungle("Bayou", it =>
        {
            it.floor = [new(Picture("jungle", "floor_water"), FloorType.Water, shininiss: 0.24f)];
            it.doors = Stakes;
            it.strewn = new(it.strewn) { [Strewn.Large] = Pictures("jungle", "duckweed"), [Strewn.Small] = Pictures("jungle", "lily_pads") };
        });

    static Asset<RoomStyle> InJungle(string name, Action<RoomStyle> change) => new("Styles/" + name, () => Jungle.Value.With(it =>
    {
        it.walls = [Picture("jungle", "wall_thicket")];
        it.doors = Thickets;
        it.isOpenAir = true;
        change(it);
    }));
}
