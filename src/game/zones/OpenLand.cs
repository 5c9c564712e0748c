namespace LanternsBelow;

/// <summary>Draws a land under the open sky: ground, paths, fence, and what lies behind. No dice: all places follow from the room, at each visit.</summary>
public sealed class OpenLand(string sheet)
{
    const int Rims = 1, Banks = 2, Ground = 3, Traces = 4; // the order in which these are drawn, one over the other

    /// <summary>Things with a bare patch around them: the name of the thing, the size of the patch, and the name of its ground.</summary>
    public Dictionary<string, (string Size, string Ground)> hollows = [];

    /// <summary>Pictures of what stands behind the fence. One that is listed twice comes twice as often; "" leaves a place empty.</summary>
    public string[] beyond = [];
    public float worn = 0.24f; // the part of the ground that is bare without a reason, from 0 to 1
    public Colour dusk = new(0.02f, 0.03f, 0.08f, 0.12f); // the colour into which the distance fades
    public Template? weather;
    public Colour sky = new(0.2f, 0.3f, 0.5f); // the colour of what shines from the upper left, low over the fence

    Sheet.Table<Sprite> Pictures => Sheet.Load("world/" + sheet).Sprites;

    /// <summary>A number from 0 to 1 that is the same for the same place, every time. Another seed gives another number.</summary>
    public static float Chance(Vector2 at, int seed)
    {
        float it = MathF.Sin(at.X * 12.9898f + at.Y * 78.233f + seed * 37.719f) * 43758.547f;
        return it - MathF.Floor(it);
    }

    public void DrawGround(Room room)
    {
        var conf = room.conf;
        var ground = room.Object.AddChild("Ground");
        int around = conf.surroundingTilesWidth;
        for (int y = -around; y < conf.area.height + around; y += 3)
            for (int x = -around; x < conf.area.width + around; x += 5)
            {
                Vector2 cell = new(x, y), at = cell + new Vector2(5 * Chance(cell, 4), 3 * Chance(cell, 5));
                if (Chance(cell, 6) < worn) AddBarePatch(ground, at, Chance(cell, 7) < 0.4f ? "wide" : "small", "grass");
                else AddPicture(ground, at, Chance(cell, 9) < 0.5f ? "swell" : "swell2", Rims);
                if (Chance(cell, 10) < 0.4f) AddPicture(ground, at + new Vector2(0.8f, 0.3f), Chance(cell, 11) < 0.5f ? "tuft" : "tuft2", Traces);
            }
        foreach (var it in conf.roomProps)
            if (hollows.TryGetValue(it.template.Name, out var hollow)) AddBarePatch(ground, it.pos, hollow.Size, hollow.Ground);
        if (conf.surroundWithFloor) Surround(room, around);
        weather?.Instantiate(parent: room.Object);
        room.Object.AddChild("Sky", at: new(-1, conf.area.height + 2))
            .Add(new Lamp { Colour = sky, Radius = conf.area.width * 1.1f, Height = 3, HasShadows = false });
    }

    /// <summary>Draws a path from a gate to the middle of the room, slightly curved.</summary>
    public void DrawPath(Room room, Door door)
    {
        var from = door.position - room.Position;
        var ground = room.Object.Find("Ground")!;
        if (room.Object.Find("Outside") is { } outside)
            foreach (var it in outside.Children)
                if (it.Name == "Far" && Vector2.Distance(it.LocalPosition, from) < 2.6f) it.Destroy(); // clears the path outside the gate
        var way = new Vector2(room.conf.area.width / 2f, room.conf.area.height / 2f) - from;
        bool isLevel = MathF.Abs(way.X) > MathF.Abs(way.Y);
        int steps = (int)(way.Length() / (isLevel ? 1.1f : 0.7f));
        var across = new Vector2(-way.Y, way.X).Normalized();
        for (int i = -5; i <= steps; i++) // the first five patches lie outside the gate
        {
            float part = (float)i / steps; // 0 at the gate, 1 in the middle of the room
            float bend = MathF.Sin(part * 5 + from.X) * 0.4f * MathF.Min(1, MathF.Abs(part) * 3); // tiles aside: none at the gate
            AddBarePatch(ground, from + way * part + across * bend, "wide", "path");
        }
    }

    void AddBarePatch(SceneObject ground, Vector2 at, string size, string what)
    {
        int pictures = size switch { "wide" => 6, "small" => 3, _ => 1 };
        int which = 1 + (int)(pictures * Chance(at, 2));
        AddPicture(ground, at, $"rim_{size}{which}", Rims);
        AddPicture(ground, at, $"bank_{size}{which}", Banks);
        AddPicture(ground, at, $"{what}_{size}{which}", Ground);
    }

