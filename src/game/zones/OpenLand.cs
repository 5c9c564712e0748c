namespace LanternsBelow;

/// <summary>
/// Draws a land under the open sky: ground, paths, fence, and what lies behind. What seems to be random here comes from <see cref="Chance"/> and not from dice,
/// so a room looks the same whenever it is built.
/// </summary>
/// <param name="sheet">the one with the pictures of the land</param>
public sealed class OpenLand(string sheet)
{
    const int Rims = 1, Banks = 2, Ground = 3, Traces = 4; // the order in which these are drawn, one over the other
    const string PlantName = "Far"; // the name of the objects outside that a path removes

    /// <summary>Things with a bare patch around them: the name of the thing, the size of the patch, and the name of its ground.</summary>
    public Dictionary<string, (string Size, string Ground)> hollows = [];

    /// <summary>Pictures of what stands behind the fence. One that is listed twice comes twice as often; "" leaves a place empty.</summary>
    public string[] beyond = [];
    public float worn = 0.24f; // which part of the ground is bare besides paths and hollows, from 0 to 1
    public Colour dusk = new(0.02f, 0.03f, 0.08f, 0.12f); // the colour into which the distance fades
    public Template? weather;
    public Colour sky = new(0.2f, 0.3f, 0.5f); // the light that falls in from the upper left, low over the fence

    Sheet.Table<Sprite> Pictures => Sheet.Load("world/" + sheet).Sprites;

    /// <summary>A number from 0 to 1 that looks random, but is always the same for the same place and the same seed.</summary>
    /// <param name="seed">a number of its own for each question that is asked about a place</param>
    public static float Chance(Vector2 at, int seed)
    {
        float number = MathF.Sin(at.X * 12.9898f + at.Y * 78.233f + seed * 37.719f) * 43758.547f;
        return number - MathF.Floor(number);
    }

    /// <summary>Draws the ground, and all that lies around the room.</summary>
    public void DrawGround(Room room)
    {
        const int CellWidth = 5, CellHeight = 3; // tiles: each such piece of the ground gets a bare patch or a swell, and perhaps a tuft
        var conf = room.conf;
        var ground = room.Object.AddChild("Ground");
        int around = conf.surroundingTilesWidth;
        for (int y = -around; y < conf.area.height + around; y += CellHeight)
            for (int x = -around; x < conf.area.width + around; x += CellWidth)
            {
                Vector2 cell = new(x, y);
                var at = cell + new Vector2(CellWidth * Chance(cell, 4), CellHeight * Chance(cell, 5));
                if (Chance(cell, 6) < worn) AddBarePatch(ground, at, Chance(cell, 7) < 0.4f ? "wide" : "small", "grass");
                else AddPicture(ground, at, Chance(cell, 9) < 0.5f ? "swell" : "swell2", Rims);
                if (Chance(cell, 10) < 0.4f) AddPicture(ground, at + new Vector2(0.8f, 0.3f), Chance(cell, 11) < 0.5f ? "tuft" : "tuft2", Traces);
            }
        foreach (var thing in conf.roomProps)
            if (hollows.TryGetValue(thing.template.Name, out var hollow)) AddBarePatch(ground, thing.pos, hollow.Size, hollow.Ground);
        if (conf.surroundWithFloor) Surround(room, around);
        weather?.Instantiate(parent: room.Object);
        room.Object.AddChild("Sky", at: new(-1, conf.area.height + 2))
            .Add(new Lamp { Colour = sky, Radius = conf.area.width * 1.1f, Height = 3, HasShadows = false });
    }

    /// <summary>Draws a path of bare patches from a gate to the middle of the room, slightly curved.</summary>
    public void DrawPath(Room room, Door door)
    {
        const int PatchesOutside = 5; // so far the path is seen on the other side of the gate
        const float Clearing = 2.6f; // tiles around the gate where no plant stands
        var gate = door.position - room.Position;
        var ground = room.Object.Find("Ground")!;
        if (room.Object.Find("Outside") is { } outside)
            foreach (var plant in outside.Children.Where(it => it.Name == PlantName))
                if (Vector2.Distance(plant.LocalPosition, gate) < Clearing) plant.Destroy();
        var way = new Vector2(room.conf.area.width / 2f, room.conf.area.height / 2f) - gate;
        bool isLevel = MathF.Abs(way.X) > MathF.Abs(way.Y);
        int patches = (int)(way.Length() / (isLevel ? 1.1f : 0.7f)); // they are wider than high
        var across = new Vector2(-way.Y, way.X).Normalized();
        for (int i = -PatchesOutside; i <= patches; i++)
        {
            float part = (float)i / patches; // 0 at the gate, 1 in the middle of the room
            float bend = MathF.Sin(part * 5 + gate.X) * 0.4f * MathF.Min(1, MathF.Abs(part) * 3); // tiles aside: none at the gate
            AddBarePatch(ground, gate + way * part + across * bend, "wide", "path");
        }
    }

