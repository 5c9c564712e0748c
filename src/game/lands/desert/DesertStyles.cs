using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in the desert: white sand above ground, blue tombs below it.</summary>
public static class DesertStyles
{
    static readonly DoorLooks TombDoors = new("desert/tomb"), CampGates = new("desert/sands");

    public static readonly Template[] DesertDoors = [.. TombDoors.All, .. CampGates.All];

    public static readonly Asset<RoomStyle>
        Desert = new("Styles/Desert", () => new()
        {
            floor = [new(Picture("desert", "floor_slabs"), FloorType.Stone)], walls = [Picture("desert", "wall_queue")],
            ground = Picture("desert", "floor_slabs"),
            doors = TombDoors, edges = "desert/tomb", cupboards = ["campaign_chest"], ambientLight = new(0.25f, 0.29f, 0.44f),
            strewn = new()
            {
                [Strewn.Large] = Pictures("desert", "drift", "drift2", "drift3"), [Strewn.Small] = Pictures("desert", "lost_hat", "lost_shoe", "shards"),
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2")
            },
        }),
        Sands = new("Styles/Sands", () => new()
        {
            floor = [new(Picture("desert", "floor_sand"), FloorType.Sand)], walls = [Picture("desert", "wall_dunes")],
            ground = Picture("desert", "floor_beyond"), groundLight = Colour.White,
            doors = CampGates, edges = "desert/sands", cupboards = ["campaign_chest"], ambientLight = new(0.79f, 0.785f, 0.785f),
            isOpenAir = true, hasSkyline = true, isNoon = true, addToRoom = WindAndSky,
            turnable = Pictures("desert", "sand_prints"),
            strewn = new() { [Strewn.Large] = Pictures("desert", "sand_prints"), [Strewn.Small] = Pictures("desert", "ox_skull", "sun_helmet", "shards") },
        });

    /// <summary>Adds sand that blows along the ground, and the sky above the dunes.</summary>
    static void WindAndSky(Room room)
    {
        int width = room.conf.area.width, height = room.conf.area.height;
        room.Object.AddChild("Wind", new(width / 2f, height / 2f)).Add(new Particles
        {
            Sprites = [Picture("desert", "sand_streak")], Rate = width * height * 0.06f, Lifetime = (0.9f, 2), Speed = (2.5f, 4.5f), Direction = -6, Spread = 5,
            Area = new(width + 4, height + 4), EndColour = new(1, 1, 1, 0), SortingLayer = Sorting.Effects,
        });
        float horizon = height + 1.2f; // just above the dunes
        var sky = Picture("desert", "sky");
        for (float x = -sky.Size.X; x < width + 4; x += sky.Size.X) // from beyond the left side of the room to beyond the right one
            room.Object.AddChild("Sky", new(x, horizon))
                .Add(new SpriteRenderer { Sprite = sky with { Pivot = new(0, sky.Height) }, SortingLayer = Sorting.Floor, Order = 4 });
        var haze = Picture("desert", "haze");
        room.Object.AddChild("Haze", new(-sky.Size.X, horizon - haze.Size.Y))
            .Add(new SpriteRenderer
            {
                Sprite = haze with { Pivot = default }, Tiled = new(width + 2 * sky.Size.X, haze.Size.Y), SortingLayer = Sorting.Floor, Order = 4,
            });
    }
}