    void AddPicture(SceneObject ground, Vector2 at, string picture, int order)
    {
        var it = Pictures[picture];
        ground.AddChild("Patch", PixelHelper.SnapToPixel(at))
            .Add(new SpriteRenderer
            {
                FlipX = Chance(at, 12) < 0.5f, Sprite = it with { Pivot = new(it.Width / 2, it.Height / 2) }, SortingLayer = Sorting.Floor, Order = order,
            });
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
                Vector2 cell = new(x, y), at = cell + new Vector2(0.5f + Chance(cell, 21), 0.4f + 0.5f * Chance(cell, 22));
                float far = DistanceToFloor(area, at);
                string what = beyond[(int)(beyond.Length * Chance(cell, 23))];
                if (what == "") continue;
                bool isHigh = Pictures[what].Height > 64;
                float gap = (isHigh, at.Y < 0) switch // below the room plants stand further away, since they would cover its floor
                {
                    (true, true) => 3,
                    (true, false) => 1.8f,
                    (false, true) => 1.6f,
                    _ => 1.25f,
                };
                if (far < gap) continue;
                float light = MathF.Max(0.25f, 1 - far * 0.16f);
                var it = outside.AddChild("Far", PixelHelper.SnapToPixel(at));
                it.Add(new SpriteRenderer { Sprite = Pictures[what], SortingLayer = Sorting.Player, Colour = new(light * 0.85f, light * 0.92f, light) });
                it.Add<SpriteOrder>();
                AddShadow(it, default, what);
            }
    }

    /// <summary>Darkens what lies around the room, in frames, each a little darker than the one before.</summary>
    void Darken(SceneObject outside, RoomArea area, int around)
    {
        const float Near = 2, Width = 0.125f, Depth = 12;
        var shade = Sheet.Load("world/effects").Sprites["shade"];
        for (float ring = 0; ring < around; ring += Width) Frame(ring, Width);
        Frame(around, Depth);

        void Frame(float ring, float width)
        {
            Vector2 low = new(-Near - ring), size = new Vector2(area.width, area.height) - 2 * low;
            var colour = dusk with { A = 1 - MathF.Pow(1 - dusk.A, 2 * (ring + Width)) }; // each half tile takes the same share of the light that is left
            AddShade(low - new Vector2(width), new(size.X + 2 * width, width)); // the lower side
            AddShade(low + new Vector2(-width, size.Y), new(size.X + 2 * width, width)); // the upper side
            AddShade(low - new Vector2(width, 0), new(width, size.Y)); // the left side
            AddShade(low + new Vector2(size.X, 0), new(width, size.Y)); // the right side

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
        float best = float.MaxValue;
        for (int y = 0; y < area.height; y++)
            for (int x = 0; x < area.width; x++)
                if (area.IsFloor(x, y)) best = MathF.Min(best, Vector2.Distance(at, Vector2.Clamp(at, new(x, y), new(x + 1, y + 1))));
        return best;
    }

    /// <summary>Builds the fence on a tile beside the floor: along each edge that it shares with the floor. A gate that is built there removes it.</summary>
    public void BuildFence(RoomArea area, SceneObject piece, int x, int y)
    {
        if (area.IsFloor(x, y - 1))
        {
            Stand(piece, new(0.5f, 0.12f), Rail(y - 1));
            AddShadow(piece, new(0.5f, 0.12f), Rail(y - 1));
        }
        if (area.IsFloor(x, y + 1)) Stand(piece, new(0.5f, 0.62f), Rail(y + 1));
        if (area.IsFloor(x + 1, y)) Stand(piece, new(0.82f, 0.5f), "fence_side");
        if (area.IsFloor(x - 1, y)) Stand(piece, new(0.18f, 0.5f), "fence_side");
        foreach (var (right, up) in ((int, int)[])[(-1, -1), (1, -1), (-1, 1), (1, 1)])
        {
            if (!area.IsFloor(x + right, y) || !area.IsFloor(x, y + up)) continue; // the fence turns only between two such edges
            Vector2 place = new(right > 0 ? 0.82f : 0.18f, up > 0 ? 0.6f : 0.1f);
            Stand(piece, place, "fence_corner", lift: up < 0 ? 0.62f : 0.12f);
        }

        // a post every four tiles, but none beside a corner
        string Rail(int floor) =>
            x % 4 == 0 && area.IsFloor(x - 1, floor) && area.IsFloor(x + 1, floor) && !area.IsFloor(x - 1, y) && !area.IsFloor(x + 1, y)
                ? "fence_post" : "fence";
    }

    /// <param name="lift">how many tiles its feet lie below its picture, so that it is drawn over the ends of other pieces</param>
    void Stand(SceneObject piece, Vector2 at, string picture, float lift = 0)
    {
        var it = piece.AddChild("Fence", at - new Vector2(0, lift));
        var look = Pictures[picture];
        it.Add(new SpriteRenderer { Sprite = look with { Pivot = look.Pivot + new Vector2(0, lift * 32) }, SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
    }

    void AddShadow(SceneObject it, Vector2 at, string picture) =>
        it.AddChild("Shadow", at).Add(new SpriteRenderer { Sprite = Pictures[picture + "_shadow"], SortingLayer = Sorting.Floor, Order = 84 });
}
