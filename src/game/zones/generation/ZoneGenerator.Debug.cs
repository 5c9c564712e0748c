namespace LanternsBelow.ZoneGeneration;

/// <summary>Settings for authors of rooms: "seed" fixes the zone, "floor" and "wall" the tile of that number, and "planning" shows the plan grow.</summary>
public sealed partial class ZoneGenerator
{
    const float DebugPause = 0.1f; // seconds between two steps of the plan
    const float DebugCamSize = 90; // how many tiles of it fit on the screen from top to bottom

    static readonly Template PlanView = new("Debug/Plan", it => it.Add(new Canvas { Order = CanvasOrder.Overlay }));

    /// <summary>The seed of the zone that is always built; null for any.</summary>
    public static int? useSeed { get => field ?? Number("seed"); set; }

    static bool debugMode => Settings.Get("planning") != "";

    SceneObject? planView;

    static int? Number(string setting) => int.TryParse(Settings.Get(setting), out int number) ? number : null;

    /// <summary>Chooses which floor or wall of its style a room gets: the one in the settings, else any.</summary>
    /// <param name="kind">"floor" or "wall"</param>
    /// <param name="count">how many the style has</param>
    public static int ChooseTile(string kind, int count)
    {
        if (Number(kind) is { } wanted)
        {
            if (wanted >= 0 && wanted < count) return wanted;
            Log.Error($"Wrong {kind} tile index {wanted}");
        }
        return Rng.Int(0, count);
    }

    /// <summary>Shows the plan as it is now, around the last room of its path: rooms, corridors, and the space kept free for some.</summary>
    void ShowPlan(ZoneGenerationState plan)
    {
        planView?.Destroy();
        planView = PlanView.Instantiate();
        var centre = MiddleOf(plan.lastMainPathRoom.rect);
        float scale = Canvas.Screen.Size.Y / DebugCamSize;
        planView.AddImage("Ground", null, Rect.Fill()).Colour = Colour.Black;
        foreach (var corridor in plan.corridors)
        {
            MinMaxCoord[] legs = corridor.assignment == CorridorAssignment.Bent ? [corridor.rect1, corridor.rect2] : [corridor.rect];
            bool onlyKeepsTilesFree = corridor.doors.Length == 0;
            foreach (var leg in legs) Draw(leg, light: onlyKeepsTilesFree ? 0.2f : 0.4f);
        }
        foreach (var room in plan.rooms) Draw(room.rect, light: room == plan.lastMainPathRoom ? 1 : 0.7f);

        void Draw(MinMaxCoord tiles, float light)
        {
            var place = Rect.At(new(0.5f), (MiddleOf(tiles) - centre) * scale, new Vector2(tiles.width, tiles.height) * scale);
            planView.AddImage("Part", null, place).Colour = new(light, light, light);
        }

        static Vector2 MiddleOf(MinMaxCoord it) => new((it.xMin + it.xMax) / 2f, (it.yMin + it.yMax) / 2f);
    }
}