    /// <summary>Adds a patch without grass, which lies a little lower than the ground around it.</summary>
    /// <param name="what">the name of its ground</param>
    void AddBarePatch(SceneObject ground, Vector2 at, string size, string what)
    {
        int pictures = size switch // how many there are of that size
        {
            "wide" => 6,
            "small" => 3,
            _ => 1,
        };
        int number = 1 + (int)(pictures * Chance(at, 2));
        AddPicture(ground, at, $"rim_{size}{number}", Rims);
        AddPicture(ground, at, $"bank_{size}{number}", Banks);
        AddPicture(ground, at, $"{what}_{size}{number}", Ground);
    }

    void AddPicture(SceneObject ground, Vector2 at, string name, int order)
    {
        var picture = Pictures[name];
        picture = picture with { Pivot = new(picture.Width / 2, picture.Height / 2) };
        ground.AddChild("Patch", PixelHelper.SnapToPixel(at))
            .Add(new SpriteRenderer { FlipX = Chance(at, 12) < 0.5f, Sprite = picture, SortingLayer = Sorting.Floor, Order = order });
    }

    /// <summary>Surrounds the room with plants and fog, darker with the distance.</summary>
    void Surround(Room room, int around)
    {
        var area = room.conf.area;
        var outside = room.Object.AddChild("Outside");
        AddPlants(outside, area, around);
        Darken(outside, area, around);
        LayFog(outside, area);
    }

    void AddPlants(SceneObject outside, RoomArea area, int around)
    {
        for (int y = -around; y <= area.height + around; y += 2)
            for (int x = -around; x <= area.width + around; x += 2)
            {
                Vector2 cell = new(x, y);
                var at = cell + new Vector2(0.5f + Chance(cell, 21), 0.4f + 0.5f * Chance(cell, 22));
                float distance = DistanceToFloor(area, at);
                string name = beyond[(int)(beyond.Length * Chance(cell, 23))];
                if (name == "") continue;
                bool isHigh = Pictures[name].Height > 64; // pixels
                bool isBelowRoom = at.Y < 0;
                float leastDistance = (isHigh, isBelowRoom) switch // larger below the room, where a plant would cover the floor
                {
                    (true, true) => 3,
                    (true, false) => 1.8f,
                    (false, true) => 1.6f,
                    _ => 1.25f,
                };
                if (distance < leastDistance) continue;
                float light = MathF.Max(0.25f, 1 - distance * 0.16f);
                var plant = outside.AddChild(PlantName, PixelHelper.SnapToPixel(at));
                plant.Add(new SpriteRenderer { Sprite = Pictures[name], SortingLayer = Sorting.Player, Colour = new(light * 0.85f, light * 0.92f, light) });
                plant.Add<SpriteOrder>();
                AddShadow(plant, default, name);
            }
    }

    /// <summary>Darkens what lies around the room, in narrow frames around it, each a little darker than the one before.</summary>
    void Darken(SceneObject outside, RoomArea area, int around)
    {
        const float Near = 2; // tiles from the room to the first frame
        const float Width = 0.125f; // tiles, of each frame
        const float LastWidth = 12; // the last one covers all the rest
        var shade = Sheet.Load("world/effects").Sprites["shade"];
        for (float distance = 0; distance < around; distance += Width) Frame(distance, Width);
        Frame(around, LastWidth);

        // "distance" is that from the first frame
        void Frame(float distance, float width)
        {
            Vector2 lowerLeft = new(-Near - distance), size = new Vector2(area.width, area.height) - 2 * lowerLeft; // of what the frame lies around
            var colour = dusk with { A = 1 - MathF.Pow(1 - dusk.A, 2 * (distance + Width)) }; // each half tile takes the same share of the light that is left
            AddShade(lowerLeft - new Vector2(width), new(size.X + 2 * width, width)); // the lower side
            AddShade(lowerLeft + new Vector2(-width, size.Y), new(size.X + 2 * width, width)); // the upper side
            AddShade(lowerLeft - new Vector2(width, 0), new(width, size.Y)); // the left side
            AddShade(lowerLeft + new Vector2(size.X, 0), new(width, size.Y)); // the right side

            void AddShade(Vector2 at, Vector2 size) =>
                outside.AddChild("Dusk", at)
                    .Add(new SpriteRenderer { Sprite = shade, Tiled = size, Colour = colour, SortingLayer = Sorting.Effects, Order = -5 });
        }
    }

