using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in R'lyeh: a city of leaning slabs, and the decks and cabins of a ship.</summary>
public static class RlyehStyles
{
    static readonly DoorLooks WrongDoors = new("rlyeh/slabs"), CabinDoors = new("rlyeh/promenade");

    public static readonly Template[] RlyehDoors = [.. WrongDoors.All, .. CabinDoors.All];

    public static readonly Asset<RoomStyle>
        Rlyeh = new("Styles/Rlyeh", () => new()
        {
            floor = [new(Picture("rlyeh", "floor_slabs"), FloorType.Stone, shininiss: 0.3f)], walls = [Picture("rlyeh", "wall_leaning")],
            ground = Picture("rlyeh", "floor_deep"),
            doors = WrongDoors, edges = "rlyeh/slabs", path = LeavePrints, addToRoom = Pulse.Begin, cupboards = ["wardrobe_trunk"],
            ambientLight = new(0.42f, 0.6f, 0.6f), turnable = Pictures("rlyeh", "weed_drift", "weed_drift2"),
            strewn = new()
            {
                [Strewn.Small] = Pictures("rlyeh", "litter_cup", "litter_star", "litter_shell", "litter_fork", "litter_hat", "litter_menu"),
                [Strewn.Large] = Pictures("rlyeh", "weed_drift", "weed_drift2"), [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"),
            },
        }),
        Promenade = new("Styles/Promenade", () => Rlyeh.Value.With(it =>
        {
            it.floor = [new(Picture("rlyeh", "floor_deck"), FloorType.Wood, shininiss: 0.22f)];
            it.walls = [Picture("rlyeh", "wall_sea")];
            it.ground = Picture("rlyeh", "floor_sea");
            it.doors = CabinDoors;
            it.edges = "rlyeh/promenade";
            it.ambientLight = new(0.5f, 0.46f, 0.58f);
            it.isOpenAir = true;
            it.addToRoom = SeaCrowd.Begin;
        })),
        SwimmingBath = new("Styles/SwimmingBath", () => Rlyeh.Value.With(it =>
        {
            it.floor = [new(Picture("rlyeh", "floor_bath"), FloorType.Stone, shininiss: 0.4f)];
            it.walls = [Picture("rlyeh", "wall_bath")];
            it.ambientLight = new(0.5f, 0.6f, 0.64f);
        })),
        Staterooms = new("Styles/Staterooms", () => Rlyeh.Value.With(it =>
        {
            it.floor = [new(Picture("rlyeh", "floor_deck"), FloorType.Wood, shininiss: 0.22f)];
            it.walls = [Picture("rlyeh", "wall_saloon")];
            it.doors = CabinDoors;
            it.ambientLight = new(0.58f, 0.5f, 0.5f);
        }));

    /// <summary>Adds wet footprints that begin at a door and end after six steps.</summary>
    static void LeavePrints(Room room, Door door)
    {
        var way = (door.GetPlayerPosition() - door.position).Normalized();
        bool isLevel = way.Y == 0;
        var prints = room.Object.AddChild("Prints",
            PixelHelper.SnapToPixel(door.position - room.Position + (isLevel ? way * 2.4f + new Vector2(0, 0.4f) : way * 2.1f)));
        prints.Add(new SpriteRenderer
        {
            Sprite = Picture("rlyeh", isLevel ? "wet_prints" : "wet_prints_down"), FlipX = way.X < 0, FlipY = way.Y > 0,
            SortingLayer = Sorting.Floor, Order = 6
        });
        prints.Add(new WetPrints { door = door });
    }
}

/// <summary>Shows footprints only before a door that is known, since they would give away a secret one.</summary>
public sealed class WetPrints : Component
{
    public required Door door;

    protected override void FirstFrame() => Object.Active = door.state != DoorState.Secret;
}
