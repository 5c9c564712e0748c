namespace LanternsBelow;

/// <summary>
/// Passengers who stand in the sea beside the deck. If the hero moves on a breath of the <see cref="Pulse"/>, all of them show their eyes for a moment.
/// </summary>
public sealed class SeaCrowd : Component
{
    const int Repeats = 16; // tiles that the picture is wide

    readonly List<SpriteRenderer> eyes = [];
    Pulse pulse = null!;
    bool isNoticed;

    /// <summary>Adds a crowd and a pulse to a room. The room style of the open decks calls this.</summary>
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
                var part = picture with { X = picture.X + x % Repeats * Config.pixelsPerUnit, Width = Config.pixelsPerUnit, Pivot = new(0, picture.Height) };
                var place = room.Object.AddChild("Eyes", new(x, y));
                crowd.eyes.Add(place.Add(new SpriteRenderer { Sprite = part, SortingLayer = Sorting.Walls, Enabled = false }));
            }
        room.Object.Add(crowd);
    }

    protected override void SwitchedOn() => pulse.OnBeat += Notice;
    protected override void SwitchedOff() => pulse.OnBeat -= Notice;

    void Notice() => isNoticed = !pulse.isHeroStill;

    protected override void Frame()
    {
        float light = isNoticed ? pulse.light : 0;
        foreach (var it in eyes)
        {
            it.Enabled = light > 0.02f;
            if (it.Enabled) it.Colour = Colour.White with { A = Math.Min(1, 1.6f * light) };
        }
    }
}