    /// <summary>Lays a bank of fog every five tiles, all the way round.</summary>
    void LayFog(SceneObject outside, RoomArea area)
    {
        const int TilesApart = 5;
        for (int x = 0; x < area.width; x += TilesApart)
        {
            AddFog(new(x, area.height + 2.4f));
            AddFog(new(x, -2.4f));
        }
        for (int y = 0; y < area.height; y += TilesApart)
        {
            AddFog(new(-3, y));
            AddFog(new(area.width + 3, y));
        }

        void AddFog(Vector2 at) =>
            outside.AddChild("Fog", at)
                .Add(new SpriteRenderer { Sprite = Pictures[Chance(at, 1) < 0.5f ? "fog" : "fog2"], SortingLayer = Sorting.Effects, Order = -4 });
    }

    static float DistanceToFloor(RoomArea area, Vector2 at)
    {
        float least = float.MaxValue;
        for (int y = 0; y < area.height; y++)
            for (int x = 0; x < area.width; x++)
            {
                if (!area.IsFloor(x, y)) continue;
                var nearestInTile = Vector2.Clamp(at, new(x, y), new(x + 1, y + 1));
                least = MathF.Min(least, Vector2.Distance(at, nearestInTile));
            }
        return least;
    }

    /// <summary>Builds the fence on a border tile: along each edge that it shares with the floor. A gate that is built there removes it.</summary>
    /// <param name="border">the object of the tile (x, y)</param>
    public void BuildFence(RoomArea area, SceneObject border, int x, int y)
    {
        if (area.IsFloor(x, y - 1))
        {
            AddFence(border, new(0.5f, 0.12f), LevelPiece(y - 1));
            AddShadow(border, new(0.5f, 0.12f), LevelPiece(y - 1));
        }
        if (area.IsFloor(x, y + 1)) AddFence(border, new(0.5f, 0.62f), LevelPiece(y + 1));
        if (area.IsFloor(x + 1, y)) AddFence(border, new(0.82f, 0.5f), "fence_side");
        if (area.IsFloor(x - 1, y)) AddFence(border, new(0.18f, 0.5f), "fence_side");
        foreach (var (right, up) in ((int, int)[])[(-1, -1), (1, -1), (-1, 1), (1, 1)])
        {
            bool isCorner = area.IsFloor(x + right, y) && area.IsFloor(x, y + up); // two of these edges meet there
            if (!isCorner) continue;
            Vector2 place = new(right > 0 ? 0.82f : 0.18f, up > 0 ? 0.6f : 0.1f);
            AddFence(border, place, "fence_corner", lift: up < 0 ? 0.62f : 0.12f);
        }

        // the picture of a piece along row "floorY" of the floor: every fourth one has a post, but none beside a corner
        string LevelPiece(int floorY)
        {
            bool goesOnBothWays = area.IsFloor(x - 1, floorY) && area.IsFloor(x + 1, floorY) && !area.IsFloor(x - 1, y) && !area.IsFloor(x + 1, y);
            return x % 4 == 0 && goesOnBothWays ? "fence_post" : "fence";
        }
    }

    /// <param name="lift">how many tiles its feet lie below its picture, so that it is drawn over the ends of other pieces</param>
    void AddFence(SceneObject border, Vector2 at, string name, float lift = 0)
    {
        var fence = border.AddChild("Fence", at - new Vector2(0, lift));
        var picture = Pictures[name];
        picture = picture with { Pivot = picture.Pivot + new Vector2(0, lift * Config.pixelsPerUnit) };
        fence.Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player });
        fence.Add<SpriteOrder>();
    }

    void AddShadow(SceneObject it, Vector2 at, string picture) =>
        it.AddChild("Shadow", at).Add(new SpriteRenderer { Sprite = Pictures[picture + "_shadow"], SortingLayer = Sorting.Floor, Order = 84 });
}
