namespace LanternsBelow;

/// <summary>Lamps over the middle of a room. They sway, and all shadows with them.</summary>
public static class HangingLamps
{
    const float Height = 2.4f; // tiles from the floor to the flame

    static Sheet.Table<Sprite> Pictures => Sheet.Load("world/landmarks").Sprites;

    public static readonly Template
        HangingLamp = new("Props/HangingLamp", it => Build(it, new(1.25f, 1.0f, 0.68f))),
        MorgueLamp = new("Props/MorgueLamp", it => Build(it, new(0.82f, 1.08f, 1.02f))),
        Chandelier = new("Props/Chandelier", it =>
        {
            var candles = it.AddChild("Candles", at: new(0, Height));
            candles.Add(new SpriteRenderer { Sprite = Sheet.Load("world/pellam").Sprites["chandelier"], SortingLayer = Sorting.Effects });
            candles.AddFlames("pellam", "chandelier");
            candles.AddChild("Chain", at: new(0, 0.55f)).Add(new Line // without a chain it would seem to lie on the floor
            {
                Points = { default, new(0, 1.3f) }, Colour = new(0.72f, 0.46f, 0.24f), EndColour = new(0.4f, 0.25f, 0.16f, 0), SortingLayer = Sorting.Effects,
            });
            AddLight(it, Props.candleLight, 0.12f);
        });

    static void Build(SceneObject it, Colour colour)
    {
        it.Add(new SpriteRenderer { Sprite = Pictures["hanging_lamp"], SortingLayer = Sorting.Effects });
        AddLight(it, colour, 0.05f);
        var moth = it.AddChild("Moth");
        moth.Add(new SpriteRenderer { Sprite = Pictures["moth_0"], SortingLayer = Sorting.Effects });
        moth.Add(new Flickering { pictures = [Pictures["moth_0"], Pictures["moth_1"]], picturesPerSecond = 14, order = [0, 1] });
        moth.Add(new Circling { middle = new(0, Height - 0.1f) });
    }

    /// <summary>Adds the light on the ground below it, where it is brightest.</summary>
    static void AddLight(SceneObject it, Colour colour, float flicker)
    {
        it.AddChild("Light").Add(new Lamp { Colour = colour, Radius = 5.5f, Height = 1.6f, Intensity = 2.1f, Flicker = flicker });
        it.Add<Swaying>();
        it.Add<FadesBeforePeople>();
    }
}

/// <summary>Moves slowly from side to side, each lamp at its own time.</summary>
public sealed class Swaying : Component, IPlaced
{
    public float reach = 0.16f; // tiles to each side
    public float seconds = 3.4f; // until it is back at the same place

    Vector2 middle;

    /// <summary>Removes the lamp from rooms without a ceiling.</summary>
    public void PlaceIn(Room room)
    {
        if (room.conf.baseStyle.isOpenAir) Object.Destroy();
    }

    protected override void FirstFrame() => middle = Object.LocalPosition;
    protected override void Frame() => Object.LocalPosition = middle + new Vector2(reach * MathF.Sin(((float)Time.Now + middle.X) * MathF.Tau / seconds), 0);
}

/// <summary>Makes a hanging thing nearly transparent while it covers the hero or an enemy.</summary>
public sealed class FadesBeforePeople : Component
{
    const float LeastOpacity = 0.12f;
    const float FadeTime = 0.15f; // seconds

    // it covers the bodies of units whose feet are in a circle behind it
    static readonly Vector2 circleCentre = new(0, 1.7f); // seen from the thing
    const float CircleRadius = 1.1f; // tiles

    readonly Collider[] covered = new Collider[1];
    SpriteRenderer picture = null!;

    protected override void Wake() => picture = Object.GetBelow<SpriteRenderer>()!;

    protected override void Frame()
    {
        bool coversUnit = Physics.OverlapCircle(Position + circleCentre, CircleRadius, Layers.Player | Layers.Enemy, covered) > 0;
        float change = Time.Delta / FadeTime;
        float opacity = picture.Colour.A + (coversUnit ? -change : change);
        picture.Colour = Colour.White with { A = Math.Clamp(opacity, LeastOpacity, 1) };
    }
}

/// <summary>Moves around a light as a moth does.</summary>
public sealed class Circling : Component
{
    public Vector2 middle, reach = new(0.75f, 0.4f);

    float phase;

    protected override void FirstFrame() => phase = 5 * Position.X;

    protected override void Frame()
    {
        float at = (float)Time.Now * 2.1f + phase;
        float across = MathF.Sin(at * 1.3f) * (0.6f + 0.4f * MathF.Sin(at * 0.37f));
        float up = MathF.Cos(at * 1.9f + 1) * (0.7f + 0.3f * MathF.Sin(at * 0.9f));
        Object.LocalPosition = middle + reach * new Vector2(across, up);
    }
}
