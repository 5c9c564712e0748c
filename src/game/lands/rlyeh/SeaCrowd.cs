namespace LanternsBelow;

/// <summary>
/// Passengers who stand in the sea beside the deck. If the hero moves on a breath of the <see cref="Pulse"/>, all of them show their eyes for a moment.
/// </summary>
public sealed class SeaCrowd : Component
{
    const int PictureWidth = 16; // tiles, after which the picture of the eyes begins anew

    readonly List<SpriteRenderer> eyes = []; // a tile of the picture each
    Pulse pulse = null!;
    bool hasNoticedHero; // on the last breath

    /// <summary>Adds a pulse to a room, and a crowd behind all upper edges of its floor. The room style of the open decks calls this.</summary>
    public static void Begin(Room room)
    {
        Pulse.Begin(room);
        SeaCrowd crowd = new() { pulse = room.Object.Get<Pulse>()! };
        var picture = Sheet.Load("world/rlyeh").Sprites["sea_eyes"];
        var area = room.conf.area;
        for (int x = 0; x < area.width; x++)
            for (int y = 1; y <= area.height; y++)
            {
                bool isUpperEdge = area.IsFloor(x, y - 1) && !area.IsFloor(x, y);
                if (!isUpperEdge) continue;
                int left = picture.X + x % PictureWidth * Config.pixelsPerUnit;
                var tile = room.Object.AddChild("Eyes", new(x, y)).Add(new SpriteRenderer { SortingLayer = Sorting.Walls, Enabled = false });
                tile.Sprite = picture with { X = left, Width = Config.pixelsPerUnit, Pivot = new(0, picture.Height) };
                crowd.eyes.Add(tile);
            }
        room.Object.Add(crowd);
    }

    protected override void SwitchedOn() => pulse.OnBreath += Look;
    protected override void SwitchedOff() => pulse.OnBreath -= Look;

    void Look() => hasNoticedHero = !pulse.isHeroStill;

    protected override void Frame()
    {
        float light = hasNoticedHero ? pulse.light : 0;
        foreach (var it in eyes)
        {
            it.Enabled = light > 0.02f;
            if (it.Enabled) it.Colour = Colour.White with { A = Math.Min(1, 1.6f * light) };
        }
    }
}
