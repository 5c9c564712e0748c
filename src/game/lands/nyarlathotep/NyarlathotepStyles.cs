using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in the Realm, a stage set: a street in black sand, and a theatre's rooms around it.</summary>
public static class NyarlathotepStyles
{
    static readonly DoorLooks Curtains = new("nyarlathotep/realm"), Ropes = new("nyarlathotep/ropes");

    public static readonly Template[] NyarlathotepDoors = [.. Curtains.All, .. Ropes.All];

    public static readonly Asset<RoomStyle>
        Nyarlathotep = new("Styles/Nyarlathotep", () => new()
        {
            floor = [new(Picture("nyarlathotep", "sand"), FloorType.Earth)], walls = [Picture("lands", "backdrop")], ground = Picture("nyarlathotep", "sand"),
            doors = Ropes, edges = "nyarlathotep/realm", addToRoom = StageHand.Begin, cupboards = ["conjurors_cabinet"],
            ambientLight = new(0.5f, 0.48f, 0.66f), isOpenAir = true, turnable = Pictures("nyarlathotep", "gold_dust"),
            strewn = new()
            {
                [Strewn.Small] = Pictures("nyarlathotep", "gold_dust", "stage_weights"), [Strewn.Large] = Pictures("nyarlathotep", "dune", "dune2"),
            },
        }),
        OpenRealm = new("Styles/OpenRealm", () => Nyarlathotep.Value.With(it => it.fence = LayBulbs)),
        Parlour = new("Styles/Parlour", () => Nyarlathotep.Value.With(it =>
        {
            it.floor = [new(Picture("nyarlathotep", "boards"), FloorType.Wood, shininiss: 0.14f)];
            it.walls = [Picture("nyarlathotep", "rose_paper")];
            it.ambientLight = new(0.45f, 0.40f, 0.55f);
            it.edges = "nyarlathotep/parlour";
            it.doors = Curtains;
            it.isOpenAir = false;
            it.strewn = new() { [Strewn.Small] = Pictures("nyarlathotep", "roses", "programmes"), [Strewn.Large] = Pictures("nyarlathotep", "gold_dust") };
        })),

        /// <summary>The rooms at the side of the stage, behind the scenery.</summary>
        Wings = new("Styles/Wings", () => Parlour.Value.With(it =>
        {
            it.floor = [new(Picture("nyarlathotep", "black_boards"), FloorType.Wood, shininiss: 0.1f)];
            it.walls = [Picture("nyarlathotep", "flat_backs")];
            it.ambientLight = new(0.42f, 0.44f, 0.62f);
        })),
        Lobby = new("Styles/Lobby", () => Parlour.Value.With(it =>
        {
            it.walls = [Picture("nyarlathotep", "lobby_paper")];
            it.ambientLight = new(0.46f, 0.44f, 0.5f);
        }));

    /// <summary>Adds bulbs to a piece of the dark beside the floor, on each side where floor begins: its edge cannot be seen otherwise.</summary>
    static void LayBulbs(RoomArea area, SceneObject piece, int x, int y)
    {
        if (area.IsFloor(x, y + 1)) Lay("edge_bulbs", new(0.5f, 0.85f));
        if (area.IsFloor(x, y - 1)) Lay("edge_bulbs", new(0.5f, 0.15f));
        if (area.IsFloor(x + 1, y)) Lay("edge_bulbs_side", new(0.85f, 0.5f));
        if (area.IsFloor(x - 1, y)) Lay("edge_bulbs_side", new(0.15f, 0.5f));

        void Lay(string picture, Vector2 at) =>
            piece.AddChild("Bulbs", at).Add(new SpriteRenderer { Sprite = Picture("nyarlathotep", picture), SortingLayer = Sorting.Floor, Order = 8 });
    }
}
