namespace LanternsBelow;

/// <summary>Floor tiles that can go under water, which rises and falls within a second.</summary>
public sealed class Floodable : Component
{
    const float RisingTime = 1.1f; // seconds

    static readonly Colour waterColour = new(0.75f, 1.25f, 1.2f, 0.86f);

    HashSet<(int X, int Y)> tiles = []; // counted from the room's lower left corner
    Vector2 corner; // of the room, in the scene
    SpriteRenderer[] water = []; // a picture for each tile

    public bool isUnder; // whether the floor is under water, or will be in a second: set it to let the water rise or fall
    public float Level { get; private set; } // of the water, from 0 to 1

    /// <param name="tiles">counted from the room's lower left corner</param>
    public static Floodable Over(Room room, HashSet<(int X, int Y)> tiles)
    {
        var sea = Sheet.Load("world/innsmouth").Sprites["sea"];
        var water = new SceneObject("Flood");
        water.SetParent(room.floorContainer, keepPlace: false);
        Floodable flood = new() { tiles = tiles, corner = room.Position };
        flood.water = [.. tiles.Select(it => water.AddChild("Water", new(it.X, it.Y)).Add(new SpriteRenderer
        {
            Sprite = Room.Part(sea, it.X, it.Y, 1) with { Pivot = new(0, 32) }, SortingLayer = Sorting.Floor, Order = 60,
            Colour = Colour.Clear, Enabled = false,
        }))];
        return water.Add(flood);
    }

    /// <summary>Tells whether the place is on these tiles, dry or not.</summary>
    public bool Has(Vector2 place) => tiles.Contains(((int)MathF.Floor(place.X - corner.X), (int)MathF.Floor(place.Y - corner.Y)));

    /// <summary>Tells whether a unit at this place stands in the water.</summary>
    public bool IsWet(Vector2 place) => Level > 0.5f && Has(place);

    protected override void Frame()
    {
        float goal = isUnder ? 1 : 0;
        if (Level == goal) return;
        Level = Math.Clamp(Level + (isUnder ? Time.Delta : -Time.Delta) / RisingTime, 0, 1);
        Show();
    }

    /// <summary>Takes the water away at once.</summary>
    public void Fall()
    {
        isUnder = false;
        Level = 0;
        Show();
    }

    void Show()
    {
        foreach (var it in water)
        {
            it.Enabled = Level > 0;
            it.Colour = waterColour with { A = waterColour.A * Level };
        }
    }
}
